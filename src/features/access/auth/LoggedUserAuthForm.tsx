import { useIntl } from 'react-intl'
import { object, string } from 'yup'
import { GreetingCard } from '@/features/access/profiles/GreetingCard'
import type { Profile } from '@/reducers/profiles/types'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import ScrollView from '@/ui/form/ScrollView'
import { type FormProps, withForm } from '@/ui/form/withForm'
import { validationMessages } from '@/utils/validationMessages'
import { PasswordField } from './PasswordField'
import type { AuthError } from './useAuthError'

type Values = { password: string }
type Props = { profile: Profile; error: AuthError; onSubmit: (password: string) => Promise<void> }

function DLoggedUserAuthForm({ profile, error, isSubmitting, handleSubmit }: Props & FormProps<Values>) {
  const intl = useIntl()
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <GreetingCard orientation="row" profile={profile} style={styles.card} />
      <PasswordField error={error} />
      <Button testID="login" disabled={isSubmitting} onPress={handleSubmit} style={styles.button}>
        {intl.formatMessage({ id: 'auth.login' })}
      </Button>
    </ScrollView>
  )
}

export const LoggedUserAuthForm = withForm<Props, Values>({
  displayName: 'LoggedUserAuthForm',
  mapPropsToValues: () => ({ password: '' }),
  validationSchema: ({ intl }) => object({ password: string().required(validationMessages(intl).required()) }),
  handleSubmit: ({ password }, { props }) => props.onSubmit(password),
})(DLoggedUserAuthForm)

const styles = StyleSheet.create({
  page: { paddingHorizontal: spacings.md, paddingBottom: spacings.md },
  card: { marginTop: spacings.xs, marginBottom: spacings.lg },
  button: { marginTop: spacings.md },
})
