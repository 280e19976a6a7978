import { useIntl } from 'react-intl'
import type { MessageId } from '@/i18n/messages'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Announcement from '@/ui/base/Announcement'
import Text from '@/ui/base/Text'

export function DEmptyList({ messageId }: { messageId: MessageId }) {
  const intl = useIntl()
  const message = intl.formatMessage({ id: messageId })
  return (
    <Announcement role="status" says={message} style={styles.notice}>
      <Text type="callout" align="center" numberOfLines={2}>
        {message}
      </Text>
    </Announcement>
  )
}
DEmptyList.displayName = 'EmptyList'

const styles = StyleSheet.create({ notice: { flexGrow: 1, marginTop: spacings.md, paddingHorizontal: spacings.md } })

export default DEmptyList
