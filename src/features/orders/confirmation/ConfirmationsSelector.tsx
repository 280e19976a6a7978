import { useEffect, useEffectEvent, useState } from 'react'
import { useIntl } from 'react-intl'
import type { ConfirmationRequest, ConfirmationType, ConfirmationValues } from '@/api/records/confirmation'
import { getSensitiveInfo } from '@/features/access/session/actions'
import { textsOf } from '@/i18n/errorMessages'
import {
  mayAnswerAgain,
  type ParkedConfirmation,
  resetConfirmations,
  resetConfirmationsErrors,
  SUBMIT_CONFIRMATION,
  setConfirmationPending,
} from '@/reducers/confirmations'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import Timer from '@/ui/progress/Timer'
import { confirmTransaction } from './actions'
import ConfirmationKeyInput from './ConfirmationKeyInput'
import ConfirmationsError from './ConfirmationsError'
import ConfirmationsModal from './ConfirmationsModal'
import ConfirmationsOTP from './ConfirmationsOTP'
import CoordinatesCard from './CoordinatesCard'
import GivenUp from './GivenUp'
import { useOneTimeCode } from './useOneTimeCode'

const hasInput = (type: ConfirmationType) => type === 'confirmationKey' || type === 'coordinatesCard' || type === 'otp'

/** What is asked may be missing, or new to this version. It must not pass for a mere validation, which sends itself. */
function canBeAnswered({ confirmationTypes, confirmationKey, coordinatesCard }: ConfirmationRequest) {
  const hasPositions = (asked?: { positions: unknown[] }) => Boolean(asked?.positions?.length)
  const hasCells = hasPositions(coordinatesCard) && coordinatesCard?.positions.every(hasPositions)
  return confirmationTypes?.every(type => {
    if (type === 'confirmationKey') return hasPositions(confirmationKey)
    if (type === 'coordinatesCard') return hasCells && coordinatesCard?.template?.cellSize
    return type === 'otp' || type === 'validationOnly'
  })
}

type Props = { confirmation: ParkedConfirmation }

export default function ConfirmationsSelector({ confirmation }: Props) {
  return canBeAnswered(confirmation) ? <DConfirmationsSelector confirmation={confirmation} /> : <GivenUp />
}

/** Asks for one answer after another, and sends them together. */
export function DConfirmationsSelector({ confirmation }: Props) {
  const { transactionId, confirmationTypes, pending, error, confirmationKey, coordinatesCard } = confirmation
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const rules = useAppSelector(state => state.bank.inputInfo)
  const isAsking = !pending && !error
  const isOver = error !== undefined && !mayAnswerAgain(error)

  // Closing or a refusal forgets what was typed, and so leads back to the first step.
  const [answers, setAnswers] = useState<ConfirmationValues>()
  if (answers && !isAsking) setAnswers(undefined)

  const [type, nextType] = confirmationTypes.filter(hasInput).filter(asked => !answers?.[asked])
  const code = useOneTimeCode(transactionId, { rule: rules.otp, isOpen: !pending, isAsked: isAsking && type === 'otp' })

  // Asks the store, not the last drawing: a second touch may come before the next one.
  const isUnderWay = () => dispatch((_, getState) => getState().requests.includes(SUBMIT_CONFIRMATION.DEFAULT))

  function submit(values: ConfirmationValues) {
    if (!isUnderWay()) return dispatch(confirmTransaction(confirmation, { transactionId, confirmationTypes, values }))
  }

  function answer(value: ConfirmationValues) {
    const values = { ...answers, ...value }
    return nextType ? setAnswers(values) : submit(values)
  }

  function close() {
    if (!isUnderWay()) dispatch(isOver ? resetConfirmations() : setConfirmationPending(confirmation))
  }

  const hasNothingToAsk = isAsking && !type
  const validate = useEffectEvent(() => submit({}))
  useEffect(() => {
    if (hasNothingToAsk) validate()
  }, [hasNothingToAsk])

  function content() {
    if (error) {
      const retry = () => dispatch(resetConfirmationsErrors())
      return <ConfirmationsError errorMessage={textsOf(error).join('\n')} onRetry={isOver ? undefined : retry} />
    }
    if (type === 'confirmationKey' && confirmationKey) {
      return (
        <ConfirmationKeyInput
          {...confirmationKey}
          inputSettings={rules.confirmationKey}
          onSubmit={characters => answer({ confirmationKey: characters })}
        />
      )
    }
    if (type === 'coordinatesCard' && coordinatesCard) {
      return (
        <CoordinatesCard
          {...coordinatesCard}
          inputSettings={rules.coordinatesCard}
          onSubmit={characters => answer({ coordinatesCard: characters })}
        />
      )
    }
    if (type === 'otp' && rules.otp) {
      return (
        <ConfirmationsOTP
          code={code}
          inputSettings={rules.otp}
          enableEmailOTP={rules.otpByEmailAvailable}
          onSubmit={otp => answer({ otp })}
        />
      )
    }
    // Without the bank's rules even the length of the code is unknown, and a guess would use up the customer's tries.
    const unavailable = intl.formatMessage({ id: 'app.unavailable.message' })
    return <ConfirmationsError errorMessage={unavailable} onRetry={() => dispatch(getSensitiveInfo())} />
  }

  const isVisible = !pending && !hasNothingToAsk
  const isCounted = type && !error && confirmationTypes.length > 1

  return (
    <>
      {code.secondsLeft > 0 && <Timer noDisplay interval={code.duration} onTimerCountdown={code.countDown} />}
      <ConfirmationsModal
        isModalVisible={isVisible}
        onModalClose={close}
        title={intl.formatMessage({ id: 'confirmations.title' }).toUpperCase()}
        step={isCounted ? confirmationTypes.indexOf(type) + 1 : undefined}
        maxStep={confirmationTypes.length}
      >
        {isVisible && content()}
      </ConfirmationsModal>
    </>
  )
}
