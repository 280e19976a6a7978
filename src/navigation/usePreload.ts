import { useEffect } from 'react'
import { useScope } from './hooks'
import type { RouteName } from './routes'
import type { Router } from './types'

// A phone runs the code that it loads there and then. Between two routes it gets to draw and to take a touch.
const PAUSE = 50

function preload(router: Router, routeName: string) {
  router.routes.get(routeName)?.preload?.()
  for (const route of router.routes.values()) {
    if (route.router) preload(route.router, routeName)
  }
}

/** Once this screen is drawn, loads the code of those that are likely to follow it, the likeliest first. */
export function usePreload(...routeNames: RouteName[]) {
  const { rootRouter } = useScope().tree
  const names = routeNames.join()

  useEffect(() => {
    const timers = names.split(',').map((name, index) => setTimeout(preload, (index + 1) * PAUSE, rootRouter, name))
    return () => timers.forEach(clearTimeout)
  }, [rootRouter, names])
}
