import { useIntl } from 'react-intl'
import DebitAccountRow from '@/features/accounts/DebitAccountRow'
import { getAccountsOfType } from '@/features/accounts/selectors'
import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import type { MessageId } from '@/i18n/messages'
import { useParams } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import { Recap, RecapColumns, RecapRow } from '@/ui/form/Recap'
import { accountAmong, formatAmount, formatDay, rateText } from '@/utils/formatters'
import { STEPS } from './steps'

export default function DRequestSavingsSummary() {
  const intl = useIntl()
  const { currentAccount, interestCurrentAccount, amount, component, days, interestRate, initialDate, transferDate } =
    useParams<'RequestSavingSummary'>()
  const accounts = useAppSelector(state => getAccountsOfType(state, 'current'))
  const text = (id: MessageId) => intl.formatMessage({ id })
  const dayText = (date: string | null | undefined) => formatDay(date, intl) ?? '-'

  return (
    <SummaryScreen
      title={component}
      steps={STEPS}
      DetailsComponent={
        <Recap transparent>
          <DebitAccountRow account={currentAccount} />
          <RecapRow
            label={text('requestSavings.form.interestAccount')}
            value={accountAmong(accounts, interestCurrentAccount)}
            beside={<CurrencyBadge label={interestCurrentAccount.currency} />}
          />
          <RecapRow label={text('requestSavings.form.amount')} value={formatAmount(amount, intl)} />
          <RecapRow label={text('requestSavings.summary.product')} value={component} />
          <RecapColumns>
            <RecapRow label={text('requestSavings.form.days')} value={String(days)} />
            <RecapRow
              label={text('requestSavings.summary.interestRate')}
              value={rateText(interestRate)}
              align="right"
            />
          </RecapColumns>
          <RecapColumns>
            <RecapRow label={text('requestSavings.form.date')} value={dayText(initialDate)} />
            <RecapRow label={text('requestSavings.summary.maturity')} value={dayText(transferDate)} align="right" />
          </RecapColumns>
        </Recap>
      }
    />
  )
}
