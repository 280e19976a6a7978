import { useState } from 'react'
import { useIntl } from 'react-intl'
import { editPin } from '@/features/access/setup/actions'
import { StepHeading } from '@/features/access/setup/StepHeading'
import { useIsFocused, useNavigation, useParams } from '@/navigation/hooks'
import { getParkedConfirmation } from '@/reducers/confirmations'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import Fields from '@/ui/form/Fields'
import PinForm from '@/ui/form/FormPin'
import ScrollView from '@/ui/form/ScrollView'
import { PIN_LENGTH } from '@/utils/constants'
import { useTypedPins } from './TypedPins'

const STEPS = { 1: 'old', 2: 'new', 3: 'confirm' } as const

export default function DSettingsPinChangeStep() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const { step } = useParams<'SettingsPinChangeStepZero' | 'SettingsPinChangeStepOne' | 'SettingsPinChangeStepTwo'>()
  const [{ oldPin, newPin }, remember] = useTypedPins()
  const [differs, setDiffers] = useState(false)
  const entry = STEPS[step]
  const isConfirming = useAppSelector(state => getParkedConfirmation(state)?.pending === false)
  // Who comes back types the whole PIN again: into filled boxes, the first new digit would already be sent on.
  // After the bank's answer they would take the keyboard from its confirmation or its status.
  const showsBoxes = useIsFocused() && !isConfirming

  const onFill = {
    old(pin: string) {
      remember({ oldPin: pin, newPin: '' })
      navigate('SettingsPinChangeStepOne')
    },
    new(pin: string) {
      remember({ oldPin, newPin: pin })
      navigate('SettingsPinChangeStepTwo')
    },
    confirm(pin: string) {
      const status = { routeName: 'SettingsAuthenticationStatus', params: { type: 'pin' } } as const
      if (pin === newPin) return dispatch(editPin(oldPin, newPin, { status }))
      setDiffers(true)
      // Empties the boxes even when the message is the one that is already shown.
      return Promise.reject()
    },
  }

  const message = intl.formatMessage({ id: `settings.authentication.pin.${entry}` })
  return (
    <ScrollView>
      <StepHeading
        title={intl.formatMessage({ id: entry === 'confirm' ? 'pin.title.confirm' : 'pin.access' })}
        message={message}
      />
      <Fields>
        {showsBoxes && (
          <PinForm
            // The step before asked under the same heading.
            title={message}
            count={PIN_LENGTH}
            onFill={onFill[entry]}
            errorMessage={differs ? intl.formatMessage({ id: 'app.form.match' }) : undefined}
            resetErrors={() => setDiffers(false)}
          />
        )}
      </Fields>
    </ScrollView>
  )
}
