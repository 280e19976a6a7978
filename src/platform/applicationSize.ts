// biome-ignore lint/style/noRestrictedImports: the one place that asks
import { Dimensions, useWindowDimensions } from 'react-native'

export type Size = { width: number; height: number }

/**
 * The device's whole screen as it is held upright, whichever way it is held now. A browser has only the application's
 * frame to offer.
 */
export function getScreenSize(): Size {
  const { width, height } = Dimensions.get('screen')
  return { width: Math.min(width, height), height: Math.max(width, height) }
}

export const getApplicationSize = (): Size => Dimensions.get('window')

/** The room that the application has now. In a wide browser window that is far less than the window. */
export const useApplicationSize: () => Size = useWindowDimensions
