/*
 * Draws a short label in a small frame, either filled or outlined. One colour name serves both
 * forms: `styles` paints the ground or the border with it, and an outlined pill also takes its ink
 * from it, adjusted to be legible on white.
 */
import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { legible, onWhite } from '@/theme/legible'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import { type ColorName, namedColor } from './namedColor'
import Text, { type TextProps } from './Text'

type Props = {
  label?: string
  color?: ColorName
  /** Filled instead of outlined. */
  fill?: boolean
  rounded?: boolean
  /** With a small caption, and centred in its parent. */
  pill?: boolean
  textProps?: Partial<TextProps>
}

export function DBadge({ label = '', color, fill, pill, textProps, style, theme }: Themed<Props, typeof styles>) {
  // As a style, because a badge knows colours that a text has no name for.
  const ownInk = (name: ColorName) => ({ color: legible(onWhite(namedColor(theme, name)), theme.color('white')) })
  // Stays falsy for a filled badge, without a colour, or when the caller names a text colour. A
  // falsy style adds nothing, so the named colour in `pillText` then holds.
  const ink = !fill && color && !textProps?.color && ownInk(color)
  // Only a pill uses these. `textProps` is spread after them, so a `style` given there replaces
  // the ink altogether.
  const pillText: Partial<TextProps> = { type: 'captionsmall', color: fill ? 'white' : 'dark', style: ink }
  return (
    <View style={[style.badge, style.parent]}>
      <Text {...(pill && pillText)} {...textProps}>
        {label}
      </Text>
    </View>
  )
}
DBadge.displayName = 'Badge'

const styles = (theme: Theme, { color, fill, rounded, pill }: Props) => {
  // Only a filled badge that is no pill starts from the white tone; an outline or a pill without a
  // colour is dark.
  const paint = namedColor(theme, color ?? (fill && !pill ? 'white-main-tertiary' : 'dark'))
  return StyleSheet.create({
    badge: {
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: spacings.xxs,
      paddingHorizontal: rounded || pill ? spacings.xs : spacings.xxs,
      borderRadius: rounded ? spacings.xl : spacings.xxxs,
      ...(fill ? { backgroundColor: paint } : { borderWidth: 1, borderColor: paint }),
      ...(pill && { alignSelf: 'center' }),
    },
  })
}

export default inject(DBadge, styles)
