/*
 * Draws a centred notice with a title, a message, and optionally an icon and a way on. Both texts
 * are translated once and then used twice, on the screen and in what `Announcement` is given to
 * say, so the two can't differ. The default export carries the link with it, so a screen needs a
 * single import.
 */
import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { MessageId } from '@/i18n/messages'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Announcement from '@/ui/base/Announcement'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'

type Props = {
  /**
   * The title is cut after two lines while the message has no limit, so a long explanation belongs
   * in the message.
   */
  titleId: MessageId
  messageId: MessageId
  icon?: string
  /** The way on: usually an `EmptyState.Link`. */
  children?: ReactNode
}

/** The body of a screen that has nothing to show. */
export function DEmptyState({ titleId, messageId, icon, style, children }: Themed<Props, typeof styles>) {
  const intl = useIntl()
  const title = intl.formatMessage({ id: titleId })
  const message = intl.formatMessage({ id: messageId })
  // A missing or empty `icon` draws nothing. Children of `false`, which `Preloader` passes for a
  // failure that will last, leave out the wrapper too, and with it the margin.
  return (
    <Announcement role="status" says={[title, message]} style={[style.container, style.parent]}>
      {icon ? <Icon name={icon} size="xxl" /> : null}
      <Text role="heading" type="bodybold" align="center" numberOfLines={2} style={style.title}>
        {title}
      </Text>
      <Text type="footnote" color="dark-light-solid" align="center" numberOfLines={0} style={style.message}>
        {message}
      </Text>
      {children ? <View style={style.link}>{children}</View> : null}
    </Announcement>
  )
}
DEmptyState.displayName = 'EmptyState'

/**
 * The test id is fixed, so two links on one screen can't be told apart by it.
 */
export function DEmptyStateLink({ linkId, onPress }: { linkId: MessageId; onPress: () => void }) {
  const intl = useIntl()
  return (
    <Button type="link" testID="emptyStateLink" onPress={onPress}>
      {intl.formatMessage({ id: linkId })}
    </Button>
  )
}

const styles = (theme: Theme) =>
  StyleSheet.create({
    container: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacings.xl,
      backgroundColor: theme.color('common', 'white'),
    },
    title: { marginTop: spacings.sm },
    message: {
      marginTop: spacings.xs,
      lineHeight: scale.vertical(18),
    },
    link: { marginTop: spacings.md },
  })

export default Object.assign(inject(DEmptyState, styles), { Link: DEmptyStateLink })
