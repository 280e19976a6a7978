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
    window.addEventListener('keydown', swallowKey, true)
    window.addEventListener('click', swallow, true)
    return () => {
      window.removeEventListener('keydown', swallowKey, true)
      window.removeEventListener('click', swallow, true)
    }
  }, [locked])
}
