import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import IconButton from '@/ui/buttons/IconButton'
import FormattedDate from '@/ui/dates/FormattedDate'
import ExchangeRateList from './ExchangeRateList'

/** The tab of one rate type. */
export default function DExchangeRateContainer() {
  const intl = useIntl()
  const { navigate, setParams } = useNavigation<'ExchangeRateTab'>()
  const { rateType, filterCurrency } = useParams<'ExchangeRateTab'>()
  const date = useAppSelector(state => state.exchange.date)

  const header = (
    <View style={styles.header}>
      <FormattedDate date={date} type="footnote" color="dark-light-solid" style={styles.date} />
      {filterCurrency ? (
        <Button type="rounded" testID="cleanSearch" onPress={() => setParams({ filterCurrency: null })}>
          {intl.formatMessage({ id: 'app.cleanSearch' })}
        </Button>
      ) : null}
      <IconButton
        testID="search"
        name="search"
        size="xs"
        onPress={() => navigate('ExchangeRateSearch', { rateType })}
      />
    </View>
  )

  return <ExchangeRateList rateType={rateType} filter={filterCurrency ?? ''} header={header} />
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: spacings.sm,
    paddingVertical: spacings.xxs,
    paddingHorizontal: spacings.sm,
  },
  date: { flex: 1 },
})
