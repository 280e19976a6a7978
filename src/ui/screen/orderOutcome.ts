import type { MessageId } from '@/i18n/messages'
import type { Params } from '@/navigation/types'

/** The members of replies by which customers find or use what they have ordered. */
const numbers = {
  oneTimeCode: 'cardless.code',
  transferNumber: 'transfers.status.transferId',
  paymentId: 'payments.id',
  automaticNumber: 'payments.automaticNumber',
  operationNumber: 'cards.operationNumber',
  scheduleNumber: 'cards.scheduleNumber',
  cardAccount: 'cards.requestCard.status.cardAccount',
  temporaryCardNumber: 'cards.requestCard.status.temporaryCardNumber',
  newTermAccount: 'requestSavings.status.newAccountNumber',
  processId: 'openAccount.processId',
} satisfies Record<string, MessageId>

function titleOf({ status, approvalStatus }: Params) {
  // Of a batch, any part may have failed.
  const isKnown = !approvalStatus && (status === 'success' || status === 'pending')
  return isKnown ? (`transaction.outcome.${status}` as const) : undefined
}

/** What the parameters of a finished order's status tell of it, for when the status itself can't be drawn. */
export function orderOutcome(params: Params) {
  const titleId = titleOf(params)
  return {
    titleId: titleId ?? 'transaction.outcome.unknown',
    messageId: titleId ? 'transaction.outcome.message' : 'error.unknownOutcome',
    rows: Object.entries(numbers).flatMap(([name, labelId]) => {
      const value = params[name]
      return typeof value === 'number' || (typeof value === 'string' && value) ? [{ labelId, value }] : []
    }),
  } as const
}
