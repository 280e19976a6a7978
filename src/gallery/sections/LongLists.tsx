import { useRef, useState } from 'react'
import { View } from 'react-native'
import Card from '@/ui/base/Card'
import Text from '@/ui/base/Text'
import ListFailure from '@/ui/lists/ListFailure'
import ParallaxList from '@/ui/lists/ParallaxList'
import ScrollableList from '@/ui/lists/ScrollableList'
import SelectableList from '@/ui/lists/SelectableList'
import Specimen from '../Specimen'

const rowsUpTo = (length: number) => Array.from({ length }, (_, index) => ({ id: String(index + 1) }))
const operations = rowsUpTo(3)

const row = ({ id }: { id: string }) => (
  <Card type="bordered-last" style={{ padding: 16 }}>
    <Text type="callout">Row {id}</Text>
  </Card>
)

export default function LongLists() {
  const [rows, setRows] = useState(rowsUpTo(12))
  const [selected, select] = useState(['3', '1'])
  const tries = useRef(0)

  async function nextPage() {
    await new Promise(resolve => setTimeout(resolve, 1000))
    if (++tries.current % 2 === 0) throw new Error('Refused')
    setRows(rowsUpTo(rows.length + 12))
  }

  return (
    <>
      <Specimen label="Parallax; every second page fails" flush gradient style={{ height: 400 }}>
        <ParallaxList
          scrollViewComponent={ScrollableList<{ id: string }>}
          minHeight={48}
          ListHeaderComponent={
            <Text type="footnote" style={{ padding: 12 }}>
              A header that stays
            </Text>
          }
          renderForeground={() => (
            <View style={{ paddingVertical: 64 }}>
              <Text type="largetitle" color="white" align="center">
                1 250,00
              </Text>
            </View>
          )}
          testID="paged"
          data={rows}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => row(item)}
          infiniteScroll
          onEndReached={nextPage}
        />
      </Specimen>
      <Specimen label="Selectable, two at most" flush>
        <SelectableList
          data={operations}
          renderItem={row}
          isSelectable
          selected={selected}
          onSelectionChange={select}
          disabled={selected.length >= 2}
        />
      </Specimen>
      <Specimen label="A failed first page" flush>
        <ListFailure load={{ reload() {} }} />
      </Specimen>
    </>
  )
}
