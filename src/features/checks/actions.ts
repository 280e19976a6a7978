import { ChecksApiFp } from '@/api/groups/checks'
import type { CheckCancelRequest, CheckLot, CheckRequest, ChecksInformations } from '@/api/records/checks'
import type { RequestAction } from '@/api/requestAction'
import { type TransactionRoutes, transactional } from '@/reducers/confirmations'
import type { PageRequestAction } from '@/ui/lists/usePagedList'
import { normalizer } from './normalizer'
import { CANCEL_CHECKS, GET_CHECKS, GET_CHECKS_INFORMATIONS, REQUEST_CHECKS } from './types'

// The bank's names mislead: its `getChecks` tells what may be ordered, and its `checksDetails` lists the cheques.
const api = ChecksApiFp()

export const getChecksInformations = (accountNumber: string): RequestAction<ChecksInformations> => ({
  type: GET_CHECKS_INFORMATIONS.DEFAULT,
  request: api.getChecks(accountNumber),
  onSuccess: normalizer.informations,
  meta: { accountNumber },
})

type ChecksQuery = { accountNumber: string; limit?: number; offset?: string }

export const getChecks = ({ accountNumber, limit, offset }: ChecksQuery): PageRequestAction<CheckLot> => ({
  type: GET_CHECKS.DEFAULT,
  request: api.checksDetails(accountNumber, limit, offset),
  onSuccess: normalizer.checks,
  meta: { page: { offset } },
})

export const requestChecks = (body: CheckRequest, meta: TransactionRoutes) =>
  transactional({ type: REQUEST_CHECKS.DEFAULT, request: api.requestChecks(body), meta })

export const cancelChecks = (body: CheckCancelRequest, meta: TransactionRoutes) =>
  transactional({ type: CANCEL_CHECKS.DEFAULT, request: api.cancelChecks(body), meta })
