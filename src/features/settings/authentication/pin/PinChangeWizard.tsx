import { useState } from 'react'
import { useIntl } from 'react-intl'
import { goBack } from '@/navigation/actions'
import { useNavigation, useNavigationState } from '@/navigation/hooks'
import ProgressHeader from '@/ui/screen/ProgressHeader'
import { PinChangeSteps } from './PinChangeSteps'
import { TypedPins } from './TypedPins'

/** Holds what the three steps share: one header, and the PINs typed so far. */
export default function PinChangeWizard() {
  const intl = useIntl()
  const { dispatch } = useNavigation()
  const { index } = useNavigationState()
  const memory = useState({ oldPin: '', newPin: '' })

  return (
    <TypedPins value={memory}>
      <ProgressHeader
        title={intl.formatMessage({ id: 'settings.authentication.pin' })}
        step={index + 1}
        maxSteps={3}
        onPressBack={() => dispatch(goBack())}
      />
      <PinChangeSteps />
    </TypedPins>
  )
}
