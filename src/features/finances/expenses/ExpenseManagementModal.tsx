import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import { useAppSelector } from '@/reducers/hooks'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Pill from '@/ui/buttons/Pill'
import PillGroup from '@/ui/buttons/PillGroup'
import { LineChart } from '@/ui/charts/Charts'
import IconBackground from '@/ui/charts/IconBackground'
import Modal from '@/ui/layers/Modal'
import ListFailure from '@/ui/lists/ListFailure'
import ListGroup from '@/ui/lists/ListGroup'
import { ListModalHeader } from '@/ui/lists/ListModal'
import { shortenCurrencyValue } from '@/utils/formatters'
import { categoryLabel } from './categoryLabel'
import ExpenseAmount from './ExpenseAmount'
import { type Point, pointsOf } from './figures'
import { monthName } from './months'
import RuledList from './RuledList'
import type { MonthlyFigures } from './types'

/** The id of the pill that stands for the totals. */
export const allCategories = -1

type HistoryProps = {
  data: readonly MonthlyFigures[]
  isIncome: boolean
  selectedCategoryId: number
  onCategoryPress: (categoryId: number) => void
}

type Props = HistoryProps & {
  isModalVisible: boolean
  onModalClose: () => void
  /** Given when the history could not be loaded. */
  onRetry?: () => void
}

export default function DExpenseManagementModal({ isModalVisible, onModalClose, onRetry, ...history }: Props) {
  const title = useIntl().formatMessage({ id: 'expenses.modal.title' })
  return (
    <Modal modalVisible={isModalVisible} aria-label={title} onModalClose={onModalClose} onModalHide={onModalClose}>
      <ListModalHeader title={title} onModalClose={onModalClose} />
      {onRetry ? <ListFailure load={{ reload: onRetry }} /> : <History {...history} />}
    </Modal>
  )
}

function History({ data, isIncome, selectedCategoryId, onCategoryPress }: HistoryProps) {
  const intl = useIntl()
  const { categories, expenses, revenue } = useAppSelector(state => state.categories)
  const offered = (isIncome ? revenue : expenses).items.flatMap(id => categories[id] ?? [])
  // One that the catalogue lacks has no pill, and what "All" stands over must be the totals.
  const category = offered.find(({ id }) => id === selectedCategoryId)
  const points = pointsOf(data, isIncome, category?.id)

  return (
    <ScrollView alwaysBounceVertical={false}>
      <PillGroup
        aria-label={intl.formatMessage({ id: 'movement.category' })}
        data={[{ id: allCategories, name: 'all' }, ...offered]}
        selectedIndex={category ? offered.indexOf(category) + 1 : 0}
        onChange={({ id }) => onCategoryPress(id)}
        renderItem={({ id, name }, active, onPress) => (
          <Pill
            testID={name}
            label={categoryLabel(name, intl)}
            iconLeft={id === allCategories ? undefined : name}
            iconSize="sm"
            {...{ active, onPress }}
          />
        )}
        style={styles.pills}
      />
      <DExpenseManagementModalChart data={points} backgroundIcon={category?.name} />
      <DExpenseManagementModalList data={points} isIncome={isIncome} />
    </ScrollView>
  )
}

// The x axis runs a step past the last month, which makes the margin on that side.
const chartPadding = { left: 48, right: 0, top: 44, bottom: 36 }

function DExpenseManagementModalChart({ data, backgroundIcon }: { data: Point[]; backgroundIcon?: string }) {
  const intl = useIntl()
  const theme = useTheme()
  return (
    <View style={styles.chart}>
      <LineChart
        contrast
        data={data}
        domain={{ x: [0, data.length], y: [0, Math.max(1, ...data.map(({ y }) => y))] }}
        padding={chartPadding}
        chartTheme={{ axis: { tickLabels: 'dark-light' } }}
        tickFormat={data.map(({ id }) => monthName(id, 'short', intl))}
        labels={data.map(({ amount }) => shortenCurrencyValue(amount, intl))}
        activeTooltipColor={theme.color('primary')}
        BackgroundComponent={<IconBackground icon={backgroundIcon} />}
      />
    </View>
  )
}

function DExpenseManagementModalList({ data, isIncome }: { data: Point[]; isIncome: boolean }) {
  const intl = useIntl()
  return (
    <RuledList
      items={data}
      renderItem={({ id, amount }) => (
        <View testID={`month-${id}`}>
          <ListGroup.Item row label={monthName(id, 'long', intl)}>
            <ExpenseAmount amount={amount} color={isIncome ? 'success' : 'dark'} />
          </ListGroup.Item>
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({
  pills: { paddingHorizontal: spacings.md },
  chart: { marginHorizontal: spacings.md, marginBottom: spacings.sm },
})
