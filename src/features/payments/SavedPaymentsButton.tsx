import { useIntl } from 'react-intl'
import type { StyleProp, ViewStyle } from 'react-native'
import { getPermittedLists } from '@/features/frequentOperations/selectors'
import { useNavigation } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import IconButton from '@/ui/buttons/IconButton'
import type { SavedPaymentsParams } from './params'
import { paymentKinds } from './paymentKinds'

type Props = SavedPaymentsParams & { style?: StyleProp<ViewStyle> }

/** Where the customer may see none of the lists there is no button. */
export default function SavedPaymentsButton({ paymentType, style }: Props) {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const hasLists = useAppSelector(state => getPermittedLists(state, paymentType).length > 0)
  if (!hasLists) return null

  return (
    <IconButton
      testID="frequent"
      aria-label={intl.formatMessage({ id: 'payments.frequent' })}
      name="bookmark"
      color="primary"
      noBackground
      style={style}
      onPress={() => navigate(`${paymentKinds[paymentType].route}Frequent`, { paymentType })}
    />
  )
}
