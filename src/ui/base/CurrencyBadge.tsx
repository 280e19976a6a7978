/*
 * Draws a currency's label as a small badge by handing `Badge` a fill, a text colour and a style
 * that suit the chosen type.
 */
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import type { Theme } from '@/theme/themeCreator'
import Badge from './Badge'
import type { ColorName } from './namedColor'
import type { TextProps } from './Text'

type Props = {
  label?: string
  /** "fill" is for dark backgrounds. */
  type?: 'outline' | 'fill'
  color?: ColorName
  textProps?: Partial<TextProps>
}

/**
 * The text colour comes after `textProps` and cannot be changed through it, while the text type
 * can. The type's own style follows `style.parent` and wins over it.
 */
export function DCurrencyBadge({ label, type = 'outline', color, textProps, style }: Themed<Props, typeof styles>) {
  const fill = type === 'fill'
  return (
    <Badge
      {...{ label, fill, color }}
      textProps={{ type: 'captionsmall', ...textProps, color: fill ? 'white' : 'dark' }}
      style={[style.parent, style[type]]}
    />
  )
}
DCurrencyBadge.displayName = 'CurrencyBadge'

const styles = (theme: Theme) =>
  StyleSheet.create({
    outline: {},
    fill: { backgroundColor: theme.color('white', 'main', 'tertiary'), borderColor: theme.color('dark') },
  })

export default inject(DCurrencyBadge, styles)
