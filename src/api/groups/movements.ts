import { functionalLayer } from '../functionalLayer'
import { json, type Operations, optional, required } from '../operation'
import type { MapCategoryBody } from '../records/movements'
import { requestBuilder } from '../requestBuilder'

export const movementsOperations = {
  getUserCategories: { method: 'GET', path: '/v1/movements/categories' },
  mapCategory: { method: 'PUT', path: '/v1/movements/categorization', body: json<MapCategoryBody>() },
  getMovements: {
    method: 'GET',
    path: '/v1/accounts/{accountNumber}/movements',
    query: [
      required('limit'),
      optional('offset'),
      optional('initialDate', 'date'),
      optional('finalDate', 'date'),
      optional('order'),
      optional('type'),
      optional('imageType'),
      optional('minAmount'),
      optional('maxAmount'),
      optional('description'),
      optional('transactionType'),
    ],
  },
  getMovementsFilterReport: {
    method: 'GET',
    path: '/v1/accounts/{accountNumber}/movements/filter/report',
    query: [
      required('limit'),
      optional('offset'),
      optional('initialDate', 'date'),
      optional('finalDate', 'date'),
      optional('order'),
      optional('type'),
      optional('minAmount'),
      optional('maxAmount'),
      optional('description'),
      optional('transactionType'),
      optional('reportType'),
    ],
  },
  getAccountsMovementsReport: {
    method: 'GET',
    path: '/v1/accounts/{accountNumber}/movements/report',
    query: [optional('reportType')],
  },
  getMovementDetails: { method: 'GET', path: '/v1/accounts/{accountNumber}/movements/{movementId}' },
  getMovementImage: { method: 'GET', path: '/v1/accounts/{accountNumber}/movements/{movementId}/image' },
  reportMovementDetails: {
    method: 'GET',
    path: '/v1/accounts/{accountNumber}/movements/{movementId}/report',
    query: [optional('reportType')],
  },
} as const satisfies Operations

export const MovementsApiRequestBuilder = requestBuilder(movementsOperations)
export const MovementsApiFp = functionalLayer(movementsOperations)
