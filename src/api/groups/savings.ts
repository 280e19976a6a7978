import { functionalLayer } from '../functionalLayer'
import { json, type Operations, optional, required } from '../operation'
import type { ConfirmationAnswer } from '../records/confirmation'
import type {
  CreateSavingBody,
  MobilizeSavingBody,
  ReinforceSavingBody,
  SavingStatusBody,
  SavingTransferBody,
  TerminateToAccountBody,
  TerminateToSavingBody,
  UpdateSavingBody,
} from '../records/savings'
import { requestBuilder } from '../requestBuilder'

export const savingsOperations = {
  getSavingsList: {
    method: 'GET',
    path: '/v1/savings',
    query: [required('filter'), optional('limit'), optional('offset')],
  },
  updateSaving: { method: 'PUT', path: '/v1/savings', body: json<UpdateSavingBody>() },
  createSaving: { method: 'POST', path: '/v1/savings', body: json<CreateSavingBody>() },
  getSavingsConditions: { method: 'GET', path: '/v1/savings/conditions', query: [required('account')] },
  confirmCreateSaving: {
    method: 'POST',
    path: '/v1/savings/confirm',
    query: [optional('savingId')],
    body: json<ConfirmationAnswer>(),
  },
  getSavingsInfo: { method: 'GET', path: '/v1/savings/informations' },
  mobilizeSaving: { method: 'POST', path: '/v1/savings/mobilize', body: json<MobilizeSavingBody>() },
  confirmMobilizeSaving: {
    method: 'POST',
    path: '/v1/savings/mobilize/confirm',
    query: [required('transferId')],
    body: json<ConfirmationAnswer>(),
  },
  reinforceSaving: { method: 'POST', path: '/v1/savings/reinforce', body: json<ReinforceSavingBody>() },
  confirmReinforceSaving: {
    method: 'POST',
    path: '/v1/savings/reinforce/confirm',
    query: [required('transferId')],
    body: json<ConfirmationAnswer>(),
  },
  terminateSavingToAccount: {
    method: 'POST',
    path: '/v1/savings/terminate-saving/account',
    body: json<TerminateToAccountBody>(),
  },
  terminateSavingToAccountConfirmation: {
    method: 'POST',
    path: '/v1/savings/terminate-saving/account/confirm',
    query: [required('savingId')],
    body: json<ConfirmationAnswer>(),
  },
  terminateSavingToSaving: {
    method: 'POST',
    path: '/v1/savings/terminate-saving/saving',
    body: json<TerminateToSavingBody>(),
  },
  getTotalSavings: { method: 'GET', path: '/v1/savings/total' },
  savingTransfers: { method: 'POST', path: '/v1/savings/transfers', body: json<SavingTransferBody>() },
  updateSavingsStatus: { method: 'PUT', path: '/v1/savings/status', body: json<SavingStatusBody>() },
  getSavingsDetails: { method: 'GET', path: '/v1/savings/{id}' },
} as const satisfies Operations

export const SavingsApiRequestBuilder = requestBuilder(savingsOperations)
export const SavingsApiFp = functionalLayer(savingsOperations)
