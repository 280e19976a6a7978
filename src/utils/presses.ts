import { useState } from 'react'
import { Platform } from 'react-native'

/** Milliseconds and layout units within which a second press is the other half of a double tap. */
const pause = 500
const reach = 20

/** Where a finger was, and on phones when. A key's press tells its name instead. */
type Place = { pageX?: number; pageY?: number; timestamp?: number; key?: string }
/** Only a browser's press has these. */
type Click = { pointerType?: string; detail?: number; isTrusted?: boolean }
export type PressEvent = { timeStamp: number; nativeEvent?: Place & Click }
type Press = { clock: number; stamp: number; place?: Place & Click }

const never: Press = { clock: Number.NEGATIVE_INFINITY, stamp: Number.NEGATIVE_INFINITY }

// A busy application hears late of a press, so the finger's own time counts too. A browser's event tells it itself; on
// phones the event is only made when it is heard of. Not every one has a time.
function pressOf(event?: PressEvent): Press {
  const clock = Date.now()
  const place = event?.nativeEvent
  return { clock, stamp: place?.timestamp || event?.timeStamp || clock, place }
}

// Distances, not differences: a clock that was set back must not lock the buttons.
const isQuick = (press: Press, { clock, stamp }: Press) =>
  Math.min(Math.abs(press.clock - clock), Math.abs(press.stamp - stamp)) < pause

/** A browser counts a mouse's clicks itself, and what a script presses is no slip of a finger. */
const isSingle = ({ place }: Press) =>
  place?.isTrusted === false || (place?.pointerType === 'mouse' && place.detail === 1)

/**
 * Of a press on the system's own dialogs or keyboard only the answer is known, so it may have been anywhere; in a browser
 * that is a key, which lies under no button. A key or a screen reader may press without a finger: its place is missing or
 * 0, and near no other.
 */
function isNear({ place: a }: Press, { place: b }: Press) {
  if (!a || !b) return Platform.OS !== 'web' || a === b
  const distance = (one = 0, other = 0) => (one && other ? one - other : Number.NaN)
  return Math.hypot(distance(a.pageX, b.pageX), distance(a.pageY, b.pageY)) < reach
}

let latest = never
/** The filter that let the latest press through, unless something without one has taken a press since. */
let latestTarget: unknown

/**
 * For something that can be pressed: tells of each press whether it was meant. The second half of a double tap on "Next"
 * is not when it hits "Confirm", which has come up under the finger since.
 */
export function createPressFilter() {
  let lastMeant = never

  return function isMeant(event?: PressEvent, { debounce = false } = {}) {
    const press = pressOf(event)
    const isSlip = latestTarget !== isMeant && isQuick(press, latest) && isNear(press, latest)
    const isRefused = !isSingle(press) && (isSlip || (debounce && isQuick(press, lastMeant)))
    // What a cover took holds for its own half second only, or who goes on tapping would never be heard.
    if (!isRefused || latestTarget) latest = press
    if (isRefused) return false
    lastMeant = press
    latestTarget = isMeant
    return true
  }
}

export function usePressFilter() {
  const [isMeant] = useState(createPressFilter)
  return isMeant
}

export const presses = {
  pause,
  /**
   * For a press that no filter judges: one on a dialog of the system, which tells only the answer, or on a cover, which
   * takes the touch because this answers true.
   */
  note(event?: PressEvent) {
    latest = pressOf(event)
    latestTarget = undefined
    return true
  },
  /**
   * For a field whose text changes. In a browser somebody types, maybe a program, and then no second half comes any more.
   * On a phone a field also corrects its text by itself when it is left.
   */
  noteTyping() {
    if (Platform.OS === 'web') latest = never
  },
  /** For what can't refuse a press, as the system's dialogs: it has to wait until no second half can hit it. */
  afterDoubleTap(show: () => void) {
    const rest = pause - Math.abs(Date.now() - latest.clock)
    if (rest > 0) setTimeout(show, rest)
    else show()
  },
}
