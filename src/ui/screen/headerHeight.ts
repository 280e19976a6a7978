import { Platform } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'

const plainStatusBar = 24

function useUpperBar() {
  const { top } = useSafeAreaInsets()
  if (Platform.OS === 'ios') return top > plainStatusBar ? spacings.md : spacings.sm
  return Platform.OS === 'android' ? top : 0
}

/** The room that a header keeps for the system's upper bar, as it is drawn. */
export const useHeaderPadding = () => scale.vertical(useUpperBar())

/** The one header height of the application, as it is drawn: already stretched to the device. */
export const useHeaderHeight = () => scale.vertical(spacings.lg + spacings.md + spacings.lg + useUpperBar())

/** Lays a header over the top of its parent. */
export const floating = { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 200 } as const
