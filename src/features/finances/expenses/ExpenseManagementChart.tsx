/*
 * Draws one month's figures as a donut with a label and an amount in its centre, arrows to the
 * neighbouring months and a switch between expenses and income. The period and the side belong to
 * the parent and change through its setters; the selected slice is the only state kept here.
 * Pressing a slice changes what the centre shows, and pressing the centre hands that slice's
 * category to the parent.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Touchable from '@/ui/base/Touchable'
import IconButton from '@/ui/buttons/IconButton'
import { DonutChart } from '@/ui/charts/Charts'
import OptionSwitch from '@/ui/form/OptionSwitch'
import { categoryLabel } from './categoryLabel'
import ExpenseAmount from './ExpenseAmount'
import { type Side, slicesOf } from './figures'
import { monthName, periodAt, startingPeriod } from './months'

type Props = {
  /** Names what the figures are of. When it changes, no slice is selected. */
  subject: string
  side: Side
  /**
   * An index from 0 to startingPeriod; the arrows offer no step beyond either end.
   */
  currentPeriod: number
  setCurrentPeriod: (period: number) => void
  isIncome: boolean
  setIsIncome: (isIncome: boolean) => void
  /** With the category of the selected slice, if there is one. */
  onTotalPress: (categoryId?: number) => void
}

export default function DExpenseManagementChart({
  subject,
  side,
  currentPeriod,
  setCurrentPeriod,
  isIncome,
  setIsIncome,
  onTotalPress,
}: Props) {
  const intl = useIntl()
  // The selection is stored with the subject it was made for, and by category id instead of
  // position, so it still finds its slice if the same subject's slices come in another order.
  const [selection, select] = useState<{ subject: string; categoryId?: number }>({ subject })
  // Setting state while rendering makes React render again at once, before the old selection can
  // be seen under the new figures. The new state holds the new subject, so the condition is false
  // the next time and the loop ends.
  if (selection.subject !== subject) select({ subject })

  const data = slicesOf(side).map(slice => ({ ...slice, label: categoryLabel(slice.category.name, intl) }))
  // With nothing selected, or a category that has no slice now, this is undefined and the centre
  // falls back to the total.
  const selected = data.find(({ category }) => category.id === selection.categoryId)

  // The button is left out for a month out of range: at period 0 the previous one would be -1, and
  // at startingPeriod the next one is too high. The view around it is drawn regardless, so the
  // donut keeps its place and width.
  const arrow = (testID: string, name: string, period: number) => (
    <View style={styles.arrow}>
      {period >= 0 && period <= startingPeriod && (
        <IconButton
          {...{ testID, name }}
          aria-label={monthName(periodAt(period).start, 'long', intl)}
          color="primary"
          noBackground
          noGutter
          debouncePress={false}
          onPress={() => setCurrentPeriod(period)}
        />
      )}
    </View>
  )

  // A press on the slice that is already selected clears the selection: with slice 2 selected,
  // pressing 2 stores undefined, while pressing 1 stores the id of data[1]. This needs each
  // slice's x to equal its position in the data.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        {arrow('previous', 'chevron-left', currentPeriod - 1)}
        <View style={styles.donut}>
          <DonutChart
            data={data}
            total={side.total}
            popRatio={0.02}
            selected={selected?.x}
            onSelection={x => select({ subject, categoryId: x === selected?.x ? undefined : data[x]?.category.id })}
            renderCenter={() => (
              <DExpenseManagementChartCenter
                label={selected?.label ?? intl.formatMessage({ id: 'expenses.total' })}
                amount={selected?.amount ?? side.total}
                onPress={() => onTotalPress(selected?.category.id)}
              />
            )}
          />
        </View>
        {arrow('next', 'chevron-right', currentPeriod + 1)}
      </View>
      <OptionSwitch
        active={isIncome}
        onChange={setIsIncome}
        leftLabel={intl.formatMessage({ id: 'expenses.expenses' })}
        rightLabel={intl.formatMessage({ id: 'expenses.income' })}
      />
    </View>
  )
}

type CenterProps = { label: string; amount: number; onPress: () => void }

/**
 * Label and amount form one press target. The amount's growth is capped at 1.1 because the centre
 * has a fixed share of the donut to fit in.
 */
function DExpenseManagementChartCenter({ label, amount, onPress }: CenterProps) {
  return (
    <Touchable.WithoutFeedback testID="chartCenter" onPress={onPress} style={styles.center}>
      <Text type="caption" color="dark-light" align="center" numberOfLines={2}>
        {label}
      </Text>
      <ExpenseAmount amount={amount} type="headline" maxGrowth={1.1} />
    </Touchable.WithoutFeedback>
  )
}

/**
 * The arrows take 14% of the row each, which leaves 72% to the donut.
 */
const styles = StyleSheet.create({
  block: { rowGap: spacings.xs, paddingVertical: spacings.xs },
  row: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: '14%' },
  donut: { flex: 1 },
  center: { width: '50%', height: '36%', alignItems: 'center', justifyContent: 'center', rowGap: spacings.xxs },
})
