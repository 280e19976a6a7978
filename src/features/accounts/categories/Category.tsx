import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon, { type IconSize } from '@/ui/base/Icon'
import Text from '@/ui/base/Text'

type Props = {
  /** Of the icon. */
  name?: string
  message: string
  size?: IconSize
  direction?: 'row' | 'column'
  style?: StyleProp<ViewStyle>
}

export default function Category({ name, message, size = 'md', direction = 'row', style }: Props) {
  return (
    <View style={[styles.category, styles[direction], style]}>
      <Icon name={name} size={size} color="primary" />
      <Text type="callout" numberOfLines={2} style={styles.message}>
        {message}
      </Text>
    </View>
  )
}
Category.displayName = 'Categories.Category'

const styles = StyleSheet.create({
  category: { alignItems: 'center', justifyContent: 'center', paddingVertical: spacings.xs },
  row: { flexDirection: 'row', gap: spacings.xs },
  column: { gap: spacings.xxs },
  message: { flexShrink: 1 },
})
