import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { getParkedConfirmation } from '@/reducers/confirmations'
import { raiseGlobalError, setOutcomeUnseen } from '@/reducers/errors'
import type { AppThunk } from '@/reducers/hooks'
import type { RootState } from '@/reducers/root'
import { isRecord } from '@/utils/isRecord'

/** Its selector or its status says so, or says what nobody has seen yet, and goes with the session. */
function isOrderInDoubt(state: RootState) {
  const { error } = getCurrentRoute(state.nav).params ?? {}
  return Boolean(
    state.errors.unseenOutcome ||
      getParkedConfirmation(state)?.mayHaveArrived ||
      (isRecord(error) && error.unknownOutcome),
  )
}

/**
 * For a session that ends by itself: over an order whose outcome the customer doesn't know, an alert says so. Of one that
 * is still under way the chain tells, when its reply comes.
 */
export const endUnasked =
  (end: AppThunk): AppThunk =>
  (dispatch, getState) => {
    const wasInDoubt = isOrderInDoubt(getState())
    dispatch(end)
    if (!wasInDoubt) return

    dispatch(setOutcomeUnseen(false))
    // Somebody else may be reading by now, so nothing of the order is told.
    const { 'error.title': message, 'error.unknownOutcome': text = '' } = getState().locales.messages
    dispatch(raiseGlobalError({ message, coreMessages: [text], mustBeRead: true }))
  }
