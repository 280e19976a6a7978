import { createContext, use } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet } from 'react-native'
import type { MessageId } from '@/i18n/messages'
import { useTheme } from '@/theme/Provider'
import Text from '@/ui/base/Text'
import ListGroup from '@/ui/lists/ListGroup'

/** Whether the page still waits for its details. Once that has ended without them, nothing may look as if it came. */
export const AwaitsDetails = createContext(false)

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
  const isWaiting = use(AwaitsDetails)
  const faint = theme.color('common', 'white', 'secondary')

  return (
    <ListGroup
      row
      items={rows}
      noDivider={noDivider}
      dividerColor={contrast ? theme.color('dark', 'light') : faint}
      renderItem={({ labelId, value = details ? '' : '-' }) => (
        <ListGroup.Item row label={intl.formatMessage({ id: labelId })} color={contrast ? 'dark-light' : 'white'}>
          <Text
            color={contrast ? 'dark' : 'white'}
            align="right"
            numberOfLines={0}
            placeholder={isWaiting ? { onReady: details, width: '50%', color: faint } : undefined}
            style={styles.value}
          >
            {value}
          </Text>
        </ListGroup.Item>
      )}
    />
  )
}

// Else a browser doesn't break a long number.
const styles = StyleSheet.create({ value: { maxWidth: '100%' } })
