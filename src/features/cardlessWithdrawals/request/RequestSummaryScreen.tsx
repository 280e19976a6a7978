import { useIntl } from 'react-intl'
import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import { useParams } from '@/navigation/hooks'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import { Recap, RecapColumns, RecapRow } from '@/ui/form/Recap'
import { formatAmount } from '@/utils/formatters'

/** For an order that names this route as its summary. The form's own is confirmed over the form. */
export default function DCardlessWithdrawalSummaryContainer() {
  const intl = useIntl()
  const { cardNumber, balance, amount, currency } = useParams<'CardlessWithdrawalSummary'>()
  return (
    <SummaryScreen
      title={intl.formatMessage({ id: 'cardless.request.title' })}
      steps={2}
      DetailsComponent={
        <Recap transparent>
          <RecapColumns>
            <RecapRow label={intl.formatMessage({ id: 'cardless.card' })} value={cardNumber} />
            <RecapRow
              label={intl.formatMessage({ id: 'app.balance' })}
              value={formatAmount(balance, intl)}
              align="right"
            />
          </RecapColumns>
          <RecapRow
            label={intl.formatMessage({ id: 'app.amount' })}
            value={formatAmount(amount, intl)}
            beside={<CurrencyBadge label={currency} />}
          />
        </Recap>
      }
    />
  )
}
