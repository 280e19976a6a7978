import { createSelector } from '@reduxjs/toolkit'
import type { RootState } from '@/reducers/root'
import type { Meter } from './netVend/MeterRecap'

export const getNetVendInformations = createSelector(
  [(state: RootState) => state.payments.netvend.informations],
  ({ contractPhoneNumber, services }) => ({ phone: contractPhoneNumber, services }),
)

/** What the first step has handed on in the route's parameters, under what the bank knows of that meter. */
export const getNetVendDetails = createSelector(
  [(_: RootState, params: { details: Meter }) => params.details, (state: RootState) => state.payments.netvend.details],
  (given, held) => ({ ...given, ...held }),
)

export const getTopupInformations = createSelector(
  [(state: RootState) => state.payments.topup],
  ({ contractPhoneNumber, products }) => ({ phone: contractPhoneNumber, products }),
)
