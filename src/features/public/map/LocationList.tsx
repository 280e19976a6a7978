/*
 * Draws a scrollable list of places as bordered cards and reports the pressed one through
 * `onItemPress`. Each row is a themed card around the name and street of its marker. The list
 * keeps no selection of its own: what a press means is up to the caller.
 */
import { useCallback } from 'react'
import type { MapMarker } from '@/api/records/branches'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import ScrollableList from '@/ui/lists/ScrollableList'
import { LocationItem } from './LocationItem'

type OnItemPress = { onItemPress(marker: MapMarker): void }

function DLocationCard({
  item,
  isLast,
  onItemPress,
  theme,
}: Themed<OnItemPress & { item: MapMarker; isLast: boolean }>) {
  return (
    <Card
      testID={`location-${item.id}`}
      type={isLast ? 'bordered-last' : 'bordered'}
      touch="highlight"
      underlayColor={theme.color('dark', 'lighter')}
      onPress={() => onItemPress(item)}
      style={styles.card}
    >
      <LocationItem name={item.name} address={item.address?.street} />
    </Card>
  )
}
DLocationCard.displayName = 'LocationList.Card'

const LocationCard = inject(DLocationCard)

export function LocationList({ locations, onItemPress }: OnItemPress & { locations: readonly MapMarker[] }) {
  // With three places this is 2, so the third card gets the `bordered-last` type. An empty list
  // gives -1, which no index equals.
  const last = locations.length - 1
  // Stays the same function until the last index or the handler changes, so a steady handler
  // spares the rows needless rendering.
  const renderItem = useCallback(
    ({ item, index }: { item: MapMarker; index: number }) => (
      <LocationCard item={item} isLast={index === last} onItemPress={onItemPress} />
    ),
    [last, onItemPress],
  )
  return (
    <ScrollableList
      data={locations}
      keyExtractor={({ id }) => String(id)}
      renderItem={renderItem}
      itemStyle={styles.row}
    />
  )
}

/**
 * The padding sits on the card and not on the row, so the touchable area reaches to the row's
 * edges.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: 0, paddingHorizontal: 0 },
  card: { paddingVertical: spacings.sm, paddingHorizontal: spacings.sm },
})
