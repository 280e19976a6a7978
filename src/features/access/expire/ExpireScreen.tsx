import { useIntl } from 'react-intl'
import { changeConfirmationKey, changePassword } from '@/features/access/setup/actions'
import { useSetupPrompt } from '@/features/access/setup/useSetupPrompt'
import { textsOf } from '@/i18n/errorMessages'
import { useNavigation, useParams } from '@/navigation/hooks'
import { resetAuthError } from '@/reducers/errors'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getSessionProfile } from '@/reducers/profiles/selectors'
import Header from '@/ui/screen/Header'
import ExpireCredentials from './ExpireCredentials'

const credentials = {
  password: { name: 'password', change: changePassword },
  confirmationkey: { name: 'confirmationKey', change: changeConfirmationKey },
} as const

export default function ExpireScreen() {
  const { mode } = useParams<'ExpirePassword' | 'ExpireConfirmationKey'>()
  const { name, change } = credentials[mode]
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { goBack } = useNavigation()
  const isExpired = useAppSelector(state => getSessionProfile(state)?.[`${name}Expired`])
  const rule = useAppSelector(state => state.bank.inputInfo[name])
  const refusal = textsOf(useAppSelector(state => state.errors.authentication)).join('\n')
  useSetupPrompt()

  return (
    <>
      <Header headerLeft={<Header.Back aria-label={intl.formatMessage({ id: 'expire.leave' })} onPress={goBack} />} />
      <ExpireCredentials
        // The screen stays under whatever follows it. What was typed must not.
        key={String(isExpired)}
        mode={mode}
        inputSettings={rule}
        errorMessage={refusal}
        resetErrors={() => dispatch(resetAuthError())}
        onSubmit={(oldValue, newValue) => dispatch(change(oldValue, newValue, { isExpiration: true }))}
      />
    </>
  )
}
