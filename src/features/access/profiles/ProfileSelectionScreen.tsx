import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { setSelectedProfile } from '@/reducers/profiles/actions'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import { DeleteConfirmation } from './DeleteConfirmation'
import { DProfileListCard } from './ProfileListCard'
import ProfileSelectionHeader from './ProfileSelectionHeader'
import { removeUser } from './removeUser'

export default function DProfileSelection() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate, goBack } = useNavigation()
  const { items, entities } = useAppSelector(state => state.profiles)
  const profiles = items.flatMap(userId => entities[userId] ?? [])

  function select(userId: string) {
    dispatch(setSelectedProfile(userId))
    goBack()
  }

  return (
    <View testID="profileSelection" style={styles.screen}>
      <ProfileSelectionHeader action={goBack} />
      <ScrollView alwaysBounceVertical={false} style={styles.list}>
        {profiles.map((profile, index) => (
          <DProfileListCard
            key={profile.userId}
            entityData={profile}
            cardType={index === profiles.length - 1 ? 'bordered-last' : 'bordered'}
            onSelectAction={({ userId }) => select(userId)}
            deleteAction={({ userId }) => DeleteConfirmation(intl, userId, id => dispatch(removeUser(id)))}
          />
        ))}
      </ScrollView>
      <Button type="link" testID="newUser" onPress={() => navigate('AuthUserPwd', {})} style={styles.newUser}>
        {intl.formatMessage({ id: 'profileSelection.newUser' })}
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { flexGrow: 0 },
  newUser: { alignSelf: 'center', marginVertical: spacings.md },
})
