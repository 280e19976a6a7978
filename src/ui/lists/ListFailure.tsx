import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { MessageId } from '@/i18n/messages'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'

/** Stands where rows would that could not be loaded. */
export default function ListFailure({ messageId, onRetry }: { messageId: MessageId; onRetry: () => void }) {
  const intl = useIntl()
  return (
    <View role="status" style={styles.notice}>
      <Text type="callout" align="center" numberOfLines={0}>
        {intl.formatMessage({ id: messageId })}
      </Text>
      <Button type="link" testID="retryList" onPress={onRetry}>
        {intl.formatMessage({ id: 'load.retry' })}
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({ notice: { alignItems: 'center', rowGap: spacings.xs, padding: spacings.md } })
