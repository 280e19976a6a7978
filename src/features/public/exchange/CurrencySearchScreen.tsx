import { useState } from 'react'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import SearchableList from '@/ui/lists/SearchableList'
import SimpleList from '@/ui/lists/SimpleList'
import ExchangeRateList from './ExchangeRateList'
import { showOnly } from './rateTabs'
import { getCurrencies } from './selectors'

export default function DExchangeRateSearch() {
  const { dispatch, goBack } = useNavigation()
  const { rateType } = useParams<'ExchangeRateSearch'>()
  const currencies = useAppSelector(getCurrencies)
  const [query, setQuery] = useState('')
  const filter = query.trim().toUpperCase()

  const allCurrencies = (
    <SimpleList
      data={currencies}
      renderItem={({ currency, name }) => (
        <SimpleList.Item
          key={currency}
          item={{ id: currency, name: name ? `${currency} - ${name}` : currency }}
          onItemPress={() => dispatch(showOnly(rateType, currency))}
        />
      )}
    />
  )

  return (
    <SearchableList
      focused
      onChangeText={setQuery}
      onCancel={goBack}
      ListComponent={filter ? <ExchangeRateList rateType={rateType} filter={filter} /> : allCurrencies}
    />
  )
}
