import { asyncActionType } from '@/api/asyncActionType'
import type { CheckLot, ChecksInformations, ChecksResult } from '@/api/records/checks'
import type { PagedList } from '@/reducers/pagedList'

export const GET_CHECKS_INFORMATIONS = asyncActionType('GET_CHECKS_INFORMATIONS')
export const GET_CHECKS = asyncActionType('GET_CHECKS')
export const REQUEST_CHECKS = asyncActionType('REQUEST_CHECKS')
export const CANCEL_CHECKS = asyncActionType('CANCEL_CHECKS')

/** The cheques of the account that was last asked for. */
export type ChecksState = PagedList<CheckLot> &
  ChecksInformations & {
    /** The account for which `checkTypes` and `branches` were last asked. */
    informationsOf?: string
    /** The outcome of the last request or cancellation. */
    status: ChecksResult
  }
