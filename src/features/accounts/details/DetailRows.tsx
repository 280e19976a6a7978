import { useIntl } from 'react-intl'
import { StyleSheet } from 'react-native'
import type { MessageId } from '@/i18n/messages'
import { useTheme } from '@/theme/Provider'
import Text from '@/ui/base/Text'
import ListGroup from '@/ui/lists/ListGroup'

export type DetailRow = { labelId: MessageId; value?: string }

type Props = {
  rows: readonly DetailRow[]
  /** The values are placeholders until these have come. */
  details: unknown
  noDivider?: boolean
  contrast?: boolean
}

export default function DetailRows({ rows, details, noDivider, contrast }: Props) {
  const intl = useIntl()
  const theme = useTheme()
  const faint = theme.color('common', 'white', 'secondary')

  return (
    <ListGroup
      row
      items={rows}
      noDivider={noDivider}
      dividerColor={contrast ? theme.color('dark', 'light') : faint}
      renderItem={({ labelId, value = '' }) => (
        <ListGroup.Item row label={intl.formatMessage({ id: labelId })} color={contrast ? 'dark-light' : 'white'}>
          <Text
            color={contrast ? 'dark' : 'white'}
            align="right"
            numberOfLines={0}
            placeholder={{ onReady: details, width: '50%', color: faint }}
            style={styles.value}
          >
            {value}
          </Text>
        </ListGroup.Item>
      )}
    />
  )
}

const styles = StyleSheet.create({ value: { flex: 1 } })
