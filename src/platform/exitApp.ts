import { BackHandler, Platform } from 'react-native'

/** Absent on iOS, where an application may not end itself. */
export type ExitApp = (() => void) | undefined

export const exitApp: ExitApp = Platform.OS === 'ios' ? undefined : BackHandler.exitApp
