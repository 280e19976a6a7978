import type { ComponentType, ReactNode } from 'react'
import { useNavigationState } from './hooks'
import type { Presets, RouteName } from './routes'
import type { Branch, Params, Route, Router } from './types'

export type Screen = ComponentType & {
  /** The router of the navigator that this screen is, or draws somewhere inside. */
  router?: Router
  /** Loads its code ahead of its showing; of a navigator, that of its first screen. */
  preload?: () => void
}

/** Draws the state held by the route it stands in. */
export type Navigator = ComponentType & { router: Router; preload: () => void }

export type RouteConfig = {
  screen: Screen
  /** Presets, which lie under the parameters of a navigation. */
  params?: Params
}

/** Its names are declared in `Routes`, unless the table is built from data and they are plain texts. */
export type RouteTable<Name extends string, Config = RouteConfig> = {
  [N in Name]: Omit<Config, 'params'> &
    (string extends N ? { params?: Params } : N extends RouteName ? Presets<N> : { declareInRoutes: N })
}

export type NavigatorOptions<Name extends string = string> = {
  /** The first route of the table when absent or unknown. */
  initialRouteName?: NoInfer<Name>
}

export type Entry<Config = RouteConfig> = { route: Route; config: Config; isActive: boolean }

export function createNavigator<Config extends RouteConfig>(
  kind: Router['kind'],
  configs: Record<string, Config>,
  { initialRouteName }: NavigatorOptions,
  draw: (entries: Entry<Config>[], state: Branch) => ReactNode,
  /** What `draw` needs beside the screens, if it is lazy. */
  lazyViews: Pick<Screen, 'preload'>[] = [],
): Navigator {
  const names = Object.keys(configs)
  const initial = names.find(name => name === initialRouteName) ?? names[0]
  if (initial === undefined) throw new RangeError('A navigator needs at least one route')

  function NavigatorView() {
    const state = useNavigationState()
    const entries = state.routes.map((route, index) => {
      const config = configs[route.routeName]
      if (!config) throw new Error(`This navigator has no route ${route.routeName}: does its screen carry its router?`)
      return { route, config, isActive: index === state.index }
    })
    return draw(entries, state)
  }

  const routes = new Map(
    Object.entries(configs).map(([name, { screen, params }]) => [
      name,
      { params, router: screen.router, preload: screen.preload },
    ]),
  )
  const preload = () => {
    for (const part of [...lazyViews, routes.get(initial)]) part?.preload?.()
  }
  return Object.assign(NavigatorView, { router: { kind, initialRouteName: initial, routes }, preload })
}
