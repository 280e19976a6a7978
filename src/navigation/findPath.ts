import { getActiveRoutes } from './getCurrentRoute'
import type { NavigationState, Router } from './types'

/**
 * The route names that lead from the root to `routeName`. Names are not unique, so the order of the search decides:
 * the innermost active navigator and all below it, then its parents' own routes, then their inactive branches.
 */
export function findPath(root: Router, state: NavigationState, routeName: string): string[] | undefined {
  const parents: Level[] = []
  let innermost: Level = { router: root, path: [] }
  for (const route of getActiveRoutes(state)) {
    const router = innermost.router.routes.get(route.routeName)?.router
    if (!router) break
    parents.unshift(innermost)
    innermost = { router, path: [...innermost.path, route.routeName] }
  }

  for (const level of [innermost, ...parents.filter(({ router }) => router.routes.has(routeName)), ...parents]) {
    const path = pathBelow(level, routeName)
    if (path) return path
  }
}

type Level = { router: Router; path: string[] }

function pathBelow({ router, path }: Level, routeName: string): string[] | undefined {
  if (router.routes.has(routeName)) return [...path, routeName]
  for (const [name, route] of router.routes) {
    const found = route.router && pathBelow({ router: route.router, path: [...path, name] }, routeName)
    if (found) return found
  }
}
