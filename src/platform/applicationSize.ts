// biome-ignore lint/style/noRestrictedImports: the one place that asks
import { Dimensions, useWindowDimensions } from 'react-native'

export type Size = { width: number; height: number }

/** The device's whole screen, of which a browser has only the application's frame to offer. */
export const getScreenSize = (): Size => Dimensions.get('screen')

export const getApplicationSize = (): Size => Dimensions.get('window')

/** The room that the application has now. In a wide browser window that is far less than the window. */
export const useApplicationSize: () => Size = useWindowDimensions
