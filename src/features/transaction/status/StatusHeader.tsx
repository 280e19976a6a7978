import { useEffect } from 'react'
import { useIntl } from 'react-intl'
import { useAnyParams, useNavigation } from '@/navigation/hooks'
import type { OrderEnd } from '@/reducers/confirmationsTypes'
import { useAppSelector } from '@/reducers/hooks'
import { getSelectedProfile } from '@/reducers/profiles/selectors'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import Header from '@/ui/screen/Header'
import type { Status } from '@/utils/constants'

type Props = {
  status: Status
  titleLeft?: string
  actionLeft?: () => void
  titleRight?: string
  actionRight?: () => void
}

/** Its left action, or else its right one, is the way out, which the back button takes too once an order is finished. */
export default function StatusHeader({ status, titleLeft, actionLeft, titleRight, actionRight }: Props) {
  const intl = useIntl()
  const { navigate, setParams } = useNavigation()
  const contract = useAppSelector(state => getSelectedProfile(state)?.contract)

  const { isOrderFinished } = useAnyParams<OrderEnd>()
  const onWayOut = useSteadyCallback(() => (actionLeft ?? actionRight)?.())

  useEffect(() => {
    if (isOrderFinished) setParams({ onWayOut } satisfies OrderEnd)
  }, [isOrderFinished, onWayOut, setParams])

  function showPending() {
    if (isOrderFinished) onWayOut()
    navigate('PendingOperations')
  }

  // A company's pending operation waits for signatures, which are given in that list.
  const right =
    contract === 'corporate' && status === 'pending'
      ? { title: intl.formatMessage({ id: 'transaction.pending.link' }), onPress: showPending }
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
