import { act, fireEvent, screen } from '@testing-library/react-native'
import type { Navigator } from '@/navigation/createNavigator'
import { NavigationRoot } from '@/navigation/NavigationRoot'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import ErrorBoundary from '@/ui/screen/ErrorBoundary'
import type { MockOptions } from './mockStore'
import { renderInApp } from './renderInApp'

/**
 * Lets a second pass, in which screens load, modals come and go, and the canned bank answers, also what is asked for
 * in turn. That outlasts a button's guard against double presses.
 */
export async function settle() {
  for (let turn = 0; turn < 4; turn++) await act(() => jest.advanceTimersByTimeAsync(250))
}

/** Presses one after the other, and lets each press settle. */
export async function press(...testIDs: string[]) {
  for (const testID of testIDs) {
    await fireEvent.press(await screen.findByTestId(testID))
    await settle()
  }
}

/** Types each text into the field of its test id, and lets it settle. */
export async function fill(texts: Record<string, string>) {
  for (const [testID, text] of Object.entries(texts)) {
    await fireEvent.changeText(await screen.findByTestId(testID), text)
    await settle()
  }
}

/** Draws a navigator whose state the store keeps, as the application's is, and lets its first screen load. */
export async function renderScreens(navigator: Navigator, options?: Omit<MockOptions, 'navigator'>) {
  function Root() {
    const nav = useAppSelector(state => state.nav)
    return (
      <NavigationRoot navigator={navigator} state={nav} dispatch={useAppDispatch()} ErrorBoundary={ErrorBoundary} />
    )
  }
  const app = await renderInApp(<Root />, { ...options, navigator })
  await settle()
  return app
}
