import { useEffect, useEffectEvent, useLayoutEffect } from 'react'
import type { ScrollViewInstance } from 'react-native'
import { nearestStop } from './nearestStop'
import type { UseBrowserSnapping } from './useBrowserSnapping'

const slop = 6
const flick = 40
const glide = 500

function elementOf(view: ScrollViewInstance | null) {
  const node: unknown = view?.getScrollableNode()
  return node instanceof HTMLElement ? node : undefined
}

/** A browser snaps by style sheet only, and does not scroll what the mouse drags. */
export const useBrowserSnapping: UseBrowserSnapping = (ref, { stops, enabled, onHold }) => {
  useLayoutEffect(() => {
    for (const child of elementOf(ref.current)?.firstElementChild?.children ?? []) {
      if (child instanceof HTMLElement)
        Object.assign(child.style, { scrollSnapAlign: 'center', scrollSnapStop: 'always' })
    }
  })

  // The arrow keys can scroll away the page that has the focus.
  useLayoutEffect(() => {
    const row = elementOf(ref.current)
    const focused = document.activeElement
    if (row?.contains(focused) && focused?.closest('[inert]')) row.focus({ preventScroll: true })
  })

  // With the focus, the arrow keys scroll it.
  const canScroll = enabled && stops.length > 1
  useEffect(() => {
    const row = elementOf(ref.current)
    if (!row || !canScroll) return
    row.setAttribute('tabindex', '0')
    row.style.setProperty('outline-offset', '-2px')
    return () => row.removeAttribute('tabindex')
  }, [ref, canScroll])

  const hold = useEffectEvent(onHold)
  const landing = useEffectEvent((from: number, moved: number) => {
    const start = stops[nearestStop(stops, from)] ?? 0
    const nearest = stops[nearestStop(stops, from + moved)] ?? 0
    if (nearest !== start || Math.abs(moved) < flick) return nearest
    return (moved > 0 ? stops.find(stop => stop > start) : stops.findLast(stop => stop < start)) ?? start
  })

  useEffect(() => {
    const row = elementOf(ref.current)
    if (!row) return
    const snap = () => row.style.setProperty('scroll-snap-type', 'x mandatory')
    snap()
    if (!enabled) return

    let grip: { x: number; from: number } | undefined
    let dragged = false
    let timer: ReturnType<typeof setTimeout> | undefined
    const listening = new AbortController()
    const options = { signal: listening.signal, capture: true }

    const press = ({ pointerType, button, clientX }: PointerEvent) => {
      if (pointerType !== 'mouse' || button !== 0) return
      grip = { x: clientX, from: row.scrollLeft }
      hold(true)
    }
    const move = ({ clientX }: PointerEvent) => {
      if (!grip || (!dragged && Math.abs(grip.x - clientX) < slop)) return
      dragged = true
      clearTimeout(timer)
      getSelection()?.removeAllRanges()
      row.style.setProperty('scroll-snap-type', 'none')
      row.scrollLeft = grip.from + grip.x - clientX
    }
    const release = () => {
      if (!grip) return
      if (dragged) {
        // Not `scrollTo`: on this element that is the scroll view's own method.
        row.scroll({ left: landing(grip.from, row.scrollLeft - grip.from), behavior: 'smooth' })
        timer = setTimeout(snap, glide)
        // Only after the click that the browser makes of this release.
        setTimeout(() => {
          dragged = false
        })
      }
      grip = undefined
      hold(false)
    }

    row.addEventListener('pointerdown', press, options)
    row.addEventListener('dragstart', event => event.preventDefault(), options)
    row.addEventListener('click', event => dragged && event.stopPropagation(), options)
    window.addEventListener('pointermove', move, options)
    window.addEventListener('pointerup', release, options)
    window.addEventListener('pointercancel', release, options)
    return () => {
      listening.abort()
      clearTimeout(timer)
      release()
    }
  }, [ref, enabled])
}
