import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import type { ChecksPricing } from '@/api/records/checks'
import DebitAccountRow from '@/features/accounts/DebitAccountRow'
import Summary from '@/features/orders/transaction/summary/Summary'
import type { MessageId } from '@/i18n/messages'
import { Recap, RecapColumns, RecapRow } from '@/ui/form/Recap'
import { formatAmount, handleEmptyValue } from '@/utils/formatters'
import type { CheckAccount } from './params'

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
  const total = (id: MessageId, amount: number) => ({
    label: intl.formatMessage({ id }),
    value: formatAmount(amount, intl),
  })

  return (
    <Recap transparent>
      <RecapColumns>
        <RecapRow {...total('checks.summary.appliedPricing', expenses.sumAppliedPricing)} />
        <RecapRow {...total('checks.summary.totalTax', expenses.sumAppliedTaxes)} align="right" />
      </RecapColumns>
      <RecapColumns>
        <RecapRow {...total('checks.summary.totalComissions', expenses.sumAppliedComissions)} />
        <RecapRow {...total('checks.summary.totalOtherDebits', expenses.sumOtherDebits)} align="right" />
      </RecapColumns>
    </Recap>
  )
}
