/*
 * Draws a small rounded choice that is filled when active and outlined when not. The pill keeps no
 * state: `active` comes in from outside, sets the colours and is passed on to the screen reader,
 * and a press is only reported. It is drawn lower than a full touch target, so the missing height
 * is made up by a touch margin.
 */
import { Platform } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Icon, { type IconSize } from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'

type Props = {
  label: string
  /** What a screen reader says, where the label is too short to be understood. */
  'aria-label'?: string
  onPress: () => void
  active?: boolean
  iconLeft?: string
  iconRight?: string
  iconSize?: IconSize
  disabled?: boolean
  testID: string
}

/**
 * The drawn height. `pillTouchMargin` adds half of what is missing above and half below: with a
 * minimum of 48 it would be 6, and 7 with the border's one.
 */
const leastHeight = 36
// One more, because a browser counts the margin from inside the border.
export const pillTouchMargin = (minimumTarget - leastHeight) / 2 + 1

// A browser knows no selected button, a phone no pressed one.
export const chosen = Platform.OS === 'web' ? 'aria-pressed' : 'aria-selected'

export function DPill({
  label,
  'aria-label': name,
  onPress,
  active = false,
  iconLeft,
  iconRight,
  iconSize = 'md',
  disabled,
  testID,
  style,
}: Themed<Props, typeof styles>) {
  const ink = active ? 'white' : 'primary'
  // The key in `chosen` differs by platform, hence the computed prop. The touch margin is vertical
  // only, as the minimum width is already a full target. With the debounce off, quick presses in a
  // row all get through.
  return (
    <Touchable.WithoutFeedback
      testID={testID}
      aria-label={name}
      disabled={disabled}
      {...{ [chosen]: active }}
      hitSlop={{ top: pillTouchMargin, bottom: pillTouchMargin }}
      debouncePress={false}
      onPress={onPress}
      style={[style.pill, style.parent]}
    >
      <Icon name={iconLeft} size={iconSize} color={ink} />
      <Text type="callout" color={disabled && !active ? 'dark-light' : ink} style={style.label}>
        {label}
      </Text>
      <Icon name={iconRight} size={iconSize} color={ink} />
    </Touchable.WithoutFeedback>
  )
}
DPill.displayName = 'Pill'

/**
 * A disabled pill that is active keeps its full colours, so the choice can still be seen; one that
 * is not active gets a paler border.
 */
const styles = (theme: Theme, { active, disabled }: Props) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      columnGap: spacings.xs,
      minWidth: minimumTarget,
      minHeight: leastHeight,
      paddingVertical: spacings.xxs,
      paddingHorizontal: spacings.sm,
      borderWidth: 1,
      borderRadius: spacings.md,
      borderColor: disabled && !active ? theme.color('dark', 'light') : theme.color('primary'),
      backgroundColor: theme.color(active ? 'primary' : 'white'),
    },
    label: { flexShrink: 1 },
  })

export default inject(DPill, styles)
