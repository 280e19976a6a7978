import type { GestureResponderEvent } from 'react-native'

/** What the customer pressed last. A screen reader goes on there, once the window that the press opened has closed. */
export const lastPressed: { current?: GestureResponderEvent['currentTarget'] } = {}
