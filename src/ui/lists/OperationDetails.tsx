import { useIntl } from 'react-intl'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Text from '@/ui/base/Text'
import Title from '@/ui/base/Title'
import FormGroup from '@/ui/form/FormGroup'
import { RecapColumns } from '@/ui/form/Recap'
import TextGroup from '@/ui/form/TextGroup'
import { formatAmount } from '@/utils/formatters'

type Props = {
  description?: string
  /** Those without a value are left out. */
  details: { label: string; value?: string | false }[]
  amount?: number | string
  currency?: string
}

/** All about a saved or a scheduled operation: its name, its labelled values, and its amount. */
export default function OperationDetails({ description, details, amount, currency }: Props) {
  const intl = useIntl()
  return (
    <>
      {description ? (
        <Title type="callout" numberOfLines={0} style={styles.description}>
          {description}
        </Title>
      ) : null}
      {details.map(({ label, value }) => (value ? <TextGroup key={label} label={label} value={value} /> : null))}
      <RecapColumns>
        <FormGroup label={intl.formatMessage({ id: 'cards.details.movements.amount' })}>
          <Text type="headline" color={Number(amount) > 0 ? 'success' : 'dark'}>
            {formatAmount(amount, intl)}
          </Text>
        </FormGroup>
        <FormGroup label={intl.formatMessage({ id: 'cards.details.currency' })} alignLabel="right">
          <CurrencyBadge label={currency ?? '-'} textProps={{ type: 'caption' }} style={styles.currency} />
        </FormGroup>
      </RecapColumns>
    </>
  )
}

const styles = StyleSheet.create({
  description: { marginBottom: spacings.md },
  currency: { alignSelf: 'flex-end' },
})
