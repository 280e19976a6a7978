import { type HostInstance, Keyboard, TextInput } from 'react-native'

let closings = 0

/** The field whose keyboard the customer has hidden. Android's back button does that, and leaves the focus where it is. */
let hidden: HostInstance | undefined
Keyboard.addListener('keyboardDidHide', () => {
  hidden = TextInput.State.currentlyFocusedInput()
})
Keyboard.addListener('keyboardDidShow', () => {
  hidden = undefined
})

/** The keyboard of whatever screen has it. */
export const screenKeyboard = {
  /** The customer leaves the screen. */
  close() {
    closings += 1
    Keyboard.dismiss()
  },
  /** Something comes up above the screen. The result gives the keyboard back to its field, if the screen is still there. */
  pause() {
    const field = TextInput.State.currentlyFocusedInput()
    const wasHidden = field === hidden
    const closingsBefore = closings
    Keyboard.dismiss()
    return () => {
      if (field?.isConnected && !wasHidden && closings === closingsBefore) TextInput.State.focusTextInput(field)
    }
  },
}
