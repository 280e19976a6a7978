import { shallowEqual } from 'react-redux'
import type { CoreVersion } from '@/api/records/configuration'
import { PublicLinks } from '@/features/access/home/PublicLinks'
import { useSetupPrompt } from '@/features/access/setup/useSetupPrompt'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import type { Profile } from '@/reducers/profiles/types'
import type { RootState } from '@/reducers/root'
import { getApiParams } from '@/reducers/system'
import FeatureToggle from '@/ui/base/FeatureToggle'
import { DAuthFingerprint } from './AuthFingerprint'
import AuthHeader from './AuthHeader'
import { authByPassword } from './actions'
import { DatabasePicker } from './DatabasePicker'
import { LoggedUserAuthForm } from './LoggedUserAuthForm'
import { NewUserAuthForm } from './NewUserAuthForm'
import { useAuthError } from './useAuthError'
import { useDatabaseChoice } from './useDatabaseChoice'

export default function DAuthUserPwd() {
  const { goBack } = useNavigation()
  const { profile, fingerprint, hideCancel } = useParams<'AuthUserPwd'>()
  useSetupPrompt()

  return (
    <>
      <AuthHeader isNewUser={!profile} action={hideCancel ? undefined : goBack} />
      {profile ? <SavedUserLogin profile={profile} /> : <NewUserLogin />}
      {profile && fingerprint && <DAuthFingerprint profile={profile} />}
    </>
  )
}

function SavedUserLogin({ profile }: { profile: Profile }) {
  const dispatch = useAppDispatch()
  return (
    <LoggedUserAuthForm
      profile={profile}
      error={useAuthError()}
      onSubmit={password => dispatch(authByPassword(profile.username, password, false, {}, profile.database))}
    />
  )
}

/** Without the customer whose login has just added the profile, and who still sees the form. */
function getSavedUsernames(state: RootState, database: CoreVersion | undefined) {
  // A login without a database goes to the configured one.
  const idOf = (named?: CoreVersion) => named?.id ?? getApiParams(state)?.coreVersion
  return Object.values(state.profiles.entities)
    .filter(profile => idOf(profile.database) === idOf(database) && profile.userId !== state.session.user)
    .map(profile => profile.username)
}

function NewUserLogin() {
  const dispatch = useAppDispatch()
  const { databases, chosen, choose } = useDatabaseChoice()
  const savedUsernames = useAppSelector(state => getSavedUsernames(state, chosen), shallowEqual)

  return (
    <NewUserAuthForm
      savedUsernames={savedUsernames}
      error={useAuthError()}
      onSubmit={({ username, password, isAnonymous }) =>
        dispatch(authByPassword(username, password, isAnonymous, {}, chosen))
      }
      footer={
        <>
          <PublicLinks selectedDatabase={chosen?.id} />
          <FeatureToggle featureKey="database">
            {chosen && <DatabasePicker databases={databases} chosen={chosen} onChoose={choose} />}
          </FeatureToggle>
        </>
      }
    />
  )
}
