import { useIntl } from 'react-intl'
import { useNavigation } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import { getSelectedProfile } from '@/reducers/profiles/selectors'
import Header from '@/ui/screen/Header'
import type { Status } from '@/utils/constants'

type Props = {
  status: Status
  titleLeft?: string
  actionLeft?: () => void
  titleRight?: string
  actionRight?: () => void
}

export default function StatusHeader({ status, titleLeft, actionLeft, titleRight, actionRight }: Props) {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const contract = useAppSelector(state => getSelectedProfile(state)?.contract)

  // A company's pending operation waits for signatures, which are given in that list.
  const right =
    contract === 'corporate' && status === 'pending'
      ? { title: intl.formatMessage({ id: 'transaction.pending.link' }), onPress: () => navigate('PendingOperations') }
      : titleRight && { title: titleRight, onPress: actionRight }

  return (
    <Header
      headerLeft={
        titleLeft ? (
          <Header.Action arrow position="left" testID="transactionLeft" title={titleLeft} onPress={actionLeft} />
        ) : null
      }
      headerRight={right ? <Header.Action arrow testID="transactionRight" {...right} /> : null}
    />
  )
}
