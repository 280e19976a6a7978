import { useLayoutEffect } from 'react'
import type { UsePressLock } from './usePressLock'

function swallow(event: Event) {
  const { target } = event
  // A system alert stands above the cover.
  if (target instanceof Element && target.closest('.alert')) return
  event.preventDefault()
  event.stopPropagation()
}

function swallowKey(event: KeyboardEvent) {
  const { key, target } = event
  // Typing sends nothing.
  const isTyping = target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement
  if (key === 'Enter' || (key === ' ' && !isTyping)) swallow(event)
}

/**
 * A covered button keeps the focus, and Enter would send its request a second time. A screen reader's click needs no
 * pointer that the cover could take.
 */
export const usePressLock: UsePressLock = (locked: boolean) => {
  useLayoutEffect(() => {
    if (!locked) return
    // Listeners of its own: a browser keeps the same one only once, and the first lock to open would open all.
    const onKeyDown = (event: KeyboardEvent) => swallowKey(event)
    const onClick = (event: Event) => swallow(event)
    window.addEventListener('keydown', onKeyDown, true)
    window.addEventListener('click', onClick, true)
    return () => {
      window.removeEventListener('keydown', onKeyDown, true)
      window.removeEventListener('click', onClick, true)
    }
  }, [locked])
}
