import { useLayoutEffect } from 'react'
import type { UseKeyLock } from './useKeyLock'

function swallow(event: KeyboardEvent) {
  const { key, target } = event
  // A system alert stands above the cover, and typing sends nothing.
  if (target instanceof Element && target.closest('.alert')) return
  const isTyping = target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement
  if (key === 'Enter' || (key === ' ' && !isTyping)) {
    event.preventDefault()
    event.stopPropagation()
  }
}

/** A covered button keeps the focus, and Enter would send its request a second time. */
export const useKeyLock: UseKeyLock = (locked: boolean) => {
  useLayoutEffect(() => {
    if (!locked) return
    window.addEventListener('keydown', swallow, true)
    return () => window.removeEventListener('keydown', swallow, true)
  }, [locked])
}
