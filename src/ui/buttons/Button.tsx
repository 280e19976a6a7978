/*
 * Draws the app's text button in its various looks, and builds two more on it: one that shows a
 * choice and one that shows a countdown. `styles` asks `looks` for the ink and the box of the
 * wanted type and lays that box over the common defaults; the component then uses the one ink for
 * its label and its icons alike. The two built on it render the finished `Button` and put their
 * defaults before the caller's props, so a caller can replace an icon or a type.
 */
import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { legible } from '@/theme/legible'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Icon, { type IconSize } from '@/ui/base/Icon'
import Text, { type TextType } from '@/ui/base/Text'
import Touchable, { minimumTarget, type TouchableProps } from '@/ui/base/Touchable'
import ProgressBar, { type ProgressBarProps } from '@/ui/progress/ProgressBar'
import { hitSlop } from '@/utils/constants'
import type { ValueOf } from '@/utils/valueOf'
import type * as buttonTypes from './buttonTypes'

type ButtonType = ValueOf<typeof buttonTypes>

/**
 * `onPress` and `testID` are taken out of the touchable's props and declared again, which makes
 * both required here. `hitSlop` is chosen by size name instead of being passed as numbers.
 */
export type ButtonProps = Omit<TouchableProps, 'hitSlop' | 'onPress' | 'testID'> & {
  type?: ButtonType
  onPress: () => void
  iconLeft?: string
  iconRight?: string
  iconTop?: string
  iconBottom?: string
  iconSize?: IconSize
  hitSlopSize?: keyof typeof hitSlop
  /** For dark and gradient backgrounds. */
  contrast?: boolean
  /** Every edition sets this for itself, whatever the caller says. */
  rounded?: boolean
  /** What it acts on, where each row of a list has one: a screen reader says it after the name. */
  about?: string
  testID: string
}

const boldTypes: ButtonType[] = ['fill', 'light', 'lighter', 'transparent']

/**
 * Bold is kept for a label without an icon at its side: `fill` alone gives `bodybold`, but with
 * `iconLeft` it gives `callout`. An icon above or below does not count as beside.
 */
function labelType(type: ButtonType, besideIcon: boolean): TextType {
  if (!besideIcon && boldTypes.includes(type)) return 'bodybold'
  return type === 'rounded' ? 'captionsmall' : 'callout'
}

export function DButton({
  type = 'fill',
  iconLeft,
  iconRight,
  iconTop,
  iconBottom,
  iconSize = 'sm',
  hitSlopSize = 'sm',
  about,
  contrast: _contrast,
  rounded: _rounded,
  theme: _theme,
  style,
  children,
  ...touchable
}: Themed<ButtonProps, typeof styles>) {
  // Icons are filled with the label's ink, so a new look needs to set one colour only.
  const icon = (name: string | undefined, place: ViewStyle) =>
    name ? <Icon name={name} size={iconSize} fill={style.text.color} style={place} /> : null

  // The order of the props matters. An `aria-label` among the caller's props comes after the one
  // made from `about` and replaces it, whereas `hitSlop` and `style` come last and cannot be
  // replaced. `about` needs a string as child, because the two are joined into one text.
  return (
    <Touchable.Opacity
      aria-label={about && `${children}: ${about}`}
      {...touchable}
      hitSlop={hitSlop[hitSlopSize]}
      style={[style.button, style.parent]}
    >
      <View style={[layout.content, iconTop || iconBottom ? layout.column : layout.row]}>
        {icon(iconLeft, layout.iconLeft)}
        {icon(iconTop, layout.iconTop)}
        {typeof children === 'string' ? (
          <Text
            type={labelType(type, Boolean(iconLeft || iconRight))}
            align="center"
            numberOfLines={2}
            style={[layout.label, style.text]}
          >
            {children}
          </Text>
        ) : (
          children
        )}
        {icon(iconRight, layout.iconRight)}
        {icon(iconBottom, layout.iconBottom)}
      </View>
    </Touchable.Opacity>
  )
}
DButton.displayName = 'Button'

/**
 * Works out the looks of every type for one theme and one set of props, and leaves the choice to
 * `styles`. The `satisfies` at the end makes a new button type fail to compile until it has an
 * entry here.
 */
function looks(theme: Theme, { disabled, contrast, rounded }: ButtonProps) {
  const white = theme.color('white')
  const primary = theme.color('primary')
  const muted = theme.color('dark', 'lighter')
  const faded = theme.color('white', 'main', 'primary')
  const dimmed = theme.color('dark', 'main', 'primary')
  const [enabledColor, disabledColor] = contrast ? [white, faded] : [primary, muted]
  const main = disabled ? disabledColor : enabledColor
  // Disabled ink depends on what is behind it. `dimmed` goes on a button that has its own fill;
  // one without a fill shows the page, so on a `contrast` background it needs the faded white.
  const disabledInk = contrast ? faded : dimmed
  const lineInk = disabled ? disabledInk : main
  const onFill = contrast ? primary : white
  // Without `rounded` this is no object, and spreading it adds nothing, so the default radius from
  // `styles` stays.
  const corners = rounded && { borderRadius: spacings.xxl }
  const padding = (paddingVertical: number, paddingHorizontal = paddingVertical) => ({
    paddingVertical,
    paddingHorizontal,
  })
  // The plain primary colour may be too weak on its own tints, so the ink is matched to the very
  // tint it will stand on.
  const onTint = (variant: 'light' | 'lighter') => legible(primary, theme.color('primary', variant))
  const tinted = (variant: 'light' | 'lighter') => ({
    ink: disabled ? dimmed : onTint(variant),
    box: { ...corners, backgroundColor: disabled ? muted : theme.color('primary', variant) },
  })

  // `progress` is transparent because the bar behind it has to show through, and its ink is
  // matched to the `light` tint that the bar has while it runs. `transparent` has an empty box and
  // so keeps the default padding and radius.
  return {
    fill: { ink: disabled ? dimmed : onFill, box: { ...corners, backgroundColor: main } },
    outline: { ink: lineInk, box: { ...corners, ...padding(spacings.xs), borderWidth: 1, borderColor: main } },
    rounded: {
      ink: disabled ? dimmed : white,
      box: {
        ...padding(spacings.xxs, spacings.xs),
        backgroundColor: disabled ? muted : theme.color('dark'),
        borderRadius: spacings.sm,
      },
    },
    // It may stand on a tinted panel.
    link: { ink: disabled || contrast ? lineInk : onTint('lighter'), box: padding(0) },
    light: tinted('light'),
    lighter: tinted('lighter'),
    transparent: { ink: lineInk, box: {} },
    progress: { ink: onTint('light'), box: { backgroundColor: 'transparent' } },
  } satisfies Record<ButtonType, { ink: string; box: ViewStyle }>
}

const styles = (theme: Theme, props: ButtonProps) => {
  // The box is spread last in `button` so that it wins over the defaults. A link thereby loses its
  // padding, and an outline gets a smaller one.
  const { ink, box } = looks(theme, props)[props.type ?? 'fill']
  return StyleSheet.create({
    text: { color: ink },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: spacings.sm,
      paddingHorizontal: spacings.sm,
      borderRadius: spacings.xxs,
      ...box,
    },
  })
}

// With the usual touch margin around it, even a bare link is a full target.
const leastContent = minimumTarget - 2 * hitSlop.sm.top

/**
 * These styles depend on neither theme nor props, so they are made once. The label and the content
 * may shrink, which lets a long text wrap to its second line instead of pushing an icon out.
 */
const layout = StyleSheet.create({
  content: {
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 1,
    minWidth: leastContent,
    minHeight: leastContent,
  },
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
  label: { flexShrink: 1 },
  iconLeft: { marginRight: spacings.xs },
  iconRight: { marginLeft: spacings.xs },
  iconTop: { marginBottom: spacings.xs },
  iconBottom: { marginTop: spacings.xs },
})

const Button = inject(DButton, styles)

const doNothing = () => {}

/**
 * The union ties `label` and `onPress` together: a caller gives both, along with the chosen text,
 * or neither.
 */
type SelectLinkProps = Partial<Omit<ButtonProps, 'onPress' | 'children'>> &
  (
    | {
        /** What is chosen. */
        children: string
        /** What it is chosen for: the name that a screen reader says begins with it. */
        label: string
        onPress: () => void
      }
    // The face of a `Picker`, which takes the press and has a name of its own.
    | { children?: string; label?: undefined; onPress?: undefined }
  )

/** Shows a choice, and leads to where it is made. */
function SelectLink({ label, onPress = doNothing, children, ...props }: SelectLinkProps) {
  // With the label "Account" and the choice "Savings" the spoken name is "Account: Savings", while
  // only "Savings" is drawn.
  return (
    <Button
      testID="select-link"
      type="link"
      aria-label={label && `${label}: ${children}`}
      onPress={onPress}
      iconSize="xs"
      iconLeft="links"
      {...props}
    >
      {children}
    </Button>
  )
}
SelectLink.displayName = 'Button.SelectLink'

type ProgressButtonProps = Omit<ButtonProps, 'onPress'> & {
  duration?: number
  counter?: number
  /** Fills as the counter runs down. */
  invert?: boolean
  progressProps?: Partial<ProgressBarProps>
  onPress?: () => void
  children: ReactNode
}

export function DProgressButton({
  duration = 1,
  counter = 0,
  invert,
  progressProps,
  onPress = doNothing,
  theme,
  ...button
}: Themed<ProgressButtonProps>) {
  // With a duration of 60 and a counter of 15 the bar stands at 15, or at 45 when inverted. The
  // stronger colour appears only when the counter equals the duration exactly. `progressProps` may
  // replace any of this, but its style is merged, so the automatic height stays unless it sets
  // another.
  return (
    <ProgressBar
      max={duration}
      value={invert ? duration - counter : counter}
      progressColor={theme.color('primary', counter === duration ? 'main' : 'light')}
      {...progressProps}
      style={[{ height: 'auto' }, progressProps?.style]}
    >
      <Button type="progress" iconSize="xs" onPress={onPress} {...button} />
    </ProgressBar>
  )
}
DProgressButton.displayName = 'Button.Progress'

/**
 * `Object.assign` adds to the injected `Button` itself and returns it, so one import brings all
 * three.
 */
export default Object.assign(Button, { SelectLink, Progress: inject(DProgressButton) })
