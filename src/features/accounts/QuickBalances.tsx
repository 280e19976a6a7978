import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import type { CurrentAccount } from '@/api/records/accounts'
import { useApplicationSize } from '@/platform/applicationSize'
import { useTheme } from '@/theme/Provider'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Carousel from '@/ui/lists/Carousel'
import { shortenCurrencyValue } from '@/utils/formatters'

const largestDisc = 240

/** A disc for each account, one at a time. */
export default function QuickBalances({ accounts }: { accounts: CurrentAccount[] }) {
  return (
    <Carousel
      testID="balances"
      data={accounts}
      renderItem={({ item }) => <DAccountBalanceListItem account={item} />}
      showPagination
    />
  )
}

function DAccountBalanceListItem({ account: { name, balance, currency, number } }: { account: CurrentAccount }) {
  const intl = useIntl()
  const side = Math.min(useApplicationSize().width / 1.875, largestDisc)
  const disc = { width: side, minHeight: side, backgroundColor: useTheme().color('primary', 'lighter') }

  return (
    <View accessible style={[styles.disc, disc]}>
      <Text type="footnote" color="dark-light-solid" align="center" numberOfLines={2}>
        {name}
      </Text>
      <View style={styles.amount}>
        <Text type="title" align="center" numberOfLines={0}>
          {shortenCurrencyValue(balance, intl)}
        </Text>
        <Text type="footnote">{currency}</Text>
      </View>
      <Text type="footnote" color="dark-light-solid" align="center">
        {number}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  disc: { alignSelf: 'center', justifyContent: 'center', padding: spacings.sm, borderRadius: largestDisc },
  amount: { alignItems: 'center', marginVertical: spacings.xs },
})
