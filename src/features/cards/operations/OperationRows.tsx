import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { MessageId } from '@/i18n/messages'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import FormGroup from '@/ui/form/FormGroup'

/** An empty value shows as "-". */
type Entry = { labelId: MessageId; value?: string | null }

/** One entry, or two of which the second stands at the right. `false` leaves an entry out. */
export type OperationRow = readonly (Entry | false)[]

export default function OperationRows({ rows }: { rows: readonly OperationRow[] }) {
  const intl = useIntl()
  const shown = rows.map(row => row.filter(entry => entry !== false)).filter(row => row.length > 0)

  return (
    <View style={styles.rows}>
      {shown.map(row => (
        <View key={row[0]?.labelId} style={styles.row}>
          {row.map(({ labelId, value }, place) => {
            const align = place === 0 ? 'left' : 'right'
            const label = intl.formatMessage({ id: labelId })
            return (
              <FormGroup key={labelId} label={label} alignLabel={align} last style={styles.entry}>
                <Text type="callout" align={align} numberOfLines={0}>
                  {value || '-'}
                </Text>
              </FormGroup>
            )
          })}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  rows: { rowGap: spacings.sm },
  row: { flexDirection: 'row', alignItems: 'flex-end', columnGap: spacings.sm },
  entry: { flex: 1 },
})
