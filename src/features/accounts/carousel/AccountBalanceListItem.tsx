import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import type { CurrentAccount } from '@/api/records/accounts'
import { useApplicationSize } from '@/platform/applicationSize'
import { inject, type Themed } from '@/theme/inject'
import Text from '@/ui/base/Text'
import { shortenCurrencyValue } from '@/utils/formatters'

type Props = {
  account: CurrentAccount
  /** For a dark background, unlike the other account widgets. */
  contrast?: boolean
}

const largestDisc = 240

/** An account's balance in a disc. */
export function DAccountBalanceListItem({
  account: { name, balance, currency, number },
  contrast,
  theme,
}: Themed<Props>) {
  const intl = useIntl()
  const side = Math.min(useApplicationSize().width / 1.875, largestDisc)
  const backgroundColor = contrast ? 'transparent' : theme.color('primary', 'lighter')
  const strong = contrast ? 'white' : 'dark'
  const faint = contrast ? 'white-disabled' : 'dark-light-solid'

  return (
    <View accessible style={[styles.disc, { width: side, minHeight: side, backgroundColor }]}>
      <Text type="footnote" color={faint} align="center" numberOfLines={2}>
        {name}
      </Text>
      <View style={styles.amount}>
        <Text type="title" color={strong} align="center" numberOfLines={0} maxGrowth={1.1}>
          {shortenCurrencyValue(balance, intl)}
        </Text>
        <Text type="footnote" color={strong}>
          {currency}
        </Text>
      </View>
      <Text type="footnote" color={faint} align="center" maxGrowth={1.3}>
        {number}
      </Text>
    </View>
  )
}
DAccountBalanceListItem.displayName = 'Account.Balance.List.Item'

// Plain lengths, as the disc itself follows the width alone: a long amount needs the room.
const styles = StyleSheet.create({
  disc: { alignSelf: 'center', justifyContent: 'center', padding: 16, borderRadius: largestDisc },
  amount: { alignItems: 'center', marginVertical: 8 },
})

export default inject(DAccountBalanceListItem)
