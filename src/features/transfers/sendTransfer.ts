import type { TransferRequest } from '@/api/records/transfers'
import type { RouteDescriptor } from '@/navigation/routes'
import { requestTransfer } from './actions'
import type { StepTwoParams } from './params'

/** The order of a second step. Its status gets what is needed to save it. */
export function sendTransfer(
  { type, debitAccount, schedule, reusing }: StepTwoParams,
  body: TransferRequest,
  summary: RouteDescriptor,
) {
  const isRecurring = Boolean(schedule.endDate)
  const fields = { ...body, originAccount: debitAccount.number }
  const status = { routeName: 'TransfersStatus', params: { type, isRecurring, reusing, fields } } as const
  return requestTransfer(debitAccount.number, type, body, { summary, status }, isRecurring)
}
