import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { CategoryAmount } from '@/api/records/expenses'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon from '@/ui/base/Icon'
import Line from '@/ui/base/Line'
import Text from '@/ui/base/Text'
import { categoryLabel } from './categoryLabel'
import ExpenseAmount from './ExpenseAmount'
import RuledList from './RuledList'

export default function DExpenseManagementList({ expenses }: { expenses: readonly CategoryAmount[] }) {
  return <RuledList items={expenses} renderItem={category => <DExpenseManagementListItem {...category} />} />
}

function DExpenseManagementListItem({ name, amount }: CategoryAmount) {
  const intl = useIntl()
  return (
    <View testID={`category-${name}`} style={styles.row}>
      <View style={styles.icon}>
        <Icon name={name} size="sm" color="primary" />
      </View>
      <Line beside={<ExpenseAmount amount={amount} />} style={styles.category}>
        <Text type="caption" color="dark-light" numberOfLines={2}>
          {categoryLabel(name, intl)}
        </Text>
      </Line>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  // Not every category has an icon.
  icon: { minWidth: spacings.md },
  category: { flex: 1 },
})
