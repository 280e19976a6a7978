import { StyleSheet as NativeStyleSheet, PixelRatio, Platform } from 'react-native'
import { getScreenSize } from '@/platform/applicationSize'

const referenceScreen = { width: 350, height: 680 }
const largestPhone = { width: 440, height: 956 }

const inBrowser = Platform.OS === 'web'

/**
 * The device's measures at start; a later rotation or resize does not change them. Layouts ask `useApplicationSize`, and
 * `useSafeAreaInsets` for the system's bars.
 */
export const screen = {
  ...getScreenSize(),
  scale: PixelRatio.get(),
} as const

/** The customer has asked the device for larger text: what stands side by side may not fit any more. */
export const hasLargeText = () => PixelRatio.getFontScale() > 1.1

function stretch(side: 'width' | 'height') {
  // A window may be larger than any phone and still too narrow for the frame.
  const length = inBrowser ? Math.min(screen[side], largestPhone[side]) : screen[side]
  return (value: number) => (screen.scale === 1 ? value : (length * value) / referenceScreen[side])
}

export const scale = { horizontal: stretch('width'), vertical: stretch('height') }

const { horizontal, vertical } = scale

const scaledProperties: Partial<Record<string, (value: number) => number>> = {
  padding: vertical,
  paddingTop: vertical,
  paddingBottom: vertical,
  paddingVertical: vertical,
  paddingLeft: horizontal,
  paddingRight: horizontal,
  paddingHorizontal: horizontal,
  margin: vertical,
  marginTop: vertical,
  marginBottom: vertical,
  marginVertical: vertical,
  marginLeft: horizontal,
  marginRight: horizontal,
  marginHorizontal: horizontal,
  height: vertical,
  width: horizontal,
  top: vertical,
  bottom: vertical,
  left: horizontal,
  right: horizontal,
  borderRadius: vertical,
  borderWidth: vertical,
}

function scaled(style: object) {
  return Object.fromEntries(
    Object.entries(style).map(([property, value]) => [
      property,
      typeof value === 'number' ? (scaledProperties[property]?.(value) ?? value) : value,
    ]),
  )
}

const create: typeof NativeStyleSheet.create = styles => {
  const stretched = Object.fromEntries(Object.entries(styles).map(([name, style]) => [name, scaled(style)]))
  return NativeStyleSheet.create({ ...styles, ...stretched })
}

/**
 * Takes lengths in units of the reference screen. A length that `scale` has already stretched belongs in
 * React Native's own `StyleSheet`, and so does a square: `width` and `height` stretch by different factors.
 */
export const StyleSheet = {
  create,
  absoluteFillObject: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 },
} as const
