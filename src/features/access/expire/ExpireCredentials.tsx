import { useEffect } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { SecretRule } from '@/api/records/configuration'
import { SecretRuleHint } from '@/features/access/setup/SecretRuleHint'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Title from '@/ui/base/Title'
import Button from '@/ui/buttons/Button'
import FormSection from '@/ui/form/FormSection'
import InputField from '@/ui/form/InputField'
import ScrollView from '@/ui/form/ScrollView'
import { type FormProps, withForm } from '@/ui/form/withForm'
import { getKeyboardType } from '@/utils/formatters'
import { validationMessages } from '@/utils/validationMessages'

export type Mode = 'password' | 'confirmationkey'

type Props = {
  mode: Mode
  inputSettings: SecretRule
  /** Why the bank refused the last change. */
  errorMessage?: string
  resetErrors: () => void
  onSubmit: (oldValue: string, newValue: string) => unknown
}

type Values = { oldVal: string; newVal: string; repeatNewVal: string }

export function DExpireCredentials({
  mode,
  inputSettings: { type, length },
  errorMessage,
  resetErrors,
  isSubmitting,
  handleSubmit,
  resetForm,
  setStatus,
}: Props & FormProps<Values>) {
  const intl = useIntl()

  useEffect(() => {
    if (errorMessage) resetForm()
    setStatus({ repeatNewVal: errorMessage })
  }, [errorMessage, resetForm, setStatus])

  const secret = { secureTextEntry: true, onValueChange: (text: string) => text && errorMessage && resetErrors() }
  const byTheRule = { ...secret, keyboardType: getKeyboardType(type), maxLength: length.max }

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.heading}>
        <Title type="title" numberOfLines={0}>
          {intl.formatMessage({ id: `expire.${mode}.title` })}
        </Title>
        <Text type="footnote" color="dark-light-solid" numberOfLines={0}>
          {intl.formatMessage({ id: 'expire.message' })}
        </Text>
      </View>
      <FormSection style={styles.field}>
        <InputField name="oldVal" testID="oldValue" label={intl.formatMessage({ id: `app.${mode}.old` })} {...secret} />
      </FormSection>
      <FormSection style={styles.field}>
        <InputField
          name="newVal"
          testID="newValue"
          label={intl.formatMessage({ id: `app.${mode}.new` })}
          {...byTheRule}
        />
        <SecretRuleHint secret={mode} rule={{ type, length }} />
      </FormSection>
      <FormSection>
        <InputField
          name="repeatNewVal"
          testID="repeatNewValue"
          submitOnDone
          label={intl.formatMessage({ id: `app.${mode}.repeat` })}
          {...byTheRule}
        />
      </FormSection>
      <FormSection style={styles.footer}>
        <Button testID="confirm" disabled={isSubmitting} onPress={handleSubmit}>
          {intl.formatMessage({ id: 'app.alert.confirm' })}
        </Button>
      </FormSection>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: spacings.md },
  heading: { rowGap: spacings.xs, marginBottom: spacings.sm },
  field: { marginBottom: spacings.xs },
  footer: { marginTop: 'auto' },
})

export default withForm<Props, Values>({
  displayName: 'ExpireCredentials',
  mapPropsToValues: () => ({ oldVal: '', newVal: '', repeatNewVal: '' }),
  validate({ oldVal, newVal, repeatNewVal }, { intl, inputSettings: { length } }) {
    const messages = validationMessages(intl)
    function lack(value: string, min: number) {
      if (!value) return messages.required()
      if (value.length < min) return messages.min({ values: { min } })
    }
    const difference = repeatNewVal === newVal ? undefined : intl.formatMessage({ id: 'app.password.values' })
    const errors = {
      oldVal: lack(oldVal, 0),
      newVal: lack(newVal, length.min),
      repeatNewVal: lack(repeatNewVal, length.min) ?? difference,
    }
    return Object.values(errors).some(Boolean) ? errors : {}
  },
  handleSubmit: ({ oldVal, newVal }, { props }) => props.onSubmit(oldVal, newVal),
})(DExpireCredentials)
