/*
 * Draws an on/off switch with an optional label and holds no state of its own: a press reports the
 * opposite of `active`, and the picture changes when the parent passes the new value back. One
 * progress value drives both the slide of the thumb and the fading of the off colours, so the two
 * stay in step. The default export is the component wrapped by `inject`, which supplies the theme
 * and the styles made from the props.
 */
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Text from '@/ui/base/Text'
import { between, useProgress } from '@/ui/base/useProgress'
import Checkable from './Checkable'

type Props = {
  active?: boolean
  onChange: (active: boolean) => void
  label?: string
  /** Another name for `label`. */
  leftLabel?: string
  /** For a switch whose text stands elsewhere in its row. */
  'aria-label'?: string
  disabled?: boolean
  /** For dark backgrounds. */
  contrast?: boolean
  testID: string
  style?: StyleProp<ViewStyle>
}

// Whole units, so that the thumb sits evenly in its track.
const thumb = Math.round(scale.vertical(spacings.sm))
const inset = Math.round(scale.vertical(3))
/**
 * The thumb moves by its own width, so the track is two thumbs and two insets wide. With a thumb
 * of 20 and an inset of 3 the track is 46: the thumb starts at 3 and ends at 23, again 3 short of
 * the edge.
 */
const travel = thumb

/**
 * `label` falls back on `leftLabel`, which has to be destructured before it. `theme` is taken out
 * so that it does not reach `Checkable` with the remaining props, among them `disabled` and
 * `testID`.
 */
export function DSwitch({
  active = false,
  onChange,
  leftLabel,
  label = leftLabel,
  contrast,
  style,
  theme: _,
  ...props
}: Themed<Props, typeof styles>) {
  const progress = useProgress(active, 200)
  // The off colours are layers over the on colours, opaque when off and clear when on, so only an
  // opacity is animated and no colour.
  const whileOff = { opacity: between(progress, 1, 0) }
  const [onInk, offInk] = contrast ? (['white', 'white-disabled'] as const) : (['dark', 'dark-light'] as const)

  // The order of the attributes matters: an `aria-label` among the props replaces the visible
  // label, while `checked` and `onPress` come later and cannot be replaced.
  return (
    <Checkable
      role="switch"
      aria-label={label}
      {...props}
      checked={active}
      onPress={() => onChange(!active)}
      style={[style.row, style.parent]}
    >
      {label ? (
        <Text type="callout" color={active ? onInk : offInk} numberOfLines={0} style={style.label}>
          {label}
        </Text>
      ) : null}
      <View style={style.track}>
        <Animated.View style={[StyleSheet.absoluteFill, style.trackOff, whileOff]} />
        <Animated.View style={[style.thumb, { transform: [{ translateX: between(progress, 0, travel) }] }]}>
          <Animated.View style={[StyleSheet.absoluteFill, style.thumbOff, whileOff]} />
        </Animated.View>
      </View>
    </Checkable>
  )
}
DSwitch.displayName = 'Switch'

/**
 * Clipping the track and the thumb keeps their square off layers inside the rounded corners.
 */
const styles = (theme: Theme, { disabled }: Props) =>
  StyleSheet.create({
    row: { justifyContent: 'flex-end', columnGap: spacings.sm, opacity: disabled ? 0.4 : 1 },
    label: { flexGrow: 1, flexShrink: 1 },
    track: {
      width: thumb + travel + 2 * inset,
      padding: inset,
      borderRadius: thumb,
      overflow: 'hidden',
      backgroundColor: theme.color('primary', 'light'),
    },
    trackOff: { backgroundColor: theme.color('dark', 'lighter') },
    thumb: { width: thumb, height: thumb, borderRadius: thumb, overflow: 'hidden', backgroundColor: theme.color() },
    thumbOff: { backgroundColor: theme.color('dark', 'light') },
  })

export default inject(DSwitch, styles)
