import { type ReactNode, useId, useLayoutEffect, useState } from 'react'
import { withCarriedContexts } from '@/utils/carriedContexts'
import { frontWindow, layers, useLayers } from './layers'

type Props = { children: ReactNode }

/** Draws its children in the window of the frontmost modal, and in place while there is none. */
export function InFront({ children }: Props) {
  const isCovered = useLayers(state => frontWindow(state) !== undefined)
  // Once, or a context that loads later would build the children anew.
  const [asGuest] = useState(() => withCarriedContexts(content => <Guest>{content}</Guest>))
  return isCovered ? asGuest(children) : children
}

function Guest({ children }: Props) {
  const id = useId()
  useLayoutEffect(() => layers.setGuest(id, children), [id, children])
  useLayoutEffect(() => () => layers.removeGuest(id), [id])
  return null
}
