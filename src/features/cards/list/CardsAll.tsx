import { useState } from 'react'
import { useIntl } from 'react-intl'
import { SectionList, View } from 'react-native'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import SearchField from '@/ui/form/SearchField'
import { dismissingKeyboard } from '@/ui/lists/dismissingKeyboard'
import EmptyList from '@/ui/lists/EmptyList'
import CardsListItem from './CardsListItem'
import { getData } from './tabConfig'

export default function CardsAll() {
  const intl = useIntl()
  const theme = useTheme()
  const { navigate } = useNavigation()
  const { cards: config } = useParams<'CardsAll'>()
  const cards = useAppSelector(state => state.cards.entities.cards)
  const [search, setSearch] = useState('')

  return (
    <View style={[styles.page, { backgroundColor: theme.color('dark', 'lightest') }]}>
      <SearchField
        placeholder={intl.formatMessage({ id: 'app.search' })}
        cancelButtonText={intl.formatMessage({ id: 'app.cancel' })}
        inputProps={{ textInputProps: { value: search, onChangeText: setSearch } }}
        onCancel={() => setSearch('')}
        style={styles.search}
      />
      <SectionList
        {...dismissingKeyboard(undefined)}
        sections={getData(config, cards, search)}
        stickySectionHeadersEnabled={false}
        keyExtractor={({ number }) => number}
        renderSectionHeader={({ section }) => (
          <Text role="heading" type="caption" color="dark-light-solid" style={styles.section}>
            {intl.formatMessage({ id: `cards.${section.title}.section` })}
          </Text>
        )}
        renderItem={({ item, section }) => (
          <CardsListItem card={item} onPress={() => navigate(`Cards${section.title}`, { number: item.number })} />
        )}
        ListEmptyComponent={<EmptyList messageId="cards.empty" />}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { margin: spacings.sm, marginBottom: spacings.xs },
  section: { marginHorizontal: spacings.sm, marginVertical: spacings.xs },
})
