import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { PermissionGate } from '@/features/access/session/PermissionGate'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import { useHeaderHeight } from '@/ui/screen/headerHeight'
import { shortAmount } from '../amounts'

type Props = {
  /** None when it couldn't be loaded. */
  amount?: number
  onPress: () => void
  /** For a light background. */
  contrast?: boolean
  disableButtonContrast?: boolean
}

/** The total, and the way to a new goal. */
export function DSavingsQueryForeground({
  amount,
  onPress,
  theme,
  contrast = theme.inkOnGradient === 'dark',
  disableButtonContrast = contrast,
}: Themed<Props>) {
  const intl = useIntl()
  const paddingTop = useHeaderHeight() + scale.vertical(spacings.xs)
  const color = contrast ? 'dark' : 'white'
  return (
    <View style={[styles.foreground, { paddingTop }]}>
      <Text type="xlargetitle" color={color} align="center" testID="savingsTotal">
        {amount === undefined ? '-' : shortAmount(amount, intl)}
      </Text>
      <Text type="captionsmall" color={color} align="center">
        {intl.formatMessage({ id: 'savings.query.total' }).toUpperCase()}
      </Text>
      <PermissionGate.Toggle permissions={['createSaving']}>
        <Button
          type="outline"
          testID="newSavings"
          contrast={!disableButtonContrast}
          onPress={onPress}
          style={styles.button}
        >
          {intl.formatMessage({ id: 'savings.new.header' })}
        </Button>
      </PermissionGate.Toggle>
    </View>
  )
}
DSavingsQueryForeground.displayName = 'SavingsQueryForeground'

const styles = StyleSheet.create({
  foreground: { rowGap: spacings.xxs, padding: spacings.md },
  button: { marginTop: spacings.md },
})

export default inject(DSavingsQueryForeground)
