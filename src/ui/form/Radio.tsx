import type { StyleProp, ViewStyle } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon, { type IconSize } from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import Checkable from './Checkable'
import CheckMark from './CheckMark'

type Props = {
  active?: boolean
  /** Not called while the radio is active. */
  onPress: () => void
  label?: string
  'aria-label'?: string
  size?: IconSize
  testID?: string
  style?: StyleProp<ViewStyle>
}

export function DRadio({
  active = false,
  onPress,
  label,
  size = 'sm',
  style,
  theme: _,
  ...props
}: Themed<Props, typeof styles>) {
  return (
    <Checkable role="radio" {...props} checked={active} onPress={() => active || onPress()} style={style.parent}>
      <CheckMark active={active} side={Icon.DIMENSIONS[size]} />
      {label ? (
        <Text numberOfLines={0} style={style.label}>
          {label}
        </Text>
      ) : null}
    </Checkable>
  )
}
DRadio.displayName = 'Radio'

const styles = () => StyleSheet.create({ label: { flexShrink: 1, marginLeft: spacings.sm } })

export default inject(DRadio, styles)
