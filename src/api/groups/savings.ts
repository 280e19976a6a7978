import { functionalLayer } from '../functionalLayer'
import { json, type Operations, optional, required } from '../operation'
import type { ConfirmationAnswer } from '../records/confirmation'

export const savingsOperations = {
  getSavingsList: {
    method: 'GET',
    path: '/v1/savings',
    query: [required('filter'), optional('limit'), optional('offset')],
  },
  updateSaving: { method: 'PUT', path: '/v1/savings', body: json() },
  createSaving: { method: 'POST', path: '/v1/savings', body: json() },
  getSavingsConditions: { method: 'GET', path: '/v1/savings/conditions', query: [required('account')] },
  confirmCreateSaving: {
    method: 'POST',
    path: '/v1/savings/confirm',
    query: [optional('savingId')],
    body: json<ConfirmationAnswer>(),
  },
  getSavingsInfo: { method: 'GET', path: '/v1/savings/informations' },
  mobilizeSaving: { method: 'POST', path: '/v1/savings/mobilize', body: json() },
  confirmMobilizeSaving: {
    method: 'POST',
    path: '/v1/savings/mobilize/confirm',
    query: [required('transferId')],
    body: json<ConfirmationAnswer>(),
  },
  reinforceSaving: { method: 'POST', path: '/v1/savings/reinforce', body: json() },
  confirmReinforceSaving: {
    method: 'POST',
    path: '/v1/savings/reinforce/confirm',
    query: [required('transferId')],
    body: json<ConfirmationAnswer>(),
  },
  terminateSavingToAccount: { method: 'POST', path: '/v1/savings/terminate-saving/account', body: json() },
  terminateSavingToAccountConfirmation: {
    method: 'POST',
    path: '/v1/savings/terminate-saving/account/confirm',
    query: [required('savingId')],
    body: json<ConfirmationAnswer>(),
  },
  terminateSavingToSaving: { method: 'POST', path: '/v1/savings/terminate-saving/saving', body: json() },
  getTotalSavings: { method: 'GET', path: '/v1/savings/total' },
  savingTransfers: { method: 'POST', path: '/v1/savings/transfers', body: json() },
  updateSavingsStatus: { method: 'PUT', path: '/v1/savings/status', body: json() },
  getSavingsDetails: { method: 'GET', path: '/v1/savings/{id}' },
} as const satisfies Operations

export const SavingsApiFp = functionalLayer(savingsOperations)
