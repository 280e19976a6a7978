import { useEffect, useLayoutEffect, useRef } from 'react'
import type { UseWindowFocus } from './useWindowFocus'

const focusable = 'input:enabled, textarea:enabled, button:enabled, [tabindex="0"]'

// Not the active element: a button that its own press disables has lost the focus before the window opens.
let lastFocused: Element | undefined
addEventListener('focusin', ({ target }) => {
  if (target instanceof Element) lastFocused = target
})

const isNowhere = () => !document.activeElement || document.activeElement === document.body

function focus(element?: Element | null) {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true })
}

const withParents = (element?: Element | null): Element[] =>
  element ? [element, ...withParents(element.parentElement)] : []

/**
 * The answer may have taken away what opened the window. Then the focus goes to what is left beside it. To be called once
 * React has drawn the change, for until then no field hears that it has got the focus.
 */
function leave(id: string, [opener, ...around]: Element[]) {
  if (!isNowhere() && !document.getElementById(id)?.contains(document.activeElement)) return
  if (opener?.isConnected) focus(opener)
  else focus(around.find(place => place.isConnected && place.querySelector(focusable))?.querySelector(focusable))
}

const keepFromTrap = (event: FocusEvent) => event.stopImmediatePropagation()

export const useWindowFocus: UseWindowFocus = ({ id, open, leaving }) => {
  const origin = useRef<Element[]>([])
  const decoy = useRef<HTMLElement>(undefined)
  const isUp = open && !leaving

  useLayoutEffect(() => {
    if (!isUp) return
    origin.current = withParents(lastFocused)
    const window = document.getElementById(id)
    const observer = new MutationObserver(() => {
      // What had the focus was replaced, as a form is by the refusal of what it sent.
      if (!window || !isNowhere() || !lastFocused || lastFocused.isConnected) return
      window.tabIndex = -1
      window.style.outline = 'none'
      focus(window)
    })
    if (window) observer.observe(window, { childList: true, subtree: true })
    return () => {
      observer.disconnect()
      queueMicrotask(() => leave(id, origin.current))
    }
  }, [id, isUp])

  // The library's window gives the focus back only once it has gone, whatever the customer is typing in by then. So it is
  // made to remember a place that no longer exists, and its trap ends when it begins to leave.
  useLayoutEffect(() => {
    if (!open) return
    decoy.current = document.body.appendChild(document.createElement('i'))
    decoy.current.tabIndex = -1
    focus(decoy.current)
    lastFocused = undefined
    return () => queueMicrotask(() => leave(id, origin.current))
  }, [id, open])
  useEffect(() => decoy.current?.remove())
  useLayoutEffect(() => {
    if (!open || !leaving) return
    addEventListener('focus', keepFromTrap, true)
    return () => removeEventListener('focus', keepFromTrap, true)
  }, [open, leaving])
}
