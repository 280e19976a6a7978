import { ActionSheetIOS, Alert, Platform } from 'react-native'
import { noteAnswer, whenAnswerable } from './alerts'

export type Choice<Name> = { name: Name; text: string; destructive?: boolean }

export type ChoiceSheet = {
  /** Offers up to three choices; answers with the name of the chosen one, or with nothing when cancelled. */
  ask<Name>(question: { title?: string; choices: Choice<Name>[]; cancel: string }): Promise<Name | undefined>
  /** Cancels for the customer, where the next alert would not take the sheet's place. */
  close(): void
}

let closeOpenSheet: (() => void) | undefined

export const choiceSheet: ChoiceSheet = {
  async ask({ title, choices, cancel }) {
    let isWanted = true
    closeOpenSheet = () => {
      isWanted = false
    }
    await new Promise<void>(whenAnswerable)
    closeOpenSheet = undefined
    if (!isWanted) return
    return new Promise(resolve => {
      function answer(choice?: (typeof choices)[number]) {
        closeOpenSheet = undefined
        noteAnswer()
        resolve(choice?.name)
      }
      if (Platform.OS === 'ios') {
        closeOpenSheet = () => {
          ActionSheetIOS.dismissActionSheet()
          answer()
        }
        ActionSheetIOS.showActionSheetWithOptions(
          {
            title,
            options: [...choices.map(({ text }) => text), cancel],
            cancelButtonIndex: choices.length,
            destructiveButtonIndex: choices.flatMap(({ destructive }, index) => (destructive ? [index] : [])),
            tintColor: 'rgb(0,122,255)',
          },
          index => answer(choices[index]),
        )
        return
      }
      const onDismiss = () => answer()
      const buttons = choices.map(choice => ({ text: choice.text, onPress: () => answer(choice) })).reverse()
      // Android has room for three buttons; without its own, cancelling is a press outside or on the back button.
      Alert.alert(title ?? '', undefined, [{ text: cancel, onPress: onDismiss }, ...buttons].slice(-3), {
        cancelable: true,
        onDismiss,
      })
    })
  },

  close: () => closeOpenSheet?.(),
}
