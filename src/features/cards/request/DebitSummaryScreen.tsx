import { useIntl } from 'react-intl'
import DebitAccountRow from '@/features/accounts/DebitAccountRow'
import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import { useParams } from '@/navigation/hooks'
import { Recap, RecapRow } from '@/ui/form/Recap'
import CardNameRow from './CardNameRow'

export default function DCardsDebitSummary() {
  const intl = useIntl()
  const { cardName, account, holderName, branch } = useParams<'RequestCarddebitSummary'>()
  return (
    <SummaryScreen
      title={intl.formatMessage({ id: 'cards.requestCard' })}
      steps={2}
      DetailsComponent={
        <Recap transparent>
          <CardNameRow cardName={cardName} />
          <DebitAccountRow account={account} />
          <RecapRow label={intl.formatMessage({ id: 'cards.requestCard.name' })} value={holderName} />
          <RecapRow label={intl.formatMessage({ id: 'cards.requestCard.delivery' })} value={branch} />
        </Recap>
      }
    />
  )
}
