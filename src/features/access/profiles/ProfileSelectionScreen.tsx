import { View } from 'react-native'
import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { setSelectedProfile } from '@/reducers/profiles/actions'
import type { Profile } from '@/reducers/profiles/types'
import { StyleSheet } from '@/theme/scaling'
import ProfileSelectionHeader from './ProfileSelectionHeader'
import ProfileSelectionList from './ProfileSelectionList'
import { removeUser } from './removeUser'

export default function DProfileSelection() {
  const dispatch = useAppDispatch()
  const { navigate, goBack } = useNavigation()
  const profiles = useAppSelector(state => state.profiles)

  function select({ userId }: Profile) {
    dispatch(setSelectedProfile(userId))
    goBack()
  }

  return (
    <View testID="profileSelection" style={styles.screen}>
      <ProfileSelectionHeader action={goBack} />
      <ProfileSelectionList
        profiles={profiles}
        onProfileSelection={select}
        onNewProfilePress={() => navigate('AuthUserPwd', {})}
        removeProfile={userId => dispatch(removeUser(userId))}
      />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
