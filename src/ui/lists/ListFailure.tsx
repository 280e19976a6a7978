import { useIntl } from 'react-intl'
import type { MessageId } from '@/i18n/messages'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Announcement from '@/ui/base/Announcement'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import type { Load } from '@/ui/screen/useLoad'

type Props = {
  load: Pick<Load, 'isRefused' | 'isBarred'> & { reload: () => void }
  messageId?: MessageId
}

/** Stands where rows would that could not be loaded. */
export default function ListFailure({ load, messageId = 'load.failure.title' }: Props) {
  const intl = useIntl()
  const willLast = load.isBarred && load.isRefused
  const message = intl.formatMessage({ id: willLast ? 'load.notPermitted' : messageId })
  return (
    <Announcement role="status" says={message} style={styles.notice}>
      <Text type="callout" align="center" numberOfLines={0}>
        {message}
      </Text>
      {!willLast && (
        <Button type="link" testID="retryList" onPress={load.reload}>
          {intl.formatMessage({ id: 'load.retry' })}
        </Button>
      )}
    </Announcement>
  )
}

const styles = StyleSheet.create({ notice: { alignItems: 'center', rowGap: spacings.xs, padding: spacings.md } })
