import { useIntl } from 'react-intl'
import { ScrollView } from 'react-native'
import type { Profile } from '@/reducers/profiles/types'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import { DeleteConfirmation } from './DeleteConfirmation'
import ProfileListCard from './ProfileListCard'

type Props = {
  profiles: { items: string[]; entities: Record<string, Profile> }
  onProfileSelection: (profile: Profile) => void
  onNewProfilePress: () => void
  removeProfile: (userId: string) => void
}

/** The saved users, and the way in for another one. */
export function DProfileSelectionList({
  profiles: { items, entities },
  onProfileSelection,
  onNewProfilePress,
  removeProfile,
  style,
}: Themed<Props, typeof styles>) {
  const intl = useIntl()
  const profiles = items.flatMap(userId => entities[userId] ?? [])

  return (
    <>
      <ScrollView alwaysBounceVertical={false} style={[style.list, style.parent]}>
        {profiles.map((profile, index) => (
          <ProfileListCard
            key={profile.userId}
            entityData={profile}
            cardType={index === profiles.length - 1 ? 'bordered-last' : 'bordered'}
            onSelectAction={onProfileSelection}
            deleteAction={({ userId }) => DeleteConfirmation(intl, userId, removeProfile)}
          />
        ))}
      </ScrollView>
      <Button type="link" testID="newUser" onPress={onNewProfilePress} style={style.newUser}>
        {intl.formatMessage({ id: 'profileSelection.newUser' })}
      </Button>
    </>
  )
}
DProfileSelectionList.displayName = 'Profile.Selection.List'

const styles = () =>
  StyleSheet.create({
    list: { flexGrow: 0 },
    newUser: { alignSelf: 'center', marginVertical: spacings.md },
  })

export default inject(DProfileSelectionList, styles)
