import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { alertOutcome } from '@/reducers/alertOutcome'
import { getParkedConfirmation, SUBMIT_CONFIRMATION } from '@/reducers/confirmations'
import { setOutcomeUnseen } from '@/reducers/errors'
import type { AppThunk } from '@/reducers/hooks'
import { abandonRequest } from '@/reducers/requests'
import type { RootState } from '@/reducers/root'
import { isRecord } from '@/utils/isRecord'

/** Its answer is under way, or its selector or status says so, or says what nobody has seen yet. All go with the session. */
function isOrderInDoubt(state: RootState) {
  const { error } = getCurrentRoute(state.nav).params ?? {}
  return Boolean(
    state.requests.includes(SUBMIT_CONFIRMATION.DEFAULT) ||
      state.errors.unseenOutcome ||
      getParkedConfirmation(state)?.mayHaveArrived ||
      (isRecord(error) && error.unknownOutcome),
  )
}

/** For a session that ends by itself: over an order whose outcome the customer doesn't know, an alert says so. */
export const endUnasked =
  (end: AppThunk): AppThunk =>
  (dispatch, getState) => {
    const wasInDoubt = isOrderInDoubt(getState())
    dispatch(end)
    if (!wasInDoubt) return

    dispatch(setOutcomeUnseen(false))
    // The chain would tell of it again at the reply, when somebody else may have logged in.
    dispatch(abandonRequest(SUBMIT_CONFIRMATION.DEFAULT))
    // Somebody else may be reading by now, so nothing of the order is told.
    dispatch(alertOutcome('error.unknownOutcome'))
  }
