/** May hold functions, elements and large records: never store, log or serialise them. */
export type Params = Record<string, unknown>

export type NavigationState = { index: number; routes: Route[]; isDrawerOpen?: boolean }

/** One visit of a screen; its key is unique in the tree. A route that holds a navigator holds its state too. */
export type Route = { key: string; routeName: string; params?: Params } & Partial<NavigationState>

/** A route that holds a navigator. */
export type Branch = Route & NavigationState

/** The whole tree. It counts the keys it has handed out, so that the reducer stays pure. */
export type RootBranch = Branch & { lastKey: number }

/** A navigator without its views: names, presets and a way to load each route's code. */
export type Router = {
  kind: 'stack' | 'switch' | 'tabs' | 'drawer'
  initialRouteName: string
  routes: ReadonlyMap<string, { params?: Params; router?: Router; preload?: () => void }>
}
