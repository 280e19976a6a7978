import { Platform } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'
import { screen } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'

const plainStatusBar = 24
const hasNotch = (initialWindowMetrics?.insets.top ?? 0) > plainStatusBar
const iosExtra = hasNotch ? spacings.md : spacings.sm

export const PADDING_TOP = Platform.OS === 'ios' ? iosExtra : screen.statusBarHeight

/** The one header height of the application, in units of the reference screen. */
export const HEIGHT = spacings.lg + spacings.md + spacings.lg + PADDING_TOP

/** Lays a header over the top of its parent. */
export const floating = { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 200 } as const
