import { useIntl } from 'react-intl'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { useAppSelector } from '@/reducers/hooks'
import Collapse from '@/ui/lists/Collapse'
import CategoriesSelectorContainer, { type Classified } from './CategoriesSelectorContainer'
import Category from './Category'
import { getCategory, getSubCategory } from './selectors'

type Props = Classified & {
  isOpen: boolean
  onToggle: (isOpen: boolean) => void
  style: StyleProp<ViewStyle>
  headerStyle: StyleProp<ViewStyle>
}

/** Names a movement's category, and folds out to choose another. */
export default function CategoryPanel({ isOpen, onToggle, style, headerStyle, ...movement }: Props) {
  const intl = useIntl()
  const icon = useAppSelector(state => getCategory(state, movement.categoryId, intl).icon)
  const label = useAppSelector(state => getSubCategory(state, movement.subcategoryId, intl).label)

  return (
    <Collapse
      testID="category"
      aria-label={`${intl.formatMessage({ id: 'movement.category' })}: ${label}`}
      collapsed={!isOpen}
      callback={collapsed => onToggle(!collapsed)}
      style={style}
      headerStyle={headerStyle}
      header={<Category name={icon} message={label} size="sm" style={isOpen && styles.unseen} />}
      content={<CategoriesSelectorContainer {...movement} onSubCategoryChange={() => onToggle(false)} />}
    />
  )
}

const styles = StyleSheet.create({ unseen: { opacity: 0 } })
