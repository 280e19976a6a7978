import { BackHandler } from 'react-native'

export type ExitApp = () => void

/** Does nothing on iOS, where an application may not end itself. */
export const exitApp: ExitApp = () => BackHandler.exitApp()
