import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import type { ChecksPricing } from '@/api/records/checks'
import DebitAccountRow from '@/features/accounts/DebitAccountRow'
import Summary from '@/features/orders/transaction/summary/Summary'
import type { MessageId } from '@/i18n/messages'
import { Recap } from '@/ui/form/Recap'
import TextGroup from '@/ui/form/TextGroup'
import { formatAmount, handleEmptyValue } from '@/utils/formatters'
import type { CheckAccount } from './Checks'

type Props = {
  account: CheckAccount
  expenses?: ChecksPricing | null
  /** The order's own rows, between its account and its charges. */
  children: ReactNode
}

/** Of a request and of a cancellation. */
export default function DChecksSummary({ account, expenses, children }: Props) {
  const intl = useIntl()

  return (
    <Summary
      DetailsComponent={
        <Recap transparent>
          <DebitAccountRow account={account} />
          {children}
        </Recap>
      }
      ExpensesComponent={expenses && <DChecksSummaryExpenses expenses={expenses} />}
      optionalData={expenses?.otherExpenses?.filter(Boolean).map(({ description, value }) => ({
        label: handleEmptyValue(description),
        value: formatAmount(value, intl),
      }))}
    />
  )
}

function DChecksSummaryExpenses({ expenses }: { expenses: ChecksPricing }) {
  const intl = useIntl()
  const total = (labelId: MessageId, amount: number) => ({ labelId, value: formatAmount(amount, intl), last: true })

  return (
    <Recap transparent>
      <TextGroup.Row>
        <TextGroup {...total('checks.summary.appliedPricing', expenses.sumAppliedPricing)} />
        <TextGroup {...total('checks.summary.totalTax', expenses.sumAppliedTaxes)} align="right" />
      </TextGroup.Row>
      <TextGroup.Row>
        <TextGroup {...total('checks.summary.totalComissions', expenses.sumAppliedComissions)} />
        <TextGroup {...total('checks.summary.totalOtherDebits', expenses.sumOtherDebits)} align="right" />
      </TextGroup.Row>
    </Recap>
  )
}
