import { useLayoutEffect } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { GreetingCard } from '@/features/access/profiles/GreetingCard'
import { useSetupPrompt } from '@/features/access/setup/useSetupPrompt'
import { useIsFocused, useNavigation } from '@/navigation/hooks'
import { resetAuthError } from '@/reducers/errors'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getShownProfile } from '@/reducers/profiles/selectors'
import type { Profile } from '@/reducers/profiles/types'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import PinForm from '@/ui/form/FormPin'
import ScrollView from '@/ui/form/ScrollView'
import { PIN_LENGTH } from '@/utils/constants'
import { DAuthFingerprint } from './AuthFingerprint'
import AuthHeader from './AuthHeader'
import { authByPin } from './actions'
import { QuestionLink } from './QuestionLink'
import { useAuthError } from './useAuthError'

export default function DAuthPin() {
  const dispatch = useAppDispatch()
  const { goBack } = useNavigation()
  const profile = useAppSelector(getShownProfile)
  useSetupPrompt()
  useLayoutEffect(() => void dispatch(resetAuthError()), [dispatch])

  return (
    <>
      <AuthHeader action={goBack} />
      {profile && <DAuthForm profile={profile} />}
      {profile?.settings.auth.setup.fingerprint && <DAuthFingerprint profile={profile} />}
    </>
  )
}

function DAuthForm({ profile }: { profile: Profile }) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const error = useAuthError()
  const isFocused = useIsFocused()

  function askForPassword() {
    error.reset()
    navigate('AuthUserPwd', { profile })
  }

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <GreetingCard avatarSize="lg" profile={profile} />
      <View style={styles.pin}>
        {/* Under the next screen the boxes would keep their digits, and take the focus at that screen's errors. */}
        {isFocused && (
          <PinForm
            title={intl.formatMessage({ id: 'pin.access' })}
            count={PIN_LENGTH}
            onFill={pin => dispatch(authByPin(profile.userId, pin))}
            errorMessage={error.message}
            hasErrorDetails={error.hasDetails}
            onErrorPress={error.showDetails}
            resetErrors={error.reset}
          />
        )}
      </View>
      <QuestionLink
        type="footnote"
        testID="alternativeLogin"
        question={intl.formatMessage({ id: 'pin.forgot' })}
        link={intl.formatMessage({ id: 'app.password' })}
        onPress={askForPassword}
        style={styles.forgot}
      />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: spacings.md, paddingBottom: spacings.md },
  // With room for a message, so that one moves nothing.
  pin: { minHeight: scale.vertical(2 * spacings.xxl), marginTop: spacings.lg },
  forgot: { marginTop: spacings.xs },
})
