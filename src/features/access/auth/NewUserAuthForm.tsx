import { type ReactNode, useEffect } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { object, string } from 'yup'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import Section from '@/ui/form/FormSection'
import InputField from '@/ui/form/InputField'
import ScrollView from '@/ui/form/ScrollView'
import Switch from '@/ui/form/Switch'
import { type FormProps, withForm } from '@/ui/form/withForm'
import { validationMessages } from '@/utils/validationMessages'
import { OpenAccountOffer } from './OpenAccountOffer'
import { PasswordField } from './PasswordField'
import type { AuthError } from './useAuthError'

type Values = { username: string; password: string; isAnonymous: boolean }

type Props = {
  /** Those who are saved on this device for the chosen database. */
  savedUsernames: string[]
  error: AuthError
  onSubmit: (values: Values) => Promise<void>
  footer: ReactNode
}

function DNewUserAuthForm({ savedUsernames, error, footer, values, isSubmitting, ...form }: Props & FormProps<Values>) {
  const intl = useIntl()

  // biome-ignore lint/correctness/useExhaustiveDependencies: a name that is taken in one database is free in the next
  useEffect(() => void form.setValues(current => current), [savedUsernames])

  return (
    <ScrollView>
      <View style={styles.form}>
        <Section style={styles.fields}>
          <InputField name="username" label={intl.formatMessage({ id: 'app.username' })} />
          <PasswordField emptiedByError error={error} />
          <Switch
            testID="anonymous"
            label={intl.formatMessage({ id: 'auth.saveUser' })}
            active={!values.isAnonymous}
            onChange={save => form.setFieldValue('isAnonymous', !save)}
          />
        </Section>
        <Button testID="login" disabled={isSubmitting} onPress={form.handleSubmit}>
          {intl.formatMessage({ id: 'auth.login' })}
        </Button>
        <OpenAccountOffer />
      </View>
      {footer}
    </ScrollView>
  )
}

export const NewUserAuthForm = withForm<Props, Values>({
  displayName: 'AuthForm',
  mapPropsToValues: () => ({ username: '', password: '', isAnonymous: false }),
  validationSchema({ intl, savedUsernames }) {
    const required = string().required(validationMessages(intl).required())
    const username = required.trim().notOneOf(savedUsernames, intl.formatMessage({ id: 'auth.usernameAlreadyAdded' }))
    return object({ username, password: required })
  },
  // A phone's keyboard ends a suggested name with a blank, and the bank would refuse that as a wrong password.
  handleSubmit: (values, { props }) => props.onSubmit({ ...values, username: values.username.trim() }),
})(DNewUserAuthForm)

const styles = StyleSheet.create({
  form: { flexGrow: 1, paddingHorizontal: spacings.md },
  fields: { marginBottom: spacings.sm },
})
