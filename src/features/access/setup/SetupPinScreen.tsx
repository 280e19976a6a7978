import { reasonsOf } from '@/i18n/errorMessages'
import { resetAuthError } from '@/reducers/errors'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { skipSetupPin } from '@/reducers/profiles/actions'
import { PIN_LENGTH } from '@/utils/constants'
import { setPin } from './actions'
import { DSetupFormPin } from './SetupFormPin'
import { SetupStep } from './SetupStep'
import { useSetupStep } from './useSetupStep'

export default function DSetupPin() {
  const dispatch = useAppDispatch()
  const { userId, goOn } = useSetupStep()
  const [refusal] = reasonsOf(useAppSelector(state => state.errors.authentication))
  const resetErrors = () => dispatch(resetAuthError())

  async function submit(pin: string) {
    await dispatch(setPin(userId, pin))
    goOn()
  }

  function skip() {
    resetErrors()
    goOn(skipSetupPin(userId))
  }

  return (
    <SetupStep testID="setupPin" onNext={skip}>
      <DSetupFormPin count={PIN_LENGTH} onSubmit={submit} errorMessage={refusal} resetErrors={resetErrors} />
    </SetupStep>
  )
}
