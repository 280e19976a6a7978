import { Keyboard, TextInput } from 'react-native'

let closings = 0

/** The keyboard of whatever screen has it. */
export const screenKeyboard = {
  /** The customer leaves the screen. */
  close() {
    closings += 1
    Keyboard.dismiss()
  },
  /** Something comes up above the screen. The result gives the keyboard back to its field, if the screen is still there. */
  pause() {
    // Android's back button hides the keyboard, and leaves the focus where it is.
    const field = Keyboard.isVisible() ? TextInput.State.currentlyFocusedInput() : undefined
    const closingsBefore = closings
    Keyboard.dismiss()
    return () => {
      if (field?.isConnected && closings === closingsBefore) TextInput.State.focusTextInput(field)
    }
  },
}
