import { type ComponentRef, useEffectEvent, useLayoutEffect, useRef } from 'react'
import type { LayoutChangeEvent, View } from 'react-native'
import InteractionManager from 'react-native-web/dist/exports/InteractionManager'
import type { UseCellLayout } from './useCellLayout'

// Without it a list draws its next rows only when the browser is idle, which Chromium isn't for two seconds after an
// input.
InteractionManager.setDeadline(8)

/** Left alone, a browser lays out and paints all rows again whenever one is added. */
function isolate(cell: HTMLElement) {
  const scroller = cell.parentElement?.parentElement
  scroller?.style.setProperty('display', 'block')
  // The margin is for shadows and the focus ring.
  if (CSS.supports('overflow-clip-margin', '24px')) {
    Object.assign(cell.style, { contain: 'content', overflowClipMargin: '24px' })
  }
}

/** A view's own `onLayout` adds up the places of all its ancestors, which takes as long as drawing the row. */
export const useCellLayout: UseCellLayout = onLayout => {
  const ref = useRef<ComponentRef<typeof View>>(null)

  const report = useEffectEvent((cell: HTMLElement) => {
    const layout = { x: cell.offsetLeft, y: cell.offsetTop, width: cell.offsetWidth, height: cell.offsetHeight }
    // A list reads nothing else of the event.
    onLayout?.({ nativeEvent: { layout } } as LayoutChangeEvent)
  })

  useLayoutEffect(() => {
    const cell: unknown = ref.current
    if (!(cell instanceof HTMLElement)) return
    isolate(cell)
    const observer = new ResizeObserver(() => report(cell))
    observer.observe(cell)
    return () => observer.disconnect()
  }, [])

  return { ref }
}
