import { useIntl } from 'react-intl'
import { useNavigation } from '@/navigation/hooks'
import IconButton from '@/ui/buttons/IconButton'
import type { SavedPaymentsParams } from './params'
import { paymentKinds } from './paymentKinds'

export default function SavedPaymentsButton({ paymentType }: SavedPaymentsParams) {
  const intl = useIntl()
  const { navigate } = useNavigation()
  return (
    <IconButton
      testID="frequent"
      aria-label={intl.formatMessage({ id: 'payments.frequent' })}
      name="bookmark"
      color="primary"
      noBackground
      onPress={() => navigate(`${paymentKinds[paymentType].route}Frequent`, { paymentType })}
    />
  )
}
