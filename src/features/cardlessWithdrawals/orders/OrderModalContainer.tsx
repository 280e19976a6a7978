import { useEffect, useRef } from 'react'
import { type IntlShape, useIntl } from 'react-intl'
import type { RecoveredWithdrawal, WithdrawalOrder } from '@/api/records/cardless'
import type { RequestAction } from '@/api/requestAction'
import { raiseGlobalError } from '@/reducers/errors'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useAttempt } from '@/ui/screen/useAttempt'
import { cancelWithdrawal, recoverCode } from '../actions'
import { pendingText } from '../pendingText'
import { getRecovery } from '../selectors'
import { clearRecovery } from '../types'
import OrderModal from './OrderModal'

type Props = { cardNumber: string; item: WithdrawalOrder; isOpen: boolean; onClose: () => void }

function whyNoCode({ pending }: RecoveredWithdrawal, intl: IntlShape) {
  const message = intl.formatMessage({ id: 'cardless.code.unavailable' })
  return { message, coreMessages: pending ? [pendingText(pending.type, intl)] : [] }
}

/** One order, and what can be done with it. It opens again by itself when the code that was asked for has come. */
export default function DCardlessWithdrawalModalContainer({ cardNumber, item, isOpen, onClose }: Props) {
  const { requestId } = item
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const recovery = useAppSelector(state => getRecovery(state, requestId))
  // The confirmation needs the screen to itself, so a request waits until the modal has gone.
  const afterHiding = useRef<RequestAction>(undefined)

  useEffect(() => () => void dispatch(clearRecovery()), [dispatch])

  useEffect(() => {
    if (!recovery || recovery.oneTimeCode) return
    dispatch(clearRecovery())
    dispatch(raiseGlobalError(whyNoCode(recovery, intl)))
  }, [recovery, dispatch, intl])

  function close(request?: RequestAction) {
    afterHiding.current = request
    onClose()
    dispatch(clearRecovery())
  }

  function onModalHide() {
    if (afterHiding.current) attempt(dispatch(afterHiding.current))
    afterHiding.current = undefined
  }

  function cancel() {
    const order = { cardNumber, requestId }
    close(cancelWithdrawal(order, { status: { routeName: 'CardlessWithdrawalCancelationStatus', params: { order } } }))
  }

  return (
    <OrderModal
      item={item}
      recovery={recovery}
      modalVisible={isOpen || Boolean(recovery?.oneTimeCode)}
      onModalClose={() => close()}
      onModalHide={onModalHide}
      onCodeRequest={() => close(recoverCode(cardNumber, requestId))}
      onCancel={cancel}
    />
  )
}
