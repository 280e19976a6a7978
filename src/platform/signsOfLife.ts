const listeners = new Set<() => void>()

/** Answers false, so that it takes no touch. */
function notice() {
  for (const listener of listeners) listener()
  return false
}

/** All by which a phone tells that the customer is there. */
export const signsOfLife = {
  subscribe(listener: () => void) {
    listeners.add(listener)
    return (): void => void listeners.delete(listener)
  },
  /** For what no view hears of, as a press on the system's own dialogs. */
  notice,
  /**
   * For a view around everything. TalkBack and a keyboard press without a touch. What the code writes into a field, or
   * does to a switch, is no change to the system.
   */
  sensors: {
    onStartShouldSetResponderCapture: notice,
    onMoveShouldSetResponderCapture: notice,
    onClickCapture: notice,
    onChangeCapture: notice,
    onSubmitEditingCapture: notice,
  },
}
