import { createContext, type ReactNode, use, useLayoutEffect, useState } from 'react'

/** Milliseconds within which a second press is taken for a slip of the finger. */
const debounceInterval = 500

export type PressEvent = { timeStamp: number }
type Moment = { clock: number; stamp: number }

const never: Moment = { clock: Number.NEGATIVE_INFINITY, stamp: Number.NEGATIVE_INFINITY }

// A busy application hears late of a press, so the time that the event itself tells counts too. Not every one has it.
function momentOf(event?: PressEvent): Moment {
  const clock = Date.now()
  return { clock, stamp: event?.timeStamp || clock }
}

// Distances, not differences: a clock that was set back must not lock the buttons.
const isSlip = (press: Moment, { clock, stamp }: Moment) =>
  Math.min(Math.abs(press.clock - clock), Math.abs(press.stamp - stamp)) < debounceInterval

let latestPress = never
/** Counts presses and typed texts. Whatever appears notes the count, which tells whether it was there before a press. */
let deeds = 0

type Appearance = { appearedAfter: number; around?: Appearance }

const application: Appearance = { appearedAfter: 0 }
const AppearanceContext = createContext(application)

const hasJustAppeared = ({ appearedAfter, around }: Appearance): boolean =>
  appearedAfter === deeds || (around !== undefined && hasJustAppeared(around))

/**
 * For something that can be pressed and appears now. Tells of each press whether it was meant: the second half of a
 * double tap is not when it hits what the first half has brought up, and neither is a third tap.
 */
export function createPressFilter(around = application) {
  const own: Appearance = { appearedAfter: deeds, around }
  let lastMeant = never

  return (event?: PressEvent, { debounce = false } = {}) => {
    const press = momentOf(event)
    const isQuick = isSlip(press, latestPress)
    latestPress = press
    if (isQuick && hasJustAppeared(own)) return false
    if (debounce && isSlip(press, lastMeant)) return false
    deeds += 1
    lastMeant = press
    return true
  }
}

export function usePressFilter() {
  const around = use(AppearanceContext)
  const [isMeant] = useState(() => createPressFilter(around))
  return isMeant
}

/** Stands around what stays mounted while it is out of use. It appears anew whenever it comes back into use. */
export function Surface({ inUse, children }: { inUse: boolean; children: ReactNode }) {
  const around = use(AppearanceContext)
  const [surface] = useState((): Appearance => ({ appearedAfter: deeds, around }))
  useLayoutEffect(() => {
    if (inUse) surface.appearedAfter = deeds
  }, [inUse, surface])
  return <AppearanceContext value={surface}>{children}</AppearanceContext>
}

export const presses = {
  /** For a cover that takes presses without answering them. They are no deeds: what has appeared under it is still new. */
  swallow(event: PressEvent) {
    latestPress = momentOf(event)
    return true
  },
  /** Whoever types into what has appeared has seen it. */
  noteTyping() {
    deeds += 1
  },
  /** What lay under a dialog that has gone has appeared, too. */
  noteUncovering() {
    application.appearedAfter = deeds
  },
  /** For the system's own dialogs, of whose presses only the answer is known. */
  noteAnswer() {
    latestPress = momentOf()
    deeds += 1
    presses.noteUncovering()
  },
  /** For those dialogs, too, which answer to every press: none opens under the second half of a double tap. */
  afterDoubleTap(show: () => void) {
    const rest = debounceInterval - Math.abs(Date.now() - latestPress.clock)
    if (rest > 0) setTimeout(show, rest)
    else show()
  },
}
