/*
 * Shows the line, donut, ring and area charts on small fixed data sets. The line and area charts
 * share one series of balances; the donut has its own slices and a selection kept in state.
 */
import { useState } from 'react'
import { useTheme } from '@/theme/Provider'
import Text from '@/ui/base/Text'
import { AreaChart, DonutChart, LineChart, RadialBar } from '@/ui/charts/Charts'
import IconBackground from '@/ui/charts/IconBackground'
import Specimen from '../Specimen'

const months = ['JAN', 'FEB', 'MAR', 'APR', 'MAY', 'JUN']
/**
 * The position becomes x, from 0 to 5, and lines up with `months`, so the two lists must keep the
 * same length and order. The negative value for MAY takes the line below zero.
 */
const balances = [1250, 980, 2100, 1720, -140, 2480].map((y, x) => ({ x, y }))
/**
 * The decimals are plain text, which works because the balances are whole numbers: 1250 gives
 * "1250.00 EUR".
 */
const labels = balances.map(({ y }) => `${y}.00 EUR`)
/**
 * The shares add up to 100, the `total` given to the donut. Home becomes x 0, y 46 and amount -46:
 * the sign is turned for the amount alone, while the size of the slice stays positive.
 */
const slices = Object.entries({ Home: 46, Food: 27, Travel: 14, Health: 8, Other: 5 }).map(([label, y], x) => ({
  x,
  y,
  amount: -y,
  percentage: y,
  label,
  icon: 'share',
}))

export default function Charts() {
  const theme = useTheme()
  // Holds the x of a slice, so 1 starts on Food. Pressing the selected slice again clears it, and
  // the centre then reads "Total".
  const [selected, setSelected] = useState<number | undefined>(1)
  const bars = {
    outerBar: { label: 'Assets', width: 10, color: theme.color('primary') },
    innerBar: { label: 'Liabilities', width: 10, color: theme.color('dark') },
  }
  return (
    <>
      <Specimen label="Line, on the gradient" gradient>
        <LineChart data={balances} tickFormat={months} labels={labels} />
      </Specimen>
      <Specimen label="Line, with a pictogram">
        <LineChart
          contrast
          data={balances}
          tickFormat={months}
          labels={labels}
          activeTooltipColor={theme.color('dark')}
          BackgroundComponent={<IconBackground icon="share" />}
        />
      </Specimen>
      <Specimen label="Donut">
        <DonutChart
          data={slices}
          total={100}
          popRatio={0.02}
          selected={selected}
          onSelection={x => setSelected(x === selected ? undefined : x)}
          renderCenter={slice => <Text type="headline">{slice?.label ?? 'Total'}</Text>}
        />
      </Specimen>
      <Specimen label="Empty donut">
        <DonutChart data={[]} width={120} popRatio={0.02} />
      </Specimen>
      <Specimen label="Rings, and debts alone">
        <RadialBar outerValue={7200} innerValue={2800} width={200} {...bars} />
        <RadialBar outerValue={0} innerValue={2800} width={200} {...bars} />
      </Specimen>
      <Specimen label="Area">
        <AreaChart data={balances} />
      </Specimen>
    </>
  )
}
