/*
 * Draws a button that is mainly an icon, with or without a disc behind it and a label below or
 * beside it, and finds a spoken name for it. The room it draws and the room it can be touched in
 * are kept apart: `styles` works out the visible side first and then pads the touch target up to
 * the minimum. Sizes are scaled by hand here, since the style sheet is React Native's own and not
 * the one from the theme.
 */
import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { MessageId } from '@/i18n/messages'
import type { ColorRole } from '@/icons/colorRoles'
import { inject, type Themed } from '@/theme/inject'
import { scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Icon, { getPathColor, type IconSize } from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import Touchable, { minimumTarget, type TouchableProps } from '@/ui/base/Touchable'
import { hitSlop } from '@/utils/constants'

export type IconButtonProps = Omit<TouchableProps, 'children' | 'hitSlop' | 'onPress'> & {
  name: string
  onPress: () => void
  size?: IconSize
  color?: ColorRole
  /** Without the disc behind the icon. */
  noBackground?: boolean
  /** Takes no more room than it draws; the touch target overhangs. */
  noGutter?: boolean
  label?: ReactNode
  /** What it acts on, where each row of a list has one: a screen reader says it after the name. */
  about?: string
  /** A bare icon with its label beside it. */
  type?: 'link'
  active?: boolean
  buttonStyle?: StyleProp<ViewStyle>
  hitSlopSize?: keyof typeof hitSlop
  /** For editions whose gradient is light: the disc turns white, and a white icon dark. */
  contrast?: boolean
}

// What a screen reader says for a button that has neither `label` nor `aria-label`.
const usualMeanings: Partial<Record<string, MessageId>> = {
  'chevron-left': 'app.back',
  'chevron-right': 'app.next',
  'chevron-down': 'app.expand',
  cross: 'app.close',
  delete: 'app.delete',
  details: 'app.moreInformation',
  edit: 'app.customize',
  more: 'app.more',
  schedule: 'app.paymentSchedule',
  search: 'app.search',
  share: 'app.share',
}

// Several stand in a row, and a label below its icon must not break inside a word there.
const labelLooks = { link: { type: 'callout' }, column: { type: 'footnote', maxGrowth: 1.5 } } as const

export function DIconButton({
  name,
  size = 'sm',
  label,
  about,
  'aria-label': given,
  type,
  active,
  buttonStyle,
  hitSlopSize,
  color: _color,
  noBackground: _noBackground,
  noGutter: _noGutter,
  contrast: _contrast,
  theme: _theme,
  style,
  ...touchable
}: Themed<IconButtonProps, typeof styles>) {
  const intl = useIntl()
  // A visible label switches the icon's usual meaning off, since the text can be read out itself.
  // An `aria-label` from the caller wins over both.
  const meaning = label ? undefined : usualMeanings[name]
  const spoken = given ?? (meaning && intl.formatMessage({ id: meaning }))

  // The outer view takes the parent's style, so the parent can place the button without disturbing
  // the padding that makes up the touch target.
  return (
    <View style={[style.container, style.parent]}>
      <Touchable.Opacity
        {...touchable}
        aria-label={about ? `${spoken}: ${about}` : spoken}
        hitSlop={hitSlopSize && hitSlop[hitSlopSize]}
        style={style.target}
      >
        <View style={[style.shape, buttonStyle]}>
          <Icon name={name} size={size} fill={style.ink.color} active={active} />
        </View>
        {label ? (
          <View style={style.label}>
            {typeof label === 'string' ? (
              <Text {...labelLooks[type ?? 'column']} align="center" numberOfLines={0} style={style.ink}>
                {label}
              </Text>
            ) : (
              label
            )}
          </View>
        ) : null}
      </Touchable.Opacity>
    </View>
  )
}
DIconButton.displayName = 'IconButton'

/**
 * `contrast` is looked at first and gives a white disc whatever the colour. Otherwise white,
 * primary, warning and success get a disc of their own colour at a lower opacity level, and the
 * remaining roles share the light dark tone.
 */
function disc(theme: Theme, color: ColorRole, contrast: boolean): ViewStyle {
  if (contrast) {
    return {
      backgroundColor: theme.color('white'),
      borderWidth: 1,
      borderColor: theme.color('dark', 'main', 'tertiary'),
    }
  }
  if (color === 'white') return { backgroundColor: theme.color('white', 'main', 'secondary') }
  if (color === 'primary' || color === 'warning' || color === 'success') {
    return { backgroundColor: theme.color(color, 'main', 'tertiary') }
  }
  return { backgroundColor: theme.color('dark', 'lighter') }
}

const styles = (theme: Theme, props: IconButtonProps) => {
  // The theme decides on `contrast` only where the caller leaves it out; an explicit `false` stays
  // false.
  const { size = 'sm', noGutter, label, type, contrast = theme.inkOnGradient === 'dark', disabled } = props
  const bare = props.noBackground || type === 'link'
  // Only `noBackground` changes the default colour to dark. A `link` is bare too, but stays
  // primary.
  const { color = props.noBackground ? 'dark' : 'primary' } = props
  // A bare icon is as large as its drawing; otherwise the disc adds `spacings.md` to the icon's
  // size, half of it on each side.
  const side = scale.vertical(Icon.DIMENSIONS[size] + (bare ? 0 : spacings.md))
  // What is missing to the minimum is split over the two sides: if the minimum were 48 and the
  // side 30, each would get 9. A side that is already larger gives 0, never a negative padding.
  const overhang = Math.max(0, minimumTarget - side) / 2
  const gutter = bare ? 0 : scale.vertical(spacings.xxs)
  const gap = scale.vertical(spacings.xs)

  // With `noGutter` the negative margin takes back exactly what the padding adds, so neighbours
  // move up to the drawn shape while the target keeps its size. Half the side as radius makes the
  // shape a circle. The container may shrink only with a label, whose text can wrap; an icon alone
  // would be squeezed. In `ink`, white turns dark under `contrast`, because it would vanish on the
  // white disc.
  return StyleSheet.create({
    container: { alignItems: 'center', justifyContent: 'center', flexShrink: label ? 1 : 0 },
    target: {
      flexDirection: type === 'link' ? 'row' : 'column',
      alignItems: 'center',
      padding: overhang,
      margin: noGutter ? -overhang : gutter,
      opacity: disabled ? 0.35 : 1,
    },
    shape: {
      minWidth: side,
      minHeight: side,
      alignItems: 'center',
      justifyContent: 'center',
      ...(!bare && { borderRadius: side / 2, ...disc(theme, color, contrast) }),
    },
    label: type === 'link' ? { marginLeft: gap, flexShrink: 1 } : { marginTop: gap },
    ink: { color: getPathColor(theme)[contrast && color === 'white' ? 'dark' : color] },
  })
}

export default inject(DIconButton, styles)
