import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTheme } from '@/theme/Provider'
import Line from '@/ui/base/Line'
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
        <Line key={label} beside={<Text type={type}>{value}</Text>}>
          <Text type={type} color="dark-light-solid" numberOfLines={2}>
            {label}
          </Text>
        </Line>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { borderRadius: 5, overflow: 'hidden' },
  fill: { flex: 1 },
})
