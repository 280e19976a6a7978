/** Tells a screen reader which tile is the chosen one. Phones know the first, browsers the second. */
export const markedCurrent = { accessibilityState: { selected: true }, 'aria-current': true }
