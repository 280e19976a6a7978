/*
 * Draws one instalment as a card: the date, when there is one, above a line that sets the name of
 * its type beside the amount. It keeps no state and reads only the movement it is given.
 */
import { useIntl } from 'react-intl'
import type { CreditInstalment } from '@/api/records/accounts'
import { labelOf } from '@/i18n/labelOf'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import Line from '@/ui/base/Line'
import Text from '@/ui/base/Text'
import FormattedDate from '@/ui/dates/FormattedDate'
import { formatListedAmount } from '@/utils/formatters'

/** A payment that is to come. */
export function DCreditMovement({ movement: { type, date, value } }: { movement: CreditInstalment }) {
  // A type without a text of its own is shown as it came: type 'fee' with value 2 and no date
  // reads "fee" and 2.00.
  const intl = useIntl()
  return (
    <Card testID="creditMovement" style={styles.card}>
      {date ? <FormattedDate date={date} relative align="right" color="dark-light-solid" /> : null}
      <Line beside={<Text type="headline">{formatListedAmount(value, intl)}</Text>}>
        <Text type="callout">{labelOf(intl, 'accounts.credit', type) ?? type}</Text>
      </Line>
    </Card>
  )
}
DCreditMovement.displayName = 'Credit.Movement'

const styles = StyleSheet.create({ card: { rowGap: spacings.xxs, padding: spacings.sm } })

export default DCreditMovement
