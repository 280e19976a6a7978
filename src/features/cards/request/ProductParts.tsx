import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTheme } from '@/theme/Provider'
import { spacings } from '@/theme/spacings'
import Text, { type TextType } from '@/ui/base/Text'
import type { CardProductEntry } from './catalogue'

export function ProductPicture({ uri, style }: { uri: string | undefined; style: StyleProp<ViewStyle> }) {
  const theme = useTheme()
  return (
    <View aria-hidden style={[styles.picture, { backgroundColor: theme.color('dark', 'lighter') }, style]}>
      {uri ? <Image source={{ uri }} resizeMode="cover" style={styles.fill} /> : null}
    </View>
  )
}

type Props = Pick<CardProductEntry, 'params'> & { type: TextType; style: StyleProp<ViewStyle> }

export function ProductParams({ params, type, style }: Props) {
  return (
    <View style={style}>
      {params.map(([label, value]) => (
        <View key={label} style={styles.row}>
          <Text type={type} color="dark-light-solid" numberOfLines={2} style={styles.fill}>
            {label}
          </Text>
          <Text type={type}>{value}</Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { borderRadius: 5, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  fill: { flex: 1 },
})
