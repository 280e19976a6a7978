import { useEffect } from 'react'
import { logout } from '@/features/access/auth/logout'
import { endUnasked } from '@/features/access/session/endUnasked'
import { NavigationRoot } from '@/navigation/NavigationRoot'
import { connectivity } from '@/platform/connectivity'
import { useIsConnected } from '@/platform/useIsConnected'
import { readGlobalError } from '@/reducers/errors'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import GlobalError from '@/ui/dialogs/GlobalError'
import OfflineError from '@/ui/dialogs/OfflineError'
import Loader from '@/ui/layers/Loader'
import { FrontLayer } from '@/ui/layers/Window'
import ErrorBoundary from '@/ui/screen/ErrorBoundary'
import { DRootRouter } from './RootRouter'

/** The screens, and above them what tells the customer to wait, what went wrong, or that the phone is offline. */
export function App() {
  return (
    <>
      <FrontLayer>
        <DRootRouterContainer />
      </FrontLayer>
      <DLoaderContainer />
      <DGlobalErrorContainer />
      <DOfflineErrorContainer />
    </>
  )
}

function DRootRouterContainer() {
  const nav = useAppSelector(state => state.nav)
  return (
    <NavigationRoot navigator={DRootRouter} state={nav} dispatch={useAppDispatch()} ErrorBoundary={ErrorBoundary} />
  )
}

function DLoaderContainer() {
  return <Loader requests={useAppSelector(state => state.requests)} />
}

function DGlobalErrorContainer() {
  const dispatch = useAppDispatch()
  const error = useAppSelector(state => state.errors.global)
  return <GlobalError error={error} handler={code => dispatch(readGlobalError(code))} />
}

function DOfflineErrorContainer() {
  const dispatch = useAppDispatch()
  const isConnected = useIsConnected()
  const hasSession = useAppSelector(state => Boolean(state.session.token))

  // A session doesn't outlive a lost connection. It ends when the bank can be told.
  useEffect(() => {
    if (hasSession) return connectivity.subscribe(connected => connected && dispatch(endUnasked(logout())))
  }, [dispatch, hasSession])

  return <OfflineError isInternetReachable={isConnected} />
}
