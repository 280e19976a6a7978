import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import OperationsSummary from '../operations/OperationsSummary'
import { chargeInformation } from './chargeInformation'

export default function DCardsRechargeSummary() {
  const intl = useIntl()
  const recharge = useParams<'CardsRechargeSummary'>()

  return (
    <OperationsSummary
      titleId="cards.operations.recharge"
      steps={3}
      card={recharge.card}
      account={recharge.account}
      rows={[
        ...chargeInformation(recharge, intl),
        [{ labelId: 'cards.recharge.description', value: recharge.description }],
        [{ labelId: 'cards.recharge.observations', value: recharge.observations }],
      ]}
    />
  )
}
