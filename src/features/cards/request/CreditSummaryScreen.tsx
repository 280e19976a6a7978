import { useIntl } from 'react-intl'
import DebitAccountRow from '@/features/accounts/DebitAccountRow'
import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import { useParams } from '@/navigation/hooks'
import { Recap, RecapColumns, RecapRow } from '@/ui/form/Recap'
import CardNameRow from './CardNameRow'
import { formatLimit } from './catalogue'

export default function DCardsCreditSummary() {
  const intl = useIntl()
  const { cardName, account, maxLimit, limit, holderName, branch, paymentOption, entity } =
    useParams<'RequestCardcreditSummary'>()
  return (
    <SummaryScreen
      title={intl.formatMessage({ id: 'cards.requestCard' })}
      steps={3}
      DetailsComponent={
        <Recap transparent>
          <CardNameRow cardName={cardName} />
          <DebitAccountRow account={account} />
          <RecapColumns>
            <RecapRow
              label={intl.formatMessage({ id: 'cards.requestCard.creditLimit' })}
              value={maxLimit ? formatLimit(maxLimit, intl) : '-'}
            />
            <RecapRow
              label={intl.formatMessage({ id: 'cards.requestCard.credit' })}
              value={intl.formatNumber(limit, {
                useGrouping: false,
                minimumFractionDigits: Number.isInteger(limit) ? 0 : 2,
              })}
              align="right"
            />
          </RecapColumns>
          <RecapRow label={intl.formatMessage({ id: 'cards.requestCard.name' })} value={holderName} />
          <RecapRow label={intl.formatMessage({ id: 'cards.requestCard.delivery' })} value={branch} />
          <RecapRow label={intl.formatMessage({ id: 'cards.requestCard.payment' })} value={`${paymentOption}%`} />
          <RecapRow label={intl.formatMessage({ id: 'cards.requestCard.entity' })} value={entity} />
        </Recap>
      }
    />
  )
}
