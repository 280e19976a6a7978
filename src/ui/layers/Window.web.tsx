import { type CSSProperties, type KeyboardEvent, type ReactNode, useId, useLayoutEffect, useRef, useState } from 'react'
import { createPortal } from 'react-dom'
import { StyleSheet } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { createLayers } from './createLayers'
import type { WindowProps } from './Window'

const windows = createLayers<HTMLElement>()

const focusable = 'input:enabled, textarea:enabled, button:enabled, [tabindex="0"]'

// Not the active element: a button that its own press disables has lost the focus before the window opens.
let lastFocused: Element | null = null
addEventListener('focusin', ({ target }) => {
  if (target instanceof Element) lastFocused = target
})

// In a wide window nothing beside the phone's frame can take the focus, and Escape goes to where that is.
addEventListener('mousedown', event => {
  if (event.target === document.documentElement) event.preventDefault()
})

const withParents = (element: Element | null): Element[] =>
  element ? [element, ...withParents(element.parentElement)] : []

/** The answer may have taken away what opened the window. Then the focus goes to what is left beside it. */
function giveBackFocus(window: Element, [opener, ...around]: Element[]) {
  if (document.activeElement !== document.body && !window.contains(document.activeElement)) return
  const place = around.find(element => element.isConnected && element.querySelector(focusable))
  const next = opener?.isConnected ? opener : place?.querySelector(focusable)
  if (next instanceof HTMLElement) next.focus({ preventScroll: true })
}

/** A dialog lies above the page by itself. */
export const FrontLayer = ({ children }: { children: ReactNode }) => children

/** Only what stands in the topmost dialog can be seen above it. */
export function InFront({ children }: { children: ReactNode }) {
  const front = windows.useAll().at(-1)
  return front ? createPortal(children, front.layer) : children
}

/** The browser's own modal dialog keeps the focus, and all that lies behind it out of reach. */
export function Window({ leaving, label, onRequestClose, children }: WindowProps) {
  const id = useId()
  // Its content comes a moment later: an input in it would take the focus before it is noted where that was.
  const [isReady, setReady] = useState(false)
  const dialog = useRef<HTMLDialogElement>(null)
  const origin = useRef<Element[]>([])

  useLayoutEffect(() => {
    const element = dialog.current
    if (!element) return
    if (!leaving) {
      origin.current = withParents(lastFocused)
      // Or the browser gives the focus back by itself, while React draws and no field hears of it.
      if (document.activeElement instanceof HTMLElement) document.activeElement.blur()
      element.showModal()
      // Not a button in it, which the next typed space would press.
      element.focus()
      windows.put(id, element)
      setReady(true)
      // The system's alerts lie above everything. One that is closed comes up again, on top.
      document.querySelector<HTMLDialogElement>('.alert')?.close()
    }
    // What has the focus may be replaced, as a form is by the refusal of what it sent.
    const observer = new MutationObserver(() => {
      if (element.open && document.activeElement === document.body) element.focus()
    })
    observer.observe(element, { childList: true, subtree: true })
    return () => {
      observer.disconnect()
      windows.remove(id)
      element.close()
      // Once React has drawn what the answer changes.
      queueMicrotask(() => giveBackFocus(element, origin.current))
    }
  }, [id, leaving])

  function onKeyUp(event: KeyboardEvent) {
    if (event.key !== 'Escape') return
    // A window that was opened from another one is its child to React.
    event.stopPropagation()
    onRequestClose()
  }

  return createPortal(
    <dialog
      ref={dialog}
      // It closes only when it is told to, however often Escape is pressed. Not every browser knows the first.
      closedby="none"
      onCancel={event => event.preventDefault()}
      tabIndex={-1}
      aria-modal
      aria-label={label}
      onKeyUp={onKeyUp}
      style={cover}
    >
      {/* The screen that opens it has made room for the system's lower bar already, and so reads that there is none. */}
      {isReady && <SafeAreaProvider style={StyleSheet.absoluteFill}>{children}</SafeAreaProvider>}
    </dialog>,
    document.body,
  )
}

const cover: CSSProperties = {
  // Also once it is closed, for then it slides out: above the page, and above a window that stays open.
  display: 'block',
  zIndex: 9999,
  transition: 'overlay 1s allow-discrete',
  position: 'fixed',
  inset: 0,
  // While it is open, the page's frame doesn't contain it.
  width: 'var(--frame-width, 100%)',
  height: 'var(--frame-height, 100%)',
  maxWidth: 'none',
  maxHeight: 'none',
  margin: 'auto',
  padding: 0,
  border: 0,
  borderRadius: 'var(--frame-corner, 0)',
  outline: 0,
  background: 'none',
  overflow: 'clip',
}
