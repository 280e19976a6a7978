import { type ReactNode, useId, useLayoutEffect } from 'react'
import { frontWindow, layers, useLayers } from './layers'

type Props = { children: ReactNode }

/** Draws its children in the window of the frontmost modal, and in place while there is none. */
export function InFront({ children }: Props) {
  const isCovered = useLayers(state => frontWindow(state) !== undefined)
  return isCovered ? <Guest>{children}</Guest> : children
}

function Guest({ children }: Props) {
  const id = useId()
  useLayoutEffect(() => layers.setGuest(id, children), [id, children])
  useLayoutEffect(() => () => layers.removeGuest(id), [id])
  return null
}
