import { logoutOperations } from '@/api/groups/logout'
import { plainRequest } from '@/api/plainRequest'
import { navigate, popToTop } from '@/navigation/actions'
import { LOGOUT } from '@/reducers/authTypes'
import { clear, clearCustomerData } from '@/reducers/clear'
import { resetErrors } from '@/reducers/errors'
import type { AppThunk } from '@/reducers/hooks'
import { removeProfile, setSelectedProfile, showSetupPrompt } from '@/reducers/profiles/actions'
import { findProfile } from '@/reducers/profiles/selectors'
import { clearSessionToken } from '@/reducers/session'

/** Ends the session at the bank and forgets it here, wherever the customer is. */
export const endSession = (): AppThunk => (dispatch, getState) => {
  const { session, profiles } = getState()
  const { anonymous, user, token } = session
  dispatch(clearSessionToken())
  dispatch(setSelectedProfile(anonymous ? '' : user))
  dispatch(resetErrors())
  if (profiles.showSetupPrompt) dispatch(showSetupPrompt(false))
  // A guest may be a saved customer who typed another name that the bank knows.
  if (findProfile(profiles, user)?.isGuest) dispatch(removeProfile(user))
  dispatch({
    type: LOGOUT.DEFAULT,
    request: { ...plainRequest(logoutOperations.logout), ...(token && { headers: { Authorization: token } }) },
  })
  // At once: after a slow reply it would wipe what has been loaded since.
  dispatch(clear())
  dispatch(clearCustomerData())
}

export const logout = (): AppThunk => dispatch => {
  dispatch(navigate('Public'))
  // The setup and the change of an expired credential lie in the public area, and end with the session too.
  dispatch(popToTop('Public'))
  dispatch(endSession())
}
