import { StyleSheet, View } from 'react-native'
import Svg from 'react-native-svg'
import type { ColorRole } from '@/icons/colorRoles'
import { scale } from '@/theme/scaling'
import Icon from '@/ui/base/Icon'

type Props = { icon?: string; iconScale?: number; color?: ColorRole; opacity?: number }

/** A faint pictogram in the middle of the chart that it stands behind. */
export default function IconBackground({ icon, iconScale = 0.6, color = 'primary', opacity = 0.1 }: Props) {
  if (!icon) return null
  const side = 300 * scale.vertical(iconScale)
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.centre]}>
      <Svg width={side} height={side} viewBox="0 0 300 300">
        <Icon pathOnly name={icon} color={color} opacity={opacity} />
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({ centre: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' } })
