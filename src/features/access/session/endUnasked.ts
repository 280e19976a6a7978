import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { getParkedConfirmation, SUBMIT_CONFIRMATION } from '@/reducers/confirmations'
import { raiseGlobalError } from '@/reducers/errors'
import type { AppThunk } from '@/reducers/hooks'
import type { RootState } from '@/reducers/root'
import { isRecord } from '@/utils/isRecord'

/** Its selector or its status says so, and goes with the session. */
function isOrderInDoubt(state: RootState) {
  const { error } = getCurrentRoute(state.nav).params ?? {}
  return Boolean(getParkedConfirmation(state)?.mayHaveArrived || (isRecord(error) && error.unknownOutcome))
}

/** Its status would come up where nobody can see it. Without the token, the chain tells of an order that was under way. */
const hasUnseenAnswer = ({ requests, session }: RootState) =>
  Boolean(session.token) && requests.includes(SUBMIT_CONFIRMATION.DEFAULT)

/** For a session that ends by itself: over an order whose outcome the customer doesn't know, an alert says so. */
export const endUnasked =
  (end: AppThunk): AppThunk =>
  (dispatch, getState) => {
    const wasInDoubt = isOrderInDoubt(getState())
    dispatch(end)
    if (!wasInDoubt && !hasUnseenAnswer(getState())) return

    // Somebody else may be reading by now, so nothing of the order is told.
    const { 'error.title': message, 'error.unknownOutcome': text = '' } = getState().locales.messages
    dispatch(raiseGlobalError({ message, coreMessages: [text], mustBeRead: true }))
  }
