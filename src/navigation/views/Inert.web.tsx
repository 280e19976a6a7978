import { type CSSProperties, useLayoutEffect } from 'react'
import type { InertProps } from './Inert'

export function Inert({ unless: isActive, children }: InertProps) {
  // The drawer and the tabs set aria-hidden on parts of their own, and browsers refuse that while the focus is inside.
  useLayoutEffect(() => {
    const focused = document.activeElement
    if (!isActive && focused instanceof HTMLElement && focused.closest('[inert], [aria-hidden=true]')) focused.blur()
  }, [isActive])

  return (
    <div inert={!isActive} style={fill}>
      {children}
    </div>
  )
}

const fill: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, position: 'relative' }
