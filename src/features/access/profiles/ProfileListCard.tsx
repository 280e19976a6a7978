import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { Profile } from '@/reducers/profiles/types'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Avatar, { type AvatarSize } from '@/ui/base/Avatar'
import Card, { type CardType } from '@/ui/base/Card'
import FeatureToggle from '@/ui/base/FeatureToggle'
import Text from '@/ui/base/Text'
import IconButton from '@/ui/buttons/IconButton'
import Swipeout from '@/ui/lists/Swipeout'
import { CorporateBadge } from './CorporateBadge'
import { describeDatabase } from './describeDatabase'
import { ProfileName } from './ProfileName'

type Props = {
  entityData: Profile
  avatarSize?: AvatarSize
  cardType?: CardType
  /** Without it the card takes no press. */
  onSelectAction?: (profile: Profile) => void
  /** Without it a swipe uncovers nothing. */
  deleteAction?: (profile: Profile) => void
}

const deleteWidth = scale.horizontal(spacings.lg + spacings.md + spacings.lg)

/** A saved user in a list. A swipe uncovers the button that removes them. */
export function DProfileListCard({
  entityData,
  avatarSize = 'md',
  cardType = 'bordered',
  onSelectAction,
  deleteAction,
  theme,
  style,
}: Themed<Props, typeof styles>) {
  const intl = useIntl()
  const { userId, name, image, database, contract } = entityData

  const deleteButton = deleteAction && (
    <IconButton
      testID="deleteProfile"
      aria-label={intl.formatMessage({ id: 'profileSelection.delete' }, { name })}
      name="delete"
      size="md"
      color="white"
      noBackground
      onPress={() => deleteAction(entityData)}
    />
  )

  return (
    <Swipeout
      testID={`profile-${userId}`}
      rightButtons={deleteButton ? [{ backgroundColor: theme.color('warning'), component: deleteButton }] : []}
      rightButtonWidth={deleteWidth}
    >
      <Card
        testID="selectProfile"
        type={cardType}
        touch={onSelectAction ? 'highlight' : 'simple'}
        onPress={() => onSelectAction?.(entityData)}
        style={[style.card, style.parent]}
      >
        <View aria-hidden>
          <Avatar image={image} size={avatarSize} letter={name.charAt(0)} />
        </View>
        <View style={style.texts}>
          <ProfileName name={name} />
          {database && (
            <FeatureToggle featureKey="database">
              <Text type="caption" color="dark-light">
                {describeDatabase(database)}
              </Text>
            </FeatureToggle>
          )}
          {contract === 'corporate' && <CorporateBadge style={style.badge} />}
        </View>
      </Card>
    </Swipeout>
  )
}
DProfileListCard.displayName = 'ProfileListCard'

const styles = () =>
  StyleSheet.create({
    card: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacings.sm, paddingHorizontal: spacings.md },
    texts: { flex: 1, marginLeft: spacings.sm, rowGap: spacings.xxxs },
    badge: { alignSelf: 'flex-start' },
  })

export default inject(DProfileListCard, styles)
