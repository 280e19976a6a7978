import { AccessibilityInfo } from 'react-native'

/** Has the screen reader read a text out, and then calls `onSaid`. The result takes back what was not said yet. */
export type Announce = (text: string, onSaid: () => void) => () => void

// While a screen changes, iOS drops what it is told to say, and then reads what has the focus.
const settling = 1000

let waiting: { text: string; onSaid: () => void }[] = []
let timer: ReturnType<typeof setTimeout>

function say() {
  const announcements = waiting
  waiting = []
  if (announcements.length === 0) return
  const texts = new Set(announcements.map(({ text }) => text))
  AccessibilityInfo.announceForAccessibilityWithOptions([...texts].join('\n'), { queue: true })
  for (const { onSaid } of announcements) onSaid()
}

/** What comes up together is said in one go, as a phone lets one announcement cut off the other. */
export const announce: Announce = (text, onSaid) => {
  const announcement = { text, onSaid }
  waiting.push(announcement)
  clearTimeout(timer)
  timer = setTimeout(say, settling)
  return () => {
    waiting = waiting.filter(other => other !== announcement)
  }
}
