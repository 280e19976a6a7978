import { fireEvent, screen } from '@testing-library/react-native'
import { settle } from './renderScreens'

let clock = 0

/** A press that comes later than a button's guard against double presses lasts, however fast the test runs. */
export async function press(testID: string) {
  clock = Math.max(clock, Date.now()) + 1000
  const now = jest.spyOn(Date, 'now').mockReturnValue(clock)
  await fireEvent.press(screen.getByTestId(testID))
  now.mockRestore()
  await settle()
}
