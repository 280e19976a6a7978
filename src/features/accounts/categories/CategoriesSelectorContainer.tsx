import { useState } from 'react'
import { useIntl } from 'react-intl'
import { ScrollView } from 'react-native'
import { shallowEqual } from 'react-redux'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Pill from '@/ui/buttons/Pill'
import PillGroup from '@/ui/buttons/PillGroup'
import Radio from '@/ui/form/Radio'
import RadioList from '@/ui/form/RadioList'
import { useAttempt } from '@/ui/screen/useAttempt'
import { mapCategory } from './actions'
import { getCategoriesType, getCategory, getSubCategory, getUserCategories } from './selectors'
import type { Assignment, Genre } from './types'

/** A movement, what it is assigned to now, and the genre whose categories it may take. */
export type Classified = Assignment & { accountNumber: string; genre: Genre }

type Props = Classified & { onSubCategoryChange: () => void }

/** Choosing a category only shows its subcategories; choosing one of those assigns both. */
export function DCategoriesSelectorContainer({
  genre,
  accountNumber,
  movementId,
  categoryId,
  subcategoryId,
  onSubCategoryChange,
}: Props) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const [shownId, show] = useState(categoryId)
  const { items } = useAppSelector(state => getCategoriesType(state, genre))
  const shownName = useAppSelector(state => getCategory(state, shownId, intl).label)
  const subcategories = useAppSelector(state => getUserCategories(state)[shownId]?.subcategories) ?? []

  async function assign(id: number) {
    if (await attempt(dispatch(mapCategory(accountNumber, movementId, shownId, id)))) onSubCategoryChange()
  }

  return (
    <>
      <PillGroup
        aria-label={intl.formatMessage({ id: 'movement.category' })}
        data={items}
        selectedIndex={items.indexOf(shownId)}
        onChange={id => show(id)}
        renderItem={(id, active, onPress) => <DCategorySelectorContainer categoryId={id} {...{ active, onPress }} />}
        style={styles.spaced}
      />
      <ScrollView style={styles.fill}>
        <RadioList
          aria-label={shownName}
          data={subcategories}
          onChange={assign}
          // The mark follows the bank's answer and not the press, which may be refused.
          renderItem={(id, _, onPress) => (
            <DSubcategorySelectorContainer subcategoryId={id} active={id === subcategoryId} onPress={onPress} />
          )}
        />
      </ScrollView>
    </>
  )
}

type Choice = { active: boolean; onPress: () => void }

function DCategorySelectorContainer({ categoryId, ...choice }: Choice & { categoryId: number }) {
  const intl = useIntl()
  const { label, icon } = useAppSelector(state => getCategory(state, categoryId, intl), shallowEqual)
  return <Pill {...choice} testID={label} label={label} iconLeft={icon} />
}

function DSubcategorySelectorContainer({ subcategoryId, ...choice }: Choice & { subcategoryId: number }) {
  const intl = useIntl()
  const label = useAppSelector(state => getSubCategory(state, subcategoryId, intl).label)
  return <Radio {...choice} testID={label} label={label} style={styles.spaced} />
}

const styles = StyleSheet.create({ fill: { flex: 1 }, spaced: { padding: spacings.sm } })

export default DCategoriesSelectorContainer
