import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { hasLargeText, StyleSheet } from '@/theme/scaling'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Title from '@/ui/base/Title'
import Touchable from '@/ui/base/Touchable'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'
import { floating } from '@/ui/screen/headerHeight'

type AccountHeaderProps = {
  account: { name?: string; currency: string }
  hasLeft?: boolean
  hasMiddle?: boolean
  hasRight?: boolean
  /** The left action is "back", not "details". */
  hasGoBack?: boolean
  onLeftPress?: () => void
  onMiddlePress?: () => void
  disableHeader?: boolean
  /** For a light background. */
  contrast?: boolean
}

/** Names the selected account and its currency. It floats over the top of its parent. */
function AccountHeader({
  account,
  hasLeft = true,
  hasMiddle = true,
  hasRight = true,
  hasGoBack,
  onLeftPress,
  onMiddlePress,
  disableHeader,
  theme,
  contrast = theme.inkOnGradient === 'dark',
  style,
}: Themed<AccountHeaderProps, typeof styles>) {
  const color = contrast ? 'dark' : 'white'
  const name = (
    <Title
      type="bodybold"
      color={color}
      align="center"
      numberOfLines={hasLargeText() ? 2 : 1}
      maxGrowth={1.3}
      style={style.name}
    >
      {account.name}
    </Title>
  )

  return (
    <Header
      disableHeader={disableHeader}
      style={[style.header, style.parent]}
      headerLeft={
        hasLeft && (
          <IconButton
            testID="leftHeaderAction"
            name={hasGoBack ? 'chevron-left' : 'details'}
            size="sm"
            color={color}
            noGutter
            noBackground
            onPress={() => onLeftPress?.()}
          />
        )
      }
      headerMiddle={
        hasMiddle &&
        (onMiddlePress ? (
          <Touchable.Opacity testID="middleHeaderAction" onPress={onMiddlePress} style={style.name}>
            {name}
          </Touchable.Opacity>
        ) : (
          // No disabled button: a phone would call the account's name "disabled".
          <View testID="middleHeaderAction" style={style.name}>
            {name}
          </View>
        ))
      }
      headerRight={
        hasRight && (
          <CurrencyBadge
            label={account.currency}
            type={contrast ? 'outline' : 'fill'}
            textProps={{ type: 'caption' }}
          />
        )
      }
    />
  )
}
AccountHeader.displayName = 'AccountHeader'

const styles = () =>
  StyleSheet.create({
    header: floating,
    name: { maxWidth: '100%' },
  })

export default inject(AccountHeader, styles)
