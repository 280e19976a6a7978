import { Image, ScrollView } from 'react-native'
import type { CurrencyInfo } from '@/api/records/exchangeRates'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { inject, type Themed } from '@/theme/inject'
import { hasLargeText, StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import GridLayout from '@/ui/base/GridLayout'
import Text from '@/ui/base/Text'
import Touchable from '@/ui/base/Touchable'
import { useAttempt } from '@/ui/screen/useAttempt'
import { getExchangeRates } from './actions'
import { getCurrencies } from './selectors'

/** The choice of the base currency. */
export default function DExchangeRateSelectCurrencyContainer() {
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const { goBack } = useNavigation()
  const { isPublic, coreVersion } = useParams<'ExchangeRateSelect'>()
  const currencies = useAppSelector(getCurrencies)

  async function pick(currency: string) {
    if (await attempt(dispatch(getExchangeRates({ baseCurrency: currency, coreVersion })))) goBack()
  }

  return (
    <ScrollView bounces={false}>
      <GridLayout
        data={currencies.map(item => ({ id: item.currency, item }))}
        columns={hasLargeText() ? 2 : 3}
        renderItem={({ id, item }) => <Cell item={item} isPublic={isPublic} onPress={() => pick(id)} />}
      />
    </ScrollView>
  )
}

type CellProps = { item: CurrencyInfo; isPublic: boolean; contrast?: boolean; onPress: () => void }

function ExchangeRateSelectCurrencyItem({
  item: { currency, name, flag },
  isPublic,
  contrast,
  onPress,
  theme,
}: Themed<CellProps>) {
  const color = isPublic || contrast ? 'dark' : theme.inkOnGradient
  return (
    <Touchable.Opacity testID={`currency-${currency}`} onPress={onPress} style={styles.cell}>
      {flag ? <Image aria-hidden source={{ uri: flag }} resizeMode="contain" style={styles.flag} /> : null}
      <Text type="headline" color={color}>
        {currency}
      </Text>
      <Text type="caption" color={color} align="center" numberOfLines={2}>
        {name}
      </Text>
    </Touchable.Opacity>
  )
}
ExchangeRateSelectCurrencyItem.displayName = 'ExchangeRateSelectCurrencyItem'

const Cell = inject(ExchangeRateSelectCurrencyItem)

const styles = StyleSheet.create({
  cell: {
    flexGrow: 1,
    alignItems: 'center',
    rowGap: spacings.xxs,
    paddingVertical: spacings.md,
    paddingHorizontal: spacings.xs,
  },
  flag: { width: 48, height: 24, marginBottom: spacings.xxs },
})
