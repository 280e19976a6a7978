import { useCallback, useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Divider from '@/ui/base/Divider'
import Text from '@/ui/base/Text'
import PillChoice from '@/ui/buttons/PillChoice'
import SearchField from '@/ui/form/SearchField'
import EmptyList from '@/ui/lists/EmptyList'
import ListFailure from '@/ui/lists/ListFailure'
import ScrollableList from '@/ui/lists/ScrollableList'
import ClosingHeader from '@/ui/screen/ClosingHeader'
import { useLoadOnce } from '@/ui/screen/useLoad'
import { getPaymentCategories } from '../actions'
import type { Payee } from '../types'
import PaymentSearchListItem from './PaymentSearchListItem'
import { useSearchedPayees } from './useSearchedPayees'

const searchPayees = (text: string, payees: Payee[]) =>
  payees.filter(({ id, name }) => [id, name].some(field => field?.toLowerCase().includes(text.toLowerCase())))

/** Finds an entity by its name, number or category, and hands it to the step that asked. */
export default function DPaymentEntitySearch() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { goBack } = useNavigation()
  const { paymentType, onSelect } = useParams<'PaymentEntitySearch'>()
  const categories = useAppSelector(state => state.payments.entities.categories)
  const [searchText, setSearchText] = useState('')
  const [category, setCategory] = useState<string>()
  const { load, payees } = useSearchedPayees(paymentType, category)
  // The search can do without them: it then has no pills.
  useLoadOnce(() => dispatch(getPaymentCategories()))

  const renderItem = useCallback(
    ({ item }: { item: Payee }) => {
      function choose() {
        onSelect(item)
        goBack()
      }
      return <PaymentSearchListItem item={item} onPress={choose} />
    },
    [onSelect, goBack],
  )
  const entities = intl.formatMessage({ id: 'payments.entities' })
  const pills = [
    { name: undefined, label: intl.formatMessage({ id: 'app.all' }) },
    ...categories.map(({ name, acronym }) => ({ name, label: acronym || name })),
  ]

  return (
    <>
      <ClosingHeader icon="search" title={intl.formatMessage({ id: 'app.search' })} />
      <ScrollableList
        data={searchPayees(searchText, payees)}
        keyExtractor={({ key }) => key}
        renderItem={renderItem}
        itemStyle={styles.item}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={
          <View style={styles.filters}>
            <SearchField
              placeholder={intl.formatMessage({ id: 'app.search' })}
              cancelButtonText={intl.formatMessage({ id: 'app.cancel' })}
              inputProps={{ textInputProps: { value: searchText, onChangeText: setSearchText } }}
            />
            <Divider />
            <Text type="captionsmall" color="dark-light">
              {entities.toUpperCase()}
            </Text>
            {categories.length > 0 && (
              <PillChoice
                aria-label={entities}
                options={pills}
                selectedIndex={pills.findIndex(({ name }) => name === category)}
                onChange={({ name }) => setCategory(name)}
              />
            )}
            {load.status === 'failed' && <ListFailure load={load} />}
          </View>
        }
        ListEmptyComponent={load.status === 'loaded' ? <EmptyList messageId="payments.entities.empty" /> : undefined}
      />
    </>
  )
}

const styles = StyleSheet.create({
  filters: { rowGap: spacings.sm, paddingHorizontal: spacings.md, paddingBottom: spacings.xs },
  item: { paddingHorizontal: spacings.md },
})
