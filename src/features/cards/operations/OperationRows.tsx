/*
 * Lays out pairs of label and value in rows of one or two columns, after taking out the entries
 * that the caller switched off with `false`.
 */
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import type { MessageId } from '@/i18n/messages'
import { spacings } from '@/theme/spacings'
import { RecapColumns } from '@/ui/form/Recap'
import TextGroup from '@/ui/form/TextGroup'

/** An empty value shows as "-". */
type Entry = { labelId: MessageId; value?: string | null }

/** One entry, or two of which the second stands at the right. `false` leaves an entry out. */
export type OperationRow = readonly (Entry | false)[]

export default function OperationRows({ rows }: { rows: readonly OperationRow[] }) {
  const intl = useIntl()
  // Entries are filtered before rows: `[false, entry]` becomes `[entry]`, which then stands at the
  // left, and `[false]` becomes empty and goes. Each row left has a first entry, whose `labelId`
  // is the row's key and so must differ between rows.
  const shown = rows.map(row => row.filter(entry => entry !== false)).filter(row => row.length > 0)

  return (
    <View style={styles.rows}>
      {shown.map(row => (
        <RecapColumns key={row[0]?.labelId}>
          {row.map(({ labelId, value }, place) => (
            <TextGroup
              key={labelId}
              label={intl.formatMessage({ id: labelId })}
              value={value}
              align={place === 0 ? 'left' : 'right'}
              last
            />
          ))}
        </RecapColumns>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ rows: { rowGap: spacings.sm } })
