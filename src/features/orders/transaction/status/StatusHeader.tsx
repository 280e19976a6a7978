import { useEffect } from 'react'
import { useIntl } from 'react-intl'
import { useMayOpen } from '@/features/access/session/rights'
import { navigate, reset } from '@/navigation/actions'
import { useAnyParams, useNavigation } from '@/navigation/hooks'
import type { OrderEnd } from '@/reducers/confirmations'
import { useAppSelector } from '@/reducers/hooks'
import { getSelectedProfile } from '@/reducers/profiles/selectors'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import Header from '@/ui/screen/Header'
import type { Status } from '@/utils/constants'

type Props = {
  /** With "pending", a company is offered its pending operations at the right. */
  status?: Status
  titleLeft?: string
  actionLeft?: () => void
  testIDLeft?: string
  titleRight?: string
  actionRight?: () => void
  /** What the back button does once an order is finished: the left action, or else the right one, unless given. */
  wayOut?: () => void
}

export function DTransactionStatusHeader(props: Props) {
  const { status, titleLeft, actionLeft, testIDLeft = 'transactionLeft', titleRight, actionRight, wayOut } = props
  const intl = useIntl()
  const { dispatch, setParams } = useNavigation()
  // Before the login the selected profile is only who used the device last.
  const contract = useAppSelector(state => state.session.user && getSelectedProfile(state)?.contract)

  // As long as the rights are unknown, the way is open.
  const mayOpenPending = useMayOpen('PendingOperations') !== false

  const { isOrderFinished } = useAnyParams<OrderEnd>()
  const onWayOut = useSteadyCallback(() => (wayOut ?? actionLeft ?? actionRight)?.())

  useEffect(() => {
    if (isOrderFinished) setParams({ onWayOut } satisfies OrderEnd)
  }, [isOrderFinished, onWayOut, setParams])

  function showPending() {
    if (isOrderFinished) onWayOut()
    dispatch(reset('PendingOperations'))
    dispatch(navigate('PendingOperations'))
  }

  // A company's pending operation waits for signatures, which are given in that list.
  const right =
    contract === 'corporate' && status === 'pending' && mayOpenPending
      ? { title: intl.formatMessage({ id: 'transaction.pending.link' }), onPress: showPending }
      : titleRight && { title: titleRight, onPress: actionRight }

  return (
    <Header
      headerLeft={
        titleLeft ? (
          <Header.Action arrow position="left" testID={testIDLeft} title={titleLeft} onPress={actionLeft} />
        ) : null
      }
      headerRight={right ? <Header.Action arrow testID="transactionRight" {...right} /> : null}
    />
  )
}

export default DTransactionStatusHeader
