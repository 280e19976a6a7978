import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import { useParams } from '@/navigation/hooks'
import { spacings } from '@/theme/spacings'
import Banner from '@/ui/base/Banner'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Text from '@/ui/base/Text'
import FormGroup from '@/ui/form/FormGroup'
import { formatAmount } from '@/utils/formatters'
import type { TermOrder } from './TermAccountsOperations'

export default function DTermAccountsOperationsSummaryContainer() {
  const intl = useIntl()
  const order = useParams<'TermAccountsOperationSummaryContainer'>()
  return (
    <SummaryScreen
      title={intl.formatMessage({ id: `accounts.term.operations.${order.operationType}` })}
      steps={2}
      DetailsComponent={<DTermAccountsOperationsFormHeader {...order} />}
    />
  )
}

function DTermAccountsOperationsFormHeader({ account, destinationAccount, date, amount }: TermOrder) {
  const intl = useIntl()
  return (
    <Banner transparent>
      <FormGroup label={account.number} labelSideContent={<CurrencyBadge label={account.currency} />}>
        <Text type="callout" numberOfLines={0}>
          {account.name}
        </Text>
      </FormGroup>
      <View style={styles.row}>
        <FormGroup label={intl.formatMessage({ id: 'app.to' })} style={styles.destination}>
          <Text type="callout" numberOfLines={0}>
            {destinationAccount}
          </Text>
        </FormGroup>
        <FormGroup label={intl.formatMessage({ id: 'app.date' })} alignLabel="right">
          <Text type="callout">{date}</Text>
        </FormGroup>
      </View>
      <FormGroup label={intl.formatMessage({ id: 'transfers.amount' })} last>
        <Text type="title" numberOfLines={0}>
          {formatAmount(amount, intl)}
        </Text>
      </FormGroup>
    </Banner>
  )
}
DTermAccountsOperationsFormHeader.displayName = 'TermAccounts.Form.Header'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: spacings.sm },
  destination: { flex: 1 },
})
