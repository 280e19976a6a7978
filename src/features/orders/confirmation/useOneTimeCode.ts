import { useEffect, useEffectEvent, useState } from 'react'
import type { ApiError, Failure } from '@/api/apiError'
import type { OtpRule } from '@/api/records/configuration'
import { useAppDispatch } from '@/reducers/hooks'
import type { OpenAccountConfirmationType as Destination } from '@/utils/businessConstants'
import { requestOTPCode } from './actions'

type Request = { duration: number; secondsLeft: number; refusal?: ApiError }

type Options = {
  rule?: OtpRule
  /** The selector is open. */
  isOpen: boolean
  /** It has come to the code. */
  isAsked: boolean
}

export type OneTimeCode = ReturnType<typeof useOneTimeCode>

/** The life of a transaction's code. Each opening asks for one by itself, unless the last one still holds. */
export function useOneTimeCode(transactionId: string, { rule, isOpen, isAsked }: Options) {
  const dispatch = useAppDispatch()
  // Named only once the customer has chosen it: not every bank offers the choice.
  const [destination, setDestination] = useState<Destination>()
  const [last, setLast] = useState<Request>()
  if (!isOpen && last?.secondsLeft === 0) setLast(undefined)

  function request() {
    if (!rule) return
    const duration = (destination === 'EMAIL' && rule.emailExpiration) || rule.expiration
    setLast({ duration, secondsLeft: duration })
    dispatch(requestOTPCode(transactionId, destination)).catch(({ error }: Failure) =>
      setLast({ duration, secondsLeft: 0, refusal: error }),
    )
  }

  const isDue = isAsked && rule !== undefined && !last
  const requestFirst = useEffectEvent(request)
  useEffect(() => {
    if (isDue) requestFirst()
  }, [isDue])

  return {
    duration: 0,
    secondsLeft: 0,
    ...last,
    isOver: last?.secondsLeft === 0,
    countDown: (secondsLeft: number) => setLast(held => (held?.secondsLeft ? { ...held, secondsLeft } : held)),
    destination,
    setDestination,
    request,
  }
}
