import { AccessibilityInfo, type HostInstance, Platform, TextInput } from 'react-native'

/** Has the screen reader read a text out, and then calls `onSaid`. The result takes back what was not said yet. */
export type Announce = (text: string, onSaid: () => void) => () => void

/**
 * Has the screen reader go on at the view that `findPlace` gives once the screen stands still, or say the text that it
 * gives, unless a field has the focus by then. The latest call counts.
 */
export type LeadReader = (findPlace: () => HostInstance | string | undefined) => void

// While a screen changes, iOS drops what it is told to say, and then reads what has the focus.
const settling = 1000
// Android's reader says nothing by itself, and only refuses a panel's title that has not slid in yet.
const arriving = Platform.OS === 'android' ? 500 : settling

let waiting: { text: string; onSaid: () => void }[] = []
let findNext: Parameters<LeadReader>[0] | undefined
let timer: ReturnType<typeof setTimeout>

const speak = (text: string) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })

function say() {
  const announcements = waiting
  waiting = []
  if (announcements.length === 0) return
  const texts = new Set(announcements.map(({ text }) => text))
  speak([...texts].join('\n'))
  for (const { onSaid } of announcements) onSaid()
}

function lead() {
  const place = TextInput.State.currentlyFocusedInput() ? undefined : findNext?.()
  findNext = undefined
  if (typeof place === 'string') speak(place)
  else if (place) AccessibilityInfo.sendAccessibilityEvent(place, 'focus')
  // A reader that is led on stops speaking, and so nothing is announced before that.
  timer = setTimeout(say, settling)
}

/** What comes up together is said in one go, as a phone lets one announcement cut off the other. */
export const announce: Announce = (text, onSaid) => {
  const announcement = { text, onSaid }
  waiting.push(announcement)
  if (!findNext) {
    clearTimeout(timer)
    timer = setTimeout(say, settling)
  }
  return () => {
    waiting = waiting.filter(other => other !== announcement)
  }
}

export const leadReader: LeadReader = findPlace => {
  findNext = findPlace
  clearTimeout(timer)
  timer = setTimeout(lead, arriving)
}
