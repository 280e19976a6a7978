import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { MessageId } from '@/i18n/messages'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'

export function DEmptyList({ messageId }: { messageId: MessageId }) {
  const intl = useIntl()
  return (
    <View style={styles.notice}>
      <Text type="callout" align="center" numberOfLines={2}>
        {intl.formatMessage({ id: messageId })}
      </Text>
    </View>
  )
}
DEmptyList.displayName = 'EmptyList'

const styles = StyleSheet.create({ notice: { flexGrow: 1, marginTop: spacings.md, paddingHorizontal: spacings.md } })

export default DEmptyList
