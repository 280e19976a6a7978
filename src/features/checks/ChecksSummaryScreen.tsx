import { useIntl } from 'react-intl'
import type { ChecksPricing } from '@/api/records/checks'
import Summary from '@/features/orders/transaction/summary/Summary'
import { useConfirm } from '@/features/orders/transaction/summary/useConfirm'
import type { MessageId } from '@/i18n/messages'
import { useParams } from '@/navigation/hooks'
import { StyleSheet } from '@/theme/scaling'
import Banner from '@/ui/base/Banner'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Text from '@/ui/base/Text'
import FormGroup from '@/ui/form/FormGroup'
import TextGroup from '@/ui/form/TextGroup'
import { formatAmount } from '@/utils/formatters'
import { isLot, renderLotRange } from './checkNumbers'
import { DChecksCancelHeader, DChecksRequestHeader } from './OrderHeader'

type SummaryRoute = 'ChecksSummary' | 'ChecksSummaryCancel'

/** Of a request and of a cancellation. */
export default function DChecksSummaryContainer() {
  const intl = useIntl()
  const order = useParams<SummaryRoute>()
  const { expenses } = order

  return (
    <>
      {'checkNumber' in order ? <DChecksCancelHeader checkNumber={order.checkNumber} /> : <DChecksRequestHeader />}
      <Summary
        DetailsComponent={<DChecksSummaryDetails />}
        ExpensesComponent={expenses && <DChecksSummaryExpenses expenses={expenses} />}
        optionalData={expenses?.otherExpenses?.map(({ description, value }) => ({
          label: description,
          value: formatAmount(value, intl),
        }))}
        onSubmit={useConfirm()}
      />
    </>
  )
}

function DChecksSummaryDetails() {
  const order = useParams<SummaryRoute>()
  const { account, checkType } = order

  return (
    <Banner style={styles.banner}>
      <FormGroup label={account.number} labelSideContent={<CurrencyBadge label={account.currency} />}>
        <Text type="callout" numberOfLines={0}>
          {account.name}
        </Text>
      </FormGroup>
      {'checkNumber' in order ? (
        <>
          <TextGroup labelId="checks.request.type" value={checkType} />
          <TextGroup
            labelId={isLot(order.checkNumber) ? 'checks.cancel.number.lot' : 'checks.cancel.number'}
            value={renderLotRange(order.checkNumber)}
          />
          <TextGroup labelId="checks.cancel.summary.motive" value={order.motive} last />
        </>
      ) : (
        <>
          <TextGroup.Row>
            <TextGroup labelId="checks.request.type" value={checkType} />
            <TextGroup labelId="checks.request.lots" value={String(order.numberOfLots)} align="right" />
          </TextGroup.Row>
          <TextGroup labelId="checks.request.delivery" value={order.branch.name} last />
        </>
      )}
    </Banner>
  )
}

function DChecksSummaryExpenses({ expenses }: { expenses: ChecksPricing }) {
  const intl = useIntl()
  const total = (labelId: MessageId, amount: number) => ({ labelId, value: formatAmount(amount, intl) })

  return (
    <Banner style={styles.banner}>
      <TextGroup.Row>
        <TextGroup {...total('checks.summary.appliedPricing', expenses.sumAppliedPricing)} />
        <TextGroup {...total('checks.summary.totalTax', expenses.sumAppliedTaxes)} align="right" />
      </TextGroup.Row>
      <TextGroup.Row>
        <TextGroup {...total('checks.summary.totalComissions', expenses.sumAppliedComissions)} last />
        <TextGroup {...total('checks.summary.totalOtherDebits', expenses.sumOtherDebits)} align="right" last />
      </TextGroup.Row>
    </Banner>
  )
}

const styles = StyleSheet.create({ banner: { backgroundColor: 'transparent' } })
