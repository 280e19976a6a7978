import { useIntl } from 'react-intl'
import { object } from 'yup'
import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import Fields from '@/ui/form/Fields'
import InputField from '@/ui/form/InputField'
import StepForm from '@/ui/form/StepForm'
import { emailRule } from '@/ui/form/textRules'
import { validationMessages } from '@/utils/validationMessages'
import SettingsHeader from '../SettingsHeader'
import { DSettingsRow } from '../SettingsRow'
import { changeDetail } from './changeDetail'
import { onlyField } from './onlyField'

export default function DSettingsProfileEmail() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { goBack } = useNavigation()
  const current = useAppSelector(state => state.profiles.details.email)
  const messages = validationMessages(intl)

  return (
    <>
      <SettingsHeader title={intl.formatMessage({ id: 'settings.profile.email' })} onBackPress={goBack} />
      <StepForm
        initialValues={{ email: '' }}
        validationSchema={object({ email: emailRule(intl).required(messages.required()) })}
        buttonLabel={intl.formatMessage({ id: 'app.alert.confirm' })}
        onSubmit={({ email }) => dispatch(changeDetail('email', email))}
      >
        <DSettingsRow
          testID="currentEmail"
          label={intl.formatMessage({ id: 'settings.profile.email' })}
          value={current}
          last
        />
        <Fields>
          <InputField
            name="email"
            label={intl.formatMessage({ id: 'settings.profile.newEmail' })}
            keyboardType="email-address"
            {...onlyField}
          />
        </Fields>
      </StepForm>
    </>
  )
}
