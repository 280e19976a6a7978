import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Text from '@/ui/base/Text'
import { between, useProgress } from '@/ui/base/useProgress'
import Checkable from './Checkable'

type Props = {
  /** The right-hand option is the chosen one. */
  active?: boolean
  onChange: (active: boolean) => void
  leftLabel: string
  rightLabel: string
  disabled?: boolean
  testID?: string
  style?: StyleProp<ViewStyle>
}

const handle = 2 * scale.vertical(spacings.xs)
const travel = scale.vertical(spacings.md)

/** A dot that slides along a line between two options. */
export function DOptionSwitch({
  active = false,
  onChange,
  leftLabel,
  rightLabel,
  disabled,
  testID = 'option',
  style,
}: Themed<Props, typeof styles>) {
  const progress = useProgress(active, 200)

  const option = (label: string, chosen: boolean) => (
    <Text type="footnote" color={chosen ? 'dark' : 'dark-light'} style={style.label}>
      {label}
    </Text>
  )

  return (
    <Checkable
      role="switch"
      aria-label={`${leftLabel} / ${rightLabel}: ${active ? rightLabel : leftLabel}`}
      checked={active}
      onPress={() => onChange(!active)}
      disabled={disabled}
      testID={testID}
      style={[style.row, style.parent]}
    >
      {option(leftLabel, !active)}
      <View style={style.control}>
        <View style={style.track} />
        <Animated.View style={[style.handle, { transform: [{ translateX: between(progress, 0, travel) }] }]} />
      </View>
      {option(rightLabel, active)}
    </Checkable>
  )
}
DOptionSwitch.displayName = 'OptionSwitch'

const styles = (theme: Theme, { disabled }: Props) =>
  StyleSheet.create({
    row: { justifyContent: 'center', columnGap: spacings.sm, opacity: disabled ? 0.4 : 1 },
    label: { flexShrink: 1 },
    control: { width: handle + travel, height: handle, justifyContent: 'center' },
    track: {
      height: scale.vertical(spacings.xxxs),
      borderRadius: handle,
      backgroundColor: theme.color('dark', 'lighter'),
    },
    handle: {
      position: 'absolute',
      width: handle,
      height: handle,
      borderRadius: handle,
      backgroundColor: theme.color(),
    },
  })

export default inject(DOptionSwitch, styles)
