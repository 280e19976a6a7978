import { useEffect, useState } from 'react'
import { LogoutAlert } from '@/features/access/auth/LogoutAlert'
import { Setup } from '@/features/access/setup/Setup'
import { goBack } from '@/navigation/actions'
import { getCurrentRoute, isDrawerOpen } from '@/navigation/getCurrentRoute'
import { backButton } from '@/platform/backButton'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'

/** What the phone's back button does, and the browser's. */
export function DBackHandlerContainer() {
  const dispatch = useAppDispatch()
  const [asksToLogOut, setAsksToLogOut] = useState(false)
  const isLoggedIn = useAppSelector(state => Boolean(state.session.user))
  // The session may run out while the question is open.
  if (asksToLogOut && !isLoggedIn) setAsksToLogOut(false)

  // Subscribed once, so that every dialog opened later is asked first.
  useEffect(
    () =>
      backButton.subscribe(() => {
        const { nav, requests } = dispatch((_, getState) => getState())
        const { routeName } = getCurrentRoute(nav)
        // The loader takes every touch. Leaving the screen under it would strand the reply's way on.
        if (requests.length > 0) return true
        // The setup after a login is not walked backwards: the press leaves the application.
        if (Setup.router.routes.has(routeName)) return false
        if (routeName === 'Dashboard' && !isDrawerOpen(nav)) setAsksToLogOut(true)
        dispatch(goBack())
        return true
      }),
    [dispatch],
  )

  return <LogoutAlert isVisible={asksToLogOut} onClose={() => setAsksToLogOut(false)} />
}
