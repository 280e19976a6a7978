import type { BackButton } from './backButton'

// The page keeps one extra entry in the history. Falling off it is a press of the back button.
const ENTRY = 'application'
const handlers: (() => boolean)[] = []

function onPopState() {
  if (history.state === ENTRY) return
  // Forward, not a new entry: browsers skip a page that adds entries without being touched.
  if (handlers.some(handle => handle())) history.forward()
  else history.back()
}

export const backButton: BackButton = {
  leavingLosesSession: true,
  subscribe(handler) {
    if (handlers.length === 0 && history.state !== ENTRY) history.pushState(ENTRY, '')
    addEventListener('popstate', onPopState)
    handlers.unshift(handler)
    return () => {
      if (handlers.includes(handler)) handlers.splice(handlers.indexOf(handler), 1)
    }
  },
}
