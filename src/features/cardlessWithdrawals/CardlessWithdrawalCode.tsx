import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Text from '@/ui/base/Text'
import Title from '@/ui/base/Title'
import { spacingMask } from '@/utils/formatters'

export function DCardlessWithdrawalCode({ code, style }: Themed<{ code: string }, typeof styles>) {
  const intl = useIntl()
  return (
    <View style={[style.panel, style.parent]}>
      <Title type="caption" color="dark-light-solid" align="center" numberOfLines={2}>
        {intl.formatMessage({ id: 'cardless.code' }).toUpperCase()}
      </Title>
      <Text testID="withdrawalCode" type="largetitle" align="center" numberOfLines={0}>
        {spacingMask(String(code), 3)}
      </Text>
    </View>
  )
}
DCardlessWithdrawalCode.displayName = 'CardlessWithdrawal.Code'

const styles = (theme: Theme) =>
  StyleSheet.create({
    panel: {
      rowGap: spacings.xs,
      paddingVertical: spacings.md,
      paddingHorizontal: spacings.xs,
      borderRadius: spacings.xs,
      backgroundColor: theme.color('dark', 'lighter', 'secondary'),
    },
  })

export default inject(DCardlessWithdrawalCode, styles)
