import { Alert } from 'react-native'
import { presses } from '@/utils/presses'
import { foreground } from './foreground'
import { oneAtATime } from './oneAtATime'
import { signsOfLife } from './signsOfLife'

type AlertButton = { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void }
export type AlertContent = {
  title: string
  message?: string
  buttons: AlertButton[]
  /** With it, a browser's Escape key and back button close the alert too. */
  onEscape?: () => void
}

export type Alerts = {
  /** Shows an alert above everything. Only its buttons close it. */
  show(content: AlertContent): void
}

/** The system's own dialogs can't refuse a press: none opens under the second half of a double tap either. */
export const whenAnswerable = (show: () => void) => presses.afterDoubleTap(() => foreground.whenThere(show))

/** No view hears of a press on them. */
export function noteAnswer() {
  presses.note()
  signsOfLife.notice()
}

export const alerts: Alerts = {
  // Android replaces an open alert by the next one, and the buttons of the first would never be answered.
  show: oneAtATime(({ title, message, buttons }, done) => {
    const answers = buttons.map(button => ({
      ...button,
      onPress() {
        noteAnswer()
        done()
        button.onPress?.()
      },
    }))
    // An alert that goes with its window is dismissed without an answer.
    whenAnswerable(() => Alert.alert(title, message, answers, { cancelable: false, onDismiss: done }))
  }),
}
