import { useIntl } from 'react-intl'
import type { MessageId } from '@/i18n/messages'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'

/** The line under a step's fields that says what they are for. */
export default function Hint({ id }: { id: MessageId }) {
  const intl = useIntl()
  return (
    <Text type="caption" color="dark-light-solid" align="center" numberOfLines={0} style={styles.hint}>
      {intl.formatMessage({ id })}
    </Text>
  )
}

const styles = StyleSheet.create({ hint: { marginHorizontal: spacings.md, marginVertical: spacings.sm } })
