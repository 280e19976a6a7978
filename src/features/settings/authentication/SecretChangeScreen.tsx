import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { changeConfirmationKey, changePassword } from '@/features/access/setup/actions'
import { SecretRuleHint } from '@/features/access/setup/SecretRuleHint'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import Fields from '@/ui/form/Fields'
import { FormRoot } from '@/ui/form/FormRoot'
import InputField from '@/ui/form/InputField'
import ScrollView from '@/ui/form/ScrollView'
import { getKeyboardType } from '@/utils/formatters'
import { validationMessages } from '@/utils/validationMessages'
import SettingsHeader from '../SettingsHeader'

const secrets = {
  password: {
    ruleName: 'password',
    hint: 'password',
    change: changePassword,
    unchanged: 'newPassword',
    current: { testID: 'oldPassword', labelId: 'settings.authentication.password.old' },
    chosen: { testID: 'password', labelId: 'settings.authentication.password.new' },
    repeated: { testID: 'newPassword', labelId: 'settings.authentication.password.newConfirm' },
  },
  confirmation: {
    ruleName: 'confirmationKey',
    hint: 'confirmationkey',
    change: changeConfirmationKey,
    unchanged: 'newConfirmationKey',
    current: { testID: 'oldConfirmation', labelId: 'settings.authentication.confirmation.oldKey' },
    chosen: { testID: 'confirmation', labelId: 'settings.authentication.confirmation.newKey' },
    repeated: { testID: 'newConfirmation', labelId: 'settings.authentication.confirmation.confirmNewKey' },
  },
} as const

type Values = Record<'current' | 'chosen' | 'repeated', string>

/** Changes the password or the confirmation key. The bank's rule bounds the length; its characters are only announced. */
export default function SecretChangeScreen() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { goBack } = useNavigation()
  const { type } = useParams<'SettingsAuthenticationPassword' | 'SettingsAuthenticationConfirmation'>()
  const secret = secrets[type]
  const rule = useAppSelector(state => state.bank.inputInfo[secret.ruleName])
  const messages = validationMessages(intl)
  const { min, max } = rule.length

  function validate({ current, chosen, repeated }: Values) {
    function faultOf(value: string) {
      if (!value) return messages.required()
      if (value.length < min) return messages.min({ values: { min } })
      if (chosen !== repeated) return messages.match()
    }
    return {
      current: current ? undefined : messages.required(),
      chosen: faultOf(chosen),
      repeated: faultOf(repeated) ?? (repeated === current ? messages[secret.unchanged]() : undefined),
    }
  }

  function submit({ current, repeated }: Values) {
    const status = { routeName: 'SettingsAuthenticationStatus', params: { type } } as const
    return dispatch(secret.change(current, repeated, { isExpiration: false, status }))
  }

  const field = (name: keyof Values) => ({
    name,
    testID: secret[name].testID,
    label: intl.formatMessage({ id: secret[name].labelId }),
    secureTextEntry: true,
  })
  const byTheRule = { keyboardType: getKeyboardType(rule.type), maxLength: max }

  return (
    <>
      <SettingsHeader title={intl.formatMessage({ id: `settings.authentication.${type}` })} onBackPress={goBack} />
      <FormRoot<Values> initialValues={{ current: '', chosen: '', repeated: '' }} validate={validate} onSubmit={submit}>
        {({ handleSubmit, isSubmitting }) => (
          <ScrollView>
            <Fields>
              <InputField {...field('current')} />
              <InputField {...field('chosen')} {...byTheRule} />
              <SecretRuleHint secret={secret.hint} rule={rule} />
              <InputField {...field('repeated')} {...byTheRule} submitOnDone />
            </Fields>
            <View style={styles.footer}>
              <Button testID="confirm" disabled={isSubmitting} onPress={handleSubmit}>
                {intl.formatMessage({ id: 'app.alert.confirm' })}
              </Button>
            </View>
          </ScrollView>
        )}
      </FormRoot>
    </>
  )
}

const styles = StyleSheet.create({
  footer: { marginTop: 'auto', paddingHorizontal: spacings.md, paddingBottom: spacings.md },
})
