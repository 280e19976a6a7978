import { useIntl } from 'react-intl'
import { useAnyParams } from '@/navigation/hooks'
import { getParkedConfirmation, readPendingConfirmationErrors, type SummaryParams } from '@/reducers/confirmations'
import { raiseGlobalError } from '@/reducers/errors'
import { useAppDispatch } from '@/reducers/hooks'

/** What a summary's button does: it opens the selector for the order that this summary shows, and for no other. */
export function useConfirm() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { confirmation, nextRoute } = useAnyParams<SummaryParams>()

  return function onConfirm() {
    // Only one order is parked at a time: another tab's may have taken this one's place.
    const parked = dispatch((_, getState) => getParkedConfirmation(getState()))
    if (parked && parked.transactionId === confirmation?.transactionId) {
      dispatch(readPendingConfirmationErrors({ nextRoute }))
    } else {
      const coreMessages = [intl.formatMessage({ id: 'transaction.resend.message' })]
      dispatch(raiseGlobalError({ message: intl.formatMessage({ id: 'transaction.resend.title' }), coreMessages }))
    }
  }
}
