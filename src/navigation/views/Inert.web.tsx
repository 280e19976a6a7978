import { type CSSProperties, useLayoutEffect, useRef } from 'react'
import type { InertProps } from './Inert'

export function Inert({ unless: isActive, children }: InertProps) {
  const element = useRef<HTMLDivElement>(null)

  // The drawer and the tabs set aria-hidden around this element, and browsers refuse that while the focus is inside.
  useLayoutEffect(() => {
    const focused = document.activeElement
    if (!isActive && focused instanceof HTMLElement && element.current?.contains(focused)) focused.blur()
  }, [isActive])

  return (
    <div ref={element} inert={!isActive} style={fill}>
      {children}
    </div>
  )
}

const fill: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, position: 'relative' }
