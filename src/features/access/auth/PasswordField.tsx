import { useFormikContext } from 'formik'
import { useEffect, useEffectEvent, useRef } from 'react'
import { useIntl } from 'react-intl'
import type { TextInputInstance } from 'react-native'
import { useRouteEvent } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import InputField from '@/ui/form/InputField'
import type { AuthError } from './useAuthError'

type Props = { error: AuthError; emptiedByError?: boolean }

/** The field `password` of a login form, with the bank's refusal under it. */
export function PasswordField({ error, emptiedByError }: Props) {
  const intl = useIntl()
  const { values, status, submitCount, setStatus, setFieldValue, resetForm } = useFormikContext<{ password: string }>()
  const token = useAppSelector(state => state.session.token)

  // The screen stays mounted under the next one, where a password left in it could be read or sent again.
  // A reset, so that the emptied field is not called missing.
  const forget = () => resetForm({ values: { ...values, password: '' }, status })
  useRouteEvent('willBlur', forget)
  const onLogin = useEffectEvent(forget)
  useEffect(() => {
    if (token) onLogin()
  }, [token])

  const onSubmit = useEffectEvent(error.reset)
  useEffect(() => {
    if (submitCount > 0) onSubmit()
  }, [submitCount])

  // The button that had the focus was disabled while the bank was asked. An error's dialog keeps the focus for itself.
  const input = useRef<TextInputInstance>(null)
  const hasDialog = useAppSelector(state => state.errors.global.code !== undefined)
  const awaitsCorrection = submitCount > 0 && Boolean(error.message) && !hasDialog
  useEffect(() => {
    if (awaitsCorrection) input.current?.focus()
  }, [awaitsCorrection])

  useEffect(() => {
    setStatus({ password: error.message })
    if (error.message && emptiedByError) setFieldValue('password', '')
  }, [error.message, emptiedByError, setStatus, setFieldValue])

  return (
    <InputField
      name="password"
      secureTextEntry
      submitOnDone
      label={intl.formatMessage({ id: 'app.password' })}
      hasErrorLink={error.hasDetails}
      onErrorPress={error.showDetails}
      onValueChange={text => text && error.reset()}
      inputProps={{
        visibilityToggle: true,
        getInputRef: instance => {
          input.current = instance
        },
      }}
    />
  )
}
