import { useIntl } from 'react-intl'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import { reset } from '@/navigation/actions'
import { useNavigation, useParams } from '@/navigation/hooks'

export default function DSavingsStatusContainer() {
  const intl = useIntl()
  const { dispatch } = useNavigation()
  const { savingsType, isTransactional, status } = useParams<'SavingsStatus' | 'SavingsEditStatus'>()

  return (
    <StatusScreen
      // The texts of the outcomes name a creation, and only a confirmed creation is titled by them.
      message={intl.formatMessage({ id: `savings.status.${isTransactional ? status : savingsType}` })}
      wayOut={{
        title: intl.formatMessage({ id: 'savings.title' }),
        onPress: () => dispatch(reset('Savings', [{ routeName: 'SavingsContainer' }])),
      }}
    />
  )
}
