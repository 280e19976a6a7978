import type { ReactElement } from 'react'
import { useIntl } from 'react-intl'
import type { ExchangeRate, ExchangeRateType } from '@/api/records/exchangeRates'
import { useAppSelector } from '@/reducers/hooks'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Card from '@/ui/base/Card'
import Text from '@/ui/base/Text'
import EmptyList from '@/ui/lists/EmptyList'
import ListGroup from '@/ui/lists/ListGroup'
import ScrollableList from '@/ui/lists/ScrollableList'
import ExchangeRateIcon from './ExchangeRateIcon'
import { getRates } from './selectors'

type Props = {
  rateType: ExchangeRateType
  /** A part of the currency's code. */
  filter: string
  header?: ReactElement
}

function DExchangeRateList({ rateType, filter, header, style }: Themed<Props, typeof listStyles>) {
  const rates = useAppSelector(state => getRates(state, rateType.type, filter))
  return (
    <ScrollableList
      data={rates}
      keyExtractor={({ currency }) => currency}
      renderItem={renderRate}
      ListHeaderComponent={header}
      ListEmptyComponent={<EmptyList messageId="exchange.empty" />}
      style={style.list}
      itemStyle={style.item}
    />
  )
}
DExchangeRateList.displayName = 'ExchangeRateList'

const listStyles = (theme: Theme) =>
  StyleSheet.create({
    list: { backgroundColor: theme.color('dark', 'lightest') },
    item: { paddingHorizontal: spacings.sm },
  })

const renderRate = ({ item }: { item: ExchangeRate }) => <DExchangeRateListItem {...item} />

function DExchangeRateListItem({ currency, buy, sell }: ExchangeRate) {
  return (
    <Card testID={`rate-${currency}`} style={styles.card}>
      <Price labelId="exchange.buy" rate={buy} />
      <Price labelId="exchange.sell" rate={sell} />
      <ExchangeRateIcon currency={currency} type="outline" textType="captionsmall" />
    </Card>
  )
}
DExchangeRateListItem.displayName = 'ExchangeList.Item'

/** Three decimals at most would leave two digits of a small rate, or fewer, and no difference between buy and sell. */
const digitsOf = (rate: number) =>
  rate > 0 && rate < 0.1 ? { maximumSignificantDigits: 3 } : { minimumFractionDigits: 2 }

function Price({ labelId, rate }: { labelId: 'exchange.buy' | 'exchange.sell'; rate: number }) {
  const intl = useIntl()
  return (
    <ListGroup.Item label={intl.formatMessage({ id: labelId })} color="dark-light-solid" style={styles.price}>
      <Text type="bodybold" numberOfLines={0}>
        {Number.isFinite(rate) ? intl.formatNumber(rate, digitsOf(rate)) : '-'}
      </Text>
    </ListGroup.Item>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs, padding: spacings.sm },
  price: { flex: 1 },
})

export default inject(DExchangeRateList, listStyles)
