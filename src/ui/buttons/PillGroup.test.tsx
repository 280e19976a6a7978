/*
 * Checks that a group marks the chosen pill and reports presses on the others only.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { renderInApp } from '@/mocks/renderInApp'
import Pill from './Pill'
import PillGroup from './PillGroup'

test.each([
  { name: 'with none chosen, every enabled choice', selectedIndex: -1, picked: ['daily', 0, 'weekly', 1] },
  { name: 'only another choice', selectedIndex: 0, picked: ['weekly', 1] },
])('$name is reported', async ({ selectedIndex, picked }) => {
  const data = ['daily', 'weekly', 'never']
  const onChange = jest.fn()
  await renderInApp(
    <PillGroup
      data={data}
      selectedIndex={selectedIndex}
      onChange={onChange}
      renderItem={(label, active, onPress) => (
        <Pill label={label} testID={label} active={active} disabled={label === 'never'} onPress={onPress} />
      )}
    />,
  )
  // An index of -1 expects no selected pill and 0 expects one.
  expect(screen.queryAllByRole('button', { selected: true })).toHaveLength(selectedIndex + 1)
  for (const label of data) await fireEvent.press(screen.getByTestId(label))
  // Each call holds the option and its index, and `flat` strings them together. `selectedIndex`
  // stays fixed throughout, and the disabled "never" must not turn up.
  expect(onChange.mock.calls.flat()).toEqual(picked)
})
