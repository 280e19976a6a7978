import { useIntl } from 'react-intl'
import { object } from 'yup'
import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import Fields from '@/ui/form/Fields'
import InputField from '@/ui/form/InputField'
import StepForm from '@/ui/form/StepForm'
import { requiredRule } from '@/ui/form/textRules'
import SettingsHeader from '../SettingsHeader'
import { changeDetail } from './changeDetail'
import { onlyField } from './onlyField'

const MAX_LENGTH = 20

export default function DSettingsProfileObservations() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { goBack } = useNavigation()
  const current = useAppSelector(state => state.profiles.details.observations)

  return (
    <>
      <SettingsHeader title={intl.formatMessage({ id: 'settings.profile.observations' })} onBackPress={goBack} />
      <StepForm
        initialValues={{ observations: current ?? '' }}
        validationSchema={object({ observations: requiredRule(intl) })}
        buttonLabel={intl.formatMessage({ id: 'app.alert.confirm' })}
        onSubmit={({ observations }) => dispatch(changeDetail('observations', observations))}
      >
        <Fields>
          <InputField
            name="observations"
            label={intl.formatMessage({ id: 'settings.profile.observations' })}
            note={intl.formatMessage({ id: 'app.form.maximumCharacters' }, { length: MAX_LENGTH })}
            maxLength={MAX_LENGTH}
            multiline
            resettable
            {...onlyField}
          />
        </Fields>
      </StepForm>
    </>
  )
}
