import { useIntl } from 'react-intl'
import type { MessageId } from '@/i18n/messages'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Announcement from '@/ui/base/Announcement'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import EmptyList from './EmptyList'

type Props = {
  messageId: MessageId
  /** The customer has no right to the rows: that is said in place of a new try, which would fail too. */
  isBarred?: boolean
  onRetry: () => void
}

/** Stands where rows would that could not be loaded. */
export default function ListFailure({ messageId, isBarred, onRetry }: Props) {
  const intl = useIntl()
  const message = intl.formatMessage({ id: messageId })
  if (isBarred) return <EmptyList messageId="load.notPermitted" />
  return (
    <Announcement role="status" says={message} style={styles.notice}>
      <Text type="callout" align="center" numberOfLines={0}>
        {message}
      </Text>
      <Button type="link" testID="retryList" onPress={onRetry}>
        {intl.formatMessage({ id: 'load.retry' })}
      </Button>
    </Announcement>
  )
}

const styles = StyleSheet.create({ notice: { alignItems: 'center', rowGap: spacings.xs, padding: spacings.md } })
