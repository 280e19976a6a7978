import { fireEvent, screen } from '@testing-library/react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { DonutChart, LineChart, RadialBar } from './drawings'

test.each([
  { outerValue: 300, innerValue: 100, read: /Assets 75\s?%, Debts 25\s?%/ },
  { outerValue: 0, innerValue: 100, read: /Assets 0\s?%, Debts 100\s?%/ },
  { outerValue: 0, innerValue: 0, read: /Assets 0\s?%, Debts 0\s?%/ },
])('rings of $outerValue and $innerValue', async ({ read, ...values }) => {
  await renderInApp(<RadialBar width={200} outerBar={{ label: 'Assets' }} innerBar={{ label: 'Debts' }} {...values} />)
  expect(screen.getByLabelText(read)).toBeOnTheScreen()
})

test('a point can be read, and a press opens and closes its tooltip', async () => {
  await renderInApp(<LineChart width={300} data={[{ x: 0, y: 5 }]} tickFormat={['May']} labels={['€5']} />)
  const tooltip = () => screen.queryByTestId('chartTooltip', { includeHiddenElements: true })
  await fireEvent.press(screen.getByLabelText('May: €5'))
  expect(tooltip()).not.toBeNull()
  await fireEvent.press(screen.getByLabelText('May: €5'))
  expect(tooltip()).toBeNull()
})

test('the texts of a point are made from the point, not from its place', async () => {
  const data = [{ x: 7, y: 5, currency: 'EUR' }]
  const labels = (point: object) => `in ${'currency' in point && point.currency}`
  await renderInApp(<LineChart width={300} data={data} tickFormat={x => `Day ${x}`} labels={labels} />)
  expect(screen.getByLabelText('Day 7: in EUR')).toBeOnTheScreen()
})

test.each([
  { name: 'a slice of 8 %', locationX: 110, locationY: 20, selected: [[0]] },
  { name: 'the large slice', locationX: 100, locationY: 180, selected: [[1]] },
  { name: 'a slice under 8 %', locationX: 90, locationY: 20, selected: [] },
  { name: 'the hole', locationX: 100, locationY: 110, selected: [] },
])('a touch on $name selects $selected', async ({ selected, ...nativeEvent }) => {
  const onSelection = jest.fn()
  const data = [8, 84.1, 7.9].map((y, x) => ({ x, y, amount: -y, percentage: x ? y : undefined, label: `Part ${x}` }))
  await renderInApp(<DonutChart width={200} data={data} total={-100} onSelection={onSelection} />)
  await fireEvent(screen.getByTestId('donutRing'), 'responderRelease', { nativeEvent })
  expect(onSelection.mock.calls).toEqual(selected)
  expect(screen.getAllByRole('button')).toHaveLength(2)
})
