import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { LogoutAlert } from '@/features/access/auth/LogoutAlert'
import type { MessageId } from '@/i18n/messages'
import { reset } from '@/navigation/actions'
import { useNavigation } from '@/navigation/hooks'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import Touchable from '@/ui/base/Touchable'

export function DMenuFooter({ style }: Themed<unknown, typeof styles>) {
  const intl = useIntl()
  const { navigate, dispatch } = useNavigation()
  const [asksToLogOut, setAsksToLogOut] = useState(false)

  /** At their menu: whoever left them half-way may have typed a password there, and a changed profile stands alone. */
  function openSettings() {
    dispatch(reset('Settings'))
    navigate('Settings')
  }

  const row = (testID: string, icon: string, id: MessageId, onPress: () => void) => (
    <Touchable.Highlight testID={testID} onPress={onPress} style={style.row}>
      <Icon name={icon} />
      <Text type="callout" numberOfLines={2} style={style.title}>
        {intl.formatMessage({ id })}
      </Text>
    </Touchable.Highlight>
  )

  return (
    <View>
      <View style={style.separator} />
      {row('settings', 'cog', 'app.settings', openSettings)}
      {row('logout', 'logout', 'app.logout', () => setAsksToLogOut(true))}
      <LogoutAlert isVisible={asksToLogOut} onClose={() => setAsksToLogOut(false)} />
    </View>
  )
}
DMenuFooter.displayName = 'Menu.Footer'

const styles = (theme: Theme) =>
  StyleSheet.create({
    separator: {
      width: 2 * spacings.xxl,
      marginVertical: spacings.xs,
      marginLeft: spacings.md,
      borderTopWidth: 2,
      borderTopColor: theme.color('dark', 'lighter'),
    },
    row: {
      minHeight: spacings.xxl,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacings.sm,
      paddingHorizontal: spacings.md,
      outlineOffset: -2,
    },
    title: { flexShrink: 1 },
  })

export default inject(DMenuFooter, styles)
