import { Platform } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { spacings } from '@/theme/spacings'

const plainStatusBar = 24

/** The room that a header keeps for the system's upper bar, in units of the reference screen. */
export function useHeaderPadding() {
  const { top } = useSafeAreaInsets()
  if (Platform.OS === 'ios') return top > plainStatusBar ? spacings.md : spacings.sm
  return Platform.OS === 'android' ? top : 0
}

/** The one header height of the application, in units of the reference screen. */
export const useHeaderHeight = () => spacings.lg + spacings.md + spacings.lg + useHeaderPadding()

/** Lays a header over the top of its parent. */
export const floating = { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 200 } as const
