import type { Ref } from 'react'
import { type IntlShape, useIntl } from 'react-intl'
import { type HostInstance, type ImageSourcePropType, type StyleProp, View, type ViewStyle } from 'react-native'
import type { CoreVersion } from '@/api/records/configuration'
import type { Contract } from '@/api/records/login'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Avatar, { type AvatarSize } from '@/ui/base/Avatar'
import FeatureToggle from '@/ui/base/FeatureToggle'
import Text, { type TextProps } from '@/ui/base/Text'
import Touchable from '@/ui/base/Touchable'
import type { Direction } from '@/utils/constants'
import { capitalizeWord, parseDateTimes, parseRelativeDate } from '@/utils/formatters'
import { CorporateBadge } from './CorporateBadge'
import { describeDatabase } from './describeDatabase'

type Props = {
  name: string
  image: string | ImageSourcePropType
  /** Stands in place of the name, which still gives the avatar its letter. */
  message?: string
  /** The avatar beside the texts, or above them. */
  orientation?: Direction
  contract?: Contract
  /** Of the last session. */
  time?: string | Date
  database?: Pick<CoreVersion, 'name' | 'id'>
  /** Light texts, for a dark or coloured background. */
  highlight?: boolean
  avatarSize?: AvatarSize
  titleProps?: Partial<TextProps>
  /** Of what a screen reader stops at for the name: all of a card that can be pressed. */
  titleRef?: Ref<HostInstance>
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

function dayAndTime(time: string | Date, intl: IntlShape) {
  const { date, isSameDay } = parseRelativeDate(time, intl)
  // For today the relative date is the time of day already.
  return isSameDay ? date : `${capitalizeWord(date)} ${parseDateTimes(time, intl).timeOfDay ?? ''}`
}

/** A saved user's photo and name. */
export function DProfileCard({
  name,
  image,
  message,
  orientation = 'column',
  contract = 'private',
  time,
  database,
  highlight = false,
  avatarSize = 'md',
  titleProps,
  titleRef,
  onPress,
  style,
}: Props) {
  const intl = useIntl()
  const color = highlight ? 'white' : 'dark'
  const isRow = orientation === 'row'

  const content = (
    <>
      <View>
        <View aria-hidden>
          <Avatar image={image} size={avatarSize} letter={name.charAt(0)} />
        </View>
        {!isRow && contract === 'corporate' && (
          <View style={styles.overhang}>
            <CorporateBadge style={styles.badge} />
          </View>
        )}
      </View>
      <View style={isRow ? styles.beside : styles.below}>
        <Text ref={onPress ? undefined : titleRef} type="title" color={color} {...titleProps}>
          {message || name}
        </Text>
        {time ? (
          <View style={[styles.lastSession, !isRow && styles.centred]}>
            <Text type="caption" color={highlight ? 'white' : 'dark-light'} disabled={highlight}>
              {intl.formatMessage({ id: 'app.lastSession' })}
            </Text>
            <Text type="caption" color={color}>
              {dayAndTime(time, intl)}
            </Text>
          </View>
        ) : null}
        {database && (
          <FeatureToggle featureKey="database">
            <Text type="footnote" color={color} disabled={highlight} style={styles.database}>
              {describeDatabase(database)}
            </Text>
          </FeatureToggle>
        )}
      </View>
    </>
  )

  const card = { testID: 'profileCard', style: [styles[orientation], style], children: content }
  return onPress ? <Touchable.WithoutFeedback {...card} ref={titleRef} onPress={() => onPress()} /> : <View {...card} />
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { alignItems: 'center' },
  beside: { flex: 1, alignItems: 'flex-start', marginLeft: spacings.sm },
  below: { maxWidth: '100%', alignItems: 'center', marginTop: spacings.xs },
  // Beside the widest letter, and wider than the avatar: a large text grows away from it.
  overhang: { position: 'absolute', zIndex: 1, top: 30, left: '70%', width: 160 },
  badge: { alignSelf: 'flex-start' },
  lastSession: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacings.xxs, marginTop: spacings.xxxs },
  centred: { justifyContent: 'center' },
  database: { marginTop: spacings.xxxs },
})
