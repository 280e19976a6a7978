/*
 * Shows the session's own profile on top and below it the other profiles, each with a delete
 * action. The list comes from the profiles state, and a deletion goes through DeleteConfirmation,
 * which is given the callback that dispatches removeUser. The own profile has no such action here.
 */
import { useIntl } from 'react-intl'
import { DeleteConfirmation } from '@/features/access/profiles/DeleteConfirmation'
import { DProfileCard } from '@/features/access/profiles/ProfileCard'
import ProfileListCard from '@/features/access/profiles/ProfileListCard'
import { removeUser } from '@/features/access/profiles/removeUser'
import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getSessionProfile } from '@/reducers/profiles/selectors'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import SimpleList from '@/ui/lists/SimpleList'
import SettingsHeader from './SettingsHeader'

export function DSettingsUsersContainer({ style }: Themed<unknown, typeof styles>) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { goBack } = useNavigation()
  const own = useAppSelector(getSessionProfile)
  const { items, entities } = useAppSelector(state => state.profiles)
  // This return has to stay below the hooks, since React needs the same hooks to run on each
  // render.
  if (!own) return null

  const { name, image, contract, database } = own
  // The order of items is kept, and an id without an entity yields an empty array, which flatMap
  // drops. With items a, b and c, b as the own user and no entity for c, only a is listed.
  const others = items.filter(userId => userId !== own.userId).flatMap(userId => entities[userId] ?? [])
  // The ids come from the rows of others, so the session's own user cannot be removed through this
  // list.
  const remove = (userId: string) => dispatch(removeUser(userId, { keepSelection: true }))

  // Only the four fields picked above reach the own card, whereas each row gets its whole profile
  // as entityData.
  return (
    <>
      <SettingsHeader title={intl.formatMessage({ id: 'settings.users' })} onBackPress={goBack} />
      <SimpleList
        bounces={false}
        data={others}
        ListHeaderComponent={
          <DProfileCard
            {...{ name, image, contract, database }}
            titleProps={{ type: 'bodybold' }}
            style={style.block}
          />
        }
        ListEmptyComponent={
          <Text type="caption" color="dark-light-solid" align="center" numberOfLines={0} style={style.block}>
            {intl.formatMessage({ id: 'settings.users.emptylist' })}
          </Text>
        }
        renderItem={(profile, isLast) => (
          <ProfileListCard
            key={profile.userId}
            entityData={profile}
            cardType={isLast ? 'bordered-last' : 'bordered'}
            deleteAction={({ userId }) => DeleteConfirmation(intl, userId, remove)}
          />
        )}
      />
    </>
  )
}

DSettingsUsersContainer.displayName = 'Settings.Users'

/**
 * A function rather than a finished sheet: inject receives it, and the component reads the result
 * from its style prop. The one block style pads both the own card and the text of an empty list.
 */
const styles = () => StyleSheet.create({ block: { padding: spacings.md } })

export default inject(DSettingsUsersContainer, styles)
