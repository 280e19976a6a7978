import type { UnknownAction } from '@reduxjs/toolkit'
import { useEffect } from 'react'
import { type IntlShape, useIntl } from 'react-intl'
import { navigate } from '@/navigation/actions'
import { alerts } from '@/platform/alerts'
import { type AppThunk, useAppDispatch, useAppSelector } from '@/reducers/hooks'
import {
  setupComplete,
  showSetupPrompt,
  skipSetupBalance,
  skipSetupFingerprint,
  skipSetupImage,
  skipSetupPin,
} from '@/reducers/profiles/actions'
import { isSessionAlive } from '@/reducers/session'
import { addDevice } from './addDevice'

const PROMPT_DELAY = 500

type Mark = (userId: string) => UnknownAction

const configure: Mark[] = [setupComplete]
const refuse: Mark[] = [skipSetupPin, skipSetupFingerprint, skipSetupBalance, setupComplete, skipSetupImage]

const offerSetup =
  (intl: IntlShape): AppThunk =>
  (dispatch, getState) => {
    const { profiles, session } = getState()
    // Several screens may be watching. The first lowers the flag, and the others find nothing left to offer.
    if (!profiles.showSetupPrompt) return
    dispatch(showSetupPrompt(false))
    dispatch(addDevice(session.anonymous))

    const whileSessionLasts = (proceed: () => void) => () => {
      if (isSessionAlive(getState()) && getState().session.token === session.token) proceed()
    }

    const answer = (marks: Mark[]) =>
      whileSessionLasts(() => {
        for (const mark of marks) dispatch(mark(session.user))
        dispatch(navigate('Setup'))
      })

    const ask = () =>
      alerts.show({
        title: intl.formatMessage({ id: 'setup.initialSetup' }),
        message: intl.formatMessage({ id: 'setup.skipSetup' }),
        buttons: [
          { text: intl.formatMessage({ id: 'app.cancel' }), style: 'cancel', onPress: answer(refuse) },
          { text: intl.formatMessage({ id: 'app.configure' }), onPress: answer(configure) },
        ],
      })

    const pause = new Promise(resolve => setTimeout(resolve, PROMPT_DELAY))
    // As for a request, nothing can be pressed meanwhile: the form that has let the customer in is still on show.
    dispatch({ type: 'WAIT_FOR_SETUP_PROMPT', payload: pause })
    pause.then(whileSessionLasts(ask))
  }

/** Offers the setup after a login that leaves it open: once, however many mounted screens call this. */
export function useSetupPrompt() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const isDue = useAppSelector(state => state.profiles.showSetupPrompt)

  useEffect(() => {
    if (isDue) dispatch(offerSetup(intl))
  }, [isDue, dispatch, intl])
}
