import { BackHandler } from 'react-native'
import { signsOfLife } from './signsOfLife'

export type BackButton = {
  /** The latest subscriber is asked first. When none answers true, the customer leaves the application. */
  subscribe(handler: () => boolean): () => void
  /** A page that is left is gone, while a phone's application lives on in the background. */
  leavingLosesSession: boolean
}

export const backButton: BackButton = {
  leavingLosesSession: false,
  subscribe(handler) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      signsOfLife.notice()
      return handler()
    })
    return () => subscription.remove()
  },
}
