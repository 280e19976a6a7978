import { useIntl } from 'react-intl'
import type { MessageId } from '@/i18n/messages'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Announcement from '@/ui/base/Announcement'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import type { Load } from '@/ui/screen/useLoad'
import EmptyList from './EmptyList'

type Props = { messageId: MessageId } & (
  | { onRetry: () => void }
  /** Where the customer has no right to the rows, the bank's refusal is told as that: a new try would fail, too. */
  | { load: Load; isBarred?: boolean }
)

/** Stands where rows would that could not be loaded. */
export default function ListFailure({ messageId, ...way }: Props) {
  const intl = useIntl()
  const message = intl.formatMessage({ id: messageId })
  if ('load' in way && way.isBarred && way.load.isRefused) return <EmptyList messageId="load.notPermitted" />
  return (
    <Announcement role="status" says={message} style={styles.notice}>
      <Text type="callout" align="center" numberOfLines={0}>
        {message}
      </Text>
      <Button type="link" testID="retryList" onPress={'load' in way ? way.load.reload : way.onRetry}>
        {intl.formatMessage({ id: 'load.retry' })}
      </Button>
    </Announcement>
  )
}

const styles = StyleSheet.create({ notice: { alignItems: 'center', rowGap: spacings.xs, padding: spacings.md } })
