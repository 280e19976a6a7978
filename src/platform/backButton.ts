import { BackHandler } from 'react-native'

export type BackButton = {
  /** The latest subscriber is asked first. When none answers true, the customer leaves the application. */
  subscribe(handler: () => boolean): () => void
}

export const backButton: BackButton = {
  subscribe(handler) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler)
    return () => subscription.remove()
  },
}
