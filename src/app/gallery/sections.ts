import { type ComponentType, lazy } from 'react'

/** By the name that the address gives: `?gallery=buttons`. */
export const sections: Record<string, ComponentType> = {
  texts: lazy(() => import('./sections/Texts')),
  buttons: lazy(() => import('./sections/Buttons')),
  iconButtons: lazy(() => import('./sections/IconButtons')),
  headers: lazy(() => import('./sections/Headers')),
}
