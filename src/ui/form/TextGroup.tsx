import { Children, type ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { MessageId } from '@/i18n/messages'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import FormGroup from './FormGroup'

type Props = { labelId: MessageId; value: string | undefined; align?: 'right'; last?: boolean }

/** A text under its label, never cut off. Without one it shows "-". */
function TextGroup({ labelId, value, align, last }: Props) {
  const intl = useIntl()
  return (
    <FormGroup label={intl.formatMessage({ id: labelId })} alignLabel={align} last={last}>
      <Text type="callout" align={align} numberOfLines={0}>
        {value || '-'}
      </Text>
    </FormGroup>
  )
}

/** Groups side by side. */
function Row({ children }: { children: ReactNode }) {
  return (
    <View style={styles.row}>
      {Children.map(children, group => (
        <View style={styles.cell}>{group}</View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: spacings.sm },
  cell: { flexGrow: 1, flexShrink: 1 },
})

export default Object.assign(TextGroup, { Row })
