import { StatusBar as PhoneStatusBar } from 'react-native'

export type BarStyle = 'light-content' | 'dark-content'
export type StatusBar = { setStyle(style: BarStyle): void }

export const statusBar: StatusBar = { setStyle: style => PhoneStatusBar.setBarStyle(style, false) }
