/*
 * Renders saved beneficiaries as a sectioned list: a heading for each section, and a card with
 * avatar and name for each record. The sections come in already grouped and ordered and go to the
 * list unchanged. A tap hands the whole record back through onItemPress, so the caller needs no
 * lookup by id.
 */
import { memo, type ReactElement } from 'react'
import { SectionList } from 'react-native'
import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Avatar from '@/ui/base/Avatar'
import Card from '@/ui/base/Card'
import Text from '@/ui/base/Text'
import { initialOf } from './selectors'

type OnItemPress = (beneficiary: SavedBeneficiary) => void

type Props = {
  sections: readonly { title: string; data: readonly SavedBeneficiary[] }[]
  onItemPress: OnItemPress
  /**
   * The key must be given though its value may be undefined, so a caller has to decide what an
   * empty list shows.
   */
  ListEmptyComponent: ReactElement | undefined
}

export function DBeneficiariesList({ onItemPress, ...list }: Props) {
  return (
    <SectionList
      {...list}
      stickySectionHeadersEnabled={false}
      contentContainerStyle={styles.list}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Item item={item} onItemPress={onItemPress} />}
      renderSectionHeader={({ section }) => (
        <Text role="heading" type="footnote" color="dark-light" style={styles.letter}>
          {section.title}
        </Text>
      )}
    />
  )
}

/**
 * The memo compares the record and the handler by identity. A caller that passes a new onItemPress
 * on each render makes the rows render again too.
 */
const Item = memo(function Item({ item, onItemPress }: { item: SavedBeneficiary; onItemPress: OnItemPress }) {
  const borderColor = useTheme().color('dark', 'lighter')
  return (
    <Card
      type="flat"
      touch="opacity"
      testID={`beneficiary-${item.id}`}
      aria-label={item.name}
      onPress={() => onItemPress(item)}
      style={[styles.item, { borderColor }]}
    >
      <Avatar size="sm" letter={initialOf(item)} />
      <Text color="dark" numberOfLines={2} style={styles.name}>
        {item.name}
      </Text>
    </Card>
  )
})

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacings.md, paddingBottom: spacings.md },
  letter: { marginTop: spacings.sm, marginBottom: spacings.xxs },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: spacings.sm,
    marginVertical: spacings.xxs,
    padding: spacings.xs,
    borderWidth: 1,
    borderRadius: 3,
  },
  name: { flex: 1 },
})

/**
 * Object.assign returns the function it was given, so the named and the default export are one
 * component, and both carry Item.
 */
export default Object.assign(DBeneficiariesList, { Item })
