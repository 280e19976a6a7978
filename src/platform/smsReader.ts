import { NativeModules, Platform } from 'react-native'
import { debugLog } from './debugLog'

export type SmsReader = {
  /** Hands over the next message meant for this application, where the phone can. The result stops the waiting. */
  readNext(onMessage: (text: string) => void): () => void
}

export const smsReader: SmsReader = {
  readNext(onMessage) {
    if (Platform.OS !== 'android' || !NativeModules.OtpVerify) return () => {}
    // Not at the top: the package throws on import where its native half is absent, as in Expo Go.
    const retriever: typeof import('react-native-otp-verify') = require('react-native-otp-verify')

    const subscription = retriever.addListener(text => {
      subscription.remove()
      onMessage(text)
    })
    retriever.getOtp().catch(failure => {
      subscription.remove()
      debugLog('Could not wait for an SMS', failure)
    })
    return () => subscription.remove()
  },
}
