import { View } from 'react-native'
import Text from '@/ui/base/Text'

/** How an order ended, in a screen's own words: for its `messageComponent`. */
export default function StatusMessage({ children }: { children: string }) {
  return (
    <View role="status">
      <Text type="callout" align="center" numberOfLines={0}>
        {children}
      </Text>
    </View>
  )
}
