import { type CSSProperties, useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { InertProps } from './Inert'

/** The least part that counts as in sight. What lies beside the screen still touches its edge. */
const sliver = 0.001

export function Inert({ unless: isActive, isStateless, children }: InertProps) {
  const box = useRef<HTMLDivElement>(null)
  // A closed drawer and the pages of other tabs lie beside the screen, where a program would still find their buttons.
  const [isInSight, setInSight] = useState(false)
  const isShown = isActive || isInSight
  useEffect(() => {
    if (!box.current) return
    const observer = new IntersectionObserver(
      changes => setInSight((changes.at(-1)?.intersectionRatio ?? 0) >= sliver),
      { threshold: sliver },
    )
    observer.observe(box.current)
    return () => observer.disconnect()
  }, [])

  // Browsers refuse to hide what has the focus from a screen reader.
  useLayoutEffect(() => {
    const focused = document.activeElement
    if (!isActive && focused instanceof HTMLElement && focused.closest('[inert], [aria-hidden=true]')) focused.blur()
  }, [isActive])

  return (
    <div ref={box} inert={!isActive} aria-hidden={!isActive} style={isShown ? shown : hidden}>
      {(isShown || !isStateless) && children}
    </div>
  )
}

const shown: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, position: 'relative' }
// Not `display: none`: lists and pagers would measure nothing, and drop what they hold.
const hidden: CSSProperties = { ...shown, visibility: 'hidden' }
