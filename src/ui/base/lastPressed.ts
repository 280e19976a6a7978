import type { GestureResponderEvent } from 'react-native'

export type Pressed = GestureResponderEvent['currentTarget'] | undefined

let pressed: Pressed

/** What the customer pressed last. A screen reader goes on there, once the window that the press opened has closed. */
export const lastPressed = {
  set(view: Pressed) {
    pressed = view
  },
  /** Only once: what comes up next may do so by itself. */
  take() {
    const view = pressed
    pressed = undefined
    return view
  },
}
