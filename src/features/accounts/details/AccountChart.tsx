/*
 * Draws a balance history as a line chart under three buttons that choose days, weeks or months.
 * The chosen range is the only state: it picks the entries that go to `balancePoints`, the date
 * format of the ticks and the button that looks pressed. Ticks and labels are mapped from the same
 * sorted points as the line, so the three stay in step.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { BalanceReport } from '@/api/records/accounts'
import { inject, type Themed } from '@/theme/inject'
import { hasLargeText, StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import { LineChart } from '@/ui/charts/Charts'
import { parseDate } from '@/utils/dateUtils'
import { shortenCurrencyValue } from '@/utils/formatters'
import { balancePoints } from './balancePoints'

/**
 * A key of the report also serves as a key of `ranges` and as part of a message id, as in
 * `account.details.balance.days`. A new range needs an entry in both places and a button of its
 * own.
 */
type Range = keyof BalanceReport

/**
 * `tick` holds options for `intl.formatDate`; `as const` keeps their literal types, which that
 * call asks for.
 */
const ranges = {
  day: { testID: 'chartDayBalance', tick: { weekday: 'short' } },
  week: { testID: 'chartWeekBalance', tick: { day: 'numeric', month: 'numeric' } },
  month: { testID: 'chartMonthBalance', tick: { month: 'short' } },
} as const

type Props = {
  data: Partial<BalanceReport>
  /**
   * Read at the first render only; a later change of this prop doesn't move the selection.
   */
  initialRange?: Range
  /** For a light background. */
  contrast?: boolean
}

/** An account's balance over the last days, weeks or months. */
export function DAccountChart({
  data,
  initialRange = 'day',
  theme,
  contrast = theme.inkOnGradient === 'dark',
}: Themed<Props>) {
  const intl = useIntl()
  const [selection, select] = useState(initialRange)
  // Large text leaves the title no room beside the ranges.
  const isAbove = hasLargeText()
  const color = contrast ? 'dark' : 'white'
  const restingColor = contrast ? 'dark-light' : 'white-disabled'
  // A range that the report lacks counts as an empty list, which gives no points and a vertical
  // range from 0 to 1.
  const points = balancePoints(data[selection] ?? [])

  function tick(text: string) {
    const date = parseDate(text)
    // When the text gives no date the tick is left empty, so there is still one tick for each
    // point.
    const label = date ? intl.formatDate(date.toDate(), ranges[selection].tick) : ''
    // In Portugal even a short weekday is a whole word, too wide for its place.
    return selection === 'day' ? label.slice(0, 3) : label
  }

  // The number in the label counts the entries as they came, not the points drawn: six entries of
  // which one has no amount read as 6 above a line of five points.
  const button = (range: Range) => (
    <Button
      type="transparent"
      testID={ranges[range].testID}
      aria-pressed={range === selection}
      debouncePress={false}
      onPress={() => select(range)}
      style={styles.range}
    >
      <Text {...(range === selection ? { type: 'bodybold', color } : { type: 'callout', color: restingColor })}>
        {`${data[range]?.length ?? 0} ${intl.formatMessage({ id: `account.details.balance.${range}s` })}`}
      </Text>
    </Button>
  )

  return (
    <View>
      <View style={[styles.ranges, isAbove && styles.wrapping]}>
        <Text type="captionsmall" color={color} numberOfLines={2} style={[styles.title, isAbove && styles.above]}>
          {intl.formatMessage({ id: 'account.details.balance.average' }).toUpperCase()}
        </Text>
        {button('day')}
        {button('week')}
        {button('month')}
      </View>
      <LineChart
        {...points}
        tickFormat={points.data.map(({ date }) => tick(date))}
        labels={points.data.map(({ y }) => shortenCurrencyValue(y, intl))}
        contrast={contrast}
        activeTooltipColor={contrast ? theme.color('dark') : undefined}
      />
    </View>
  )
}
DAccountChart.displayName = 'AccountChart'

/**
 * `wrapping` and `above` work together for large text: the title takes the full width, and the
 * wrap then lets the buttons move to the next line.
 */
const styles = StyleSheet.create({
  ranges: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: spacings.xs },
  wrapping: { flexWrap: 'wrap' },
  title: { flexShrink: 1, opacity: 0.85 },
  above: { width: '100%' },
  range: { paddingHorizontal: 0 },
})

export default inject(DAccountChart)
