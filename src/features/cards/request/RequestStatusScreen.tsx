import { useIntl } from 'react-intl'
import { Permissions } from '@/api/Permissions'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import { reset } from '@/navigation/actions'
import { useNavigation, useParams } from '@/navigation/hooks'
import CardsStatusMessage from '../operations/CardsStatusMessage'

export default function DCardsRequestStatus() {
  const intl = useIntl()
  const { dispatch } = useNavigation()
  const { status, type, holderName, cardAccount, temporaryCardNumber } = useParams<'RequestCardStatus'>()
  const title = intl.formatMessage({ id: 'cards.requestCard' })
  const details = [
    { label: intl.formatMessage({ id: 'cards.requestCard.status.cardAccount' }), value: cardAccount },
    { label: intl.formatMessage({ id: 'cards.requestCard.status.temporaryCardNumber' }), value: temporaryCardNumber },
  ]

  return (
    <StatusScreen
      message={title}
      messageComponent={<CardsStatusMessage status={status} operation={title} />}
      details={status === 'success' ? details : []}
      wayOut={{ title, onPress: () => dispatch(reset('RequestCard', [{ routeName: 'RequestCardProducts' }])) }}
      onward={{ title: intl.formatMessage({ id: 'cards.title' }), to: { routeName: 'Cards' } }}
      receipt={{
        fileName: holderName,
        permissions: [type === 'credit' ? Permissions.ReportRequestCreditCard : Permissions.GetRequestDebitCardReport],
      }}
    />
  )
}
DCardsRequestStatus.displayName = 'CardsRequest.Status'
