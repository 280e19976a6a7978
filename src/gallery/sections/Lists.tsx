import { useState } from 'react'
import Text from '@/ui/base/Text'
import Collapse from '@/ui/lists/Collapse'
import EmptyList from '@/ui/lists/EmptyList'
import OptionsList from '@/ui/lists/OptionsList'
import SearchableList from '@/ui/lists/SearchableList'
import SimpleList from '@/ui/lists/SimpleList'
import TabView from '@/ui/lists/TabView'
import TreeList from '@/ui/lists/TreeList'
import Specimen from '../Specimen'

const currencies = ['EUR - Euro', 'GBP - Pound sterling', 'USD - US dollar'].map(name => ({
  id: name.slice(0, 3),
  name,
}))
const months = ['May', 'June', 'July', 'August', 'September', 'October']
const headers = months.map((title, index) => ({ title, disabled: index === 0 || index === months.length - 1 }))
const options = ['Personal data', 'Security and authentication', 'Not allowed', 'A smaller option']

const currencyList = (data: typeof currencies, pick: (item: { name: string }) => void = () => {}) => (
  <SimpleList
    data={data}
    renderItem={item => <SimpleList.Item key={item.id} item={item} onItemPress={pick} />}
    ListEmptyComponent={<EmptyList messageId="movements.empty" />}
  />
)

export default function Lists() {
  const [position, setPosition] = useState(3)
  const [query, setQuery] = useState('')
  const [isOpen, setOpen] = useState(true)
  const accounts = [
    { id: 'current', title: 'Current accounts', isSelected: true },
    { id: 'term', title: 'Term deposits', state: 'new' },
  ]

  return (
    <>
      <Specimen label="Collapsible section">
        <Collapse header={<Text>Closed at first</Text>} content={<Text type="footnote">Its content</Text>} />
        <Collapse
          collapsed={false}
          header={<Text>Open at first</Text>}
          content={<Text type="footnote">Its content</Text>}
        />
      </Specimen>
      <Specimen label="Tab view" flush style={{ height: 120 }}>
        <TabView headers={headers} position={position} onChange={setPosition}>
          <Text align="center">Swipe {months[position + 1]}</Text>
        </TabView>
      </Specimen>
      <Specimen label="Tree" flush>
        <TreeList
          data={[
            { id: 'accounts', title: 'Accounts', items: accounts, isOpen, onItemPress: () => setOpen(!isOpen) },
            { id: 'cards', title: 'Cards', state: 'soon' },
          ]}
        />
      </Specimen>
      <Specimen label="Tree entry on a dark ground" flush gradient>
        <TreeList.Item id="transfers" title="Transfers" contrast />
      </Specimen>
      <Specimen label="Options" flush style={{ height: 330 }}>
        <OptionsList
          data={options}
          renderItem={(title, isLast, index) => (
            <OptionsList.Item
              key={title}
              testID={`option${index}`}
              {...{ title, isLast }}
              disabled={index === 2}
              isSubOption={isLast}
              onPress={() => {}}
            />
          )}
        />
      </Specimen>
      <Specimen label="Searchable, over simple lists" flush style={{ height: 300 }}>
        <SearchableList
          onChangeText={setQuery}
          listTitle="Currencies"
          lastSearches={currencies}
          lastResults={pick => currencyList(currencies, pick)}
          ListComponent={currencyList(currencies.filter(({ name }) => name.includes(query)))}
          FilterComponent={currencyList(currencies)}
        />
      </Specimen>
    </>
  )
}
