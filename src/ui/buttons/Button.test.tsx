/*
 * Checks the buttons by what a customer gets from them: how often a press counts, which name is
 * announced, and the corners, colours and widths that are drawn. Everything is rendered through
 * `renderInApp`, with an edition's `Provider` inside it where the theme matters. Time is moved on
 * by hand, because the debounce and the progress bar both depend on it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { contrastRatio } from '@/theme/legible'
import { Provider } from '@/theme/Provider'
import { scale } from '@/theme/scaling'
import { themeCreator } from '@/theme/themeCreator'
import { themes } from '@/theme/themes'
import Button from './Button'
import IconButton from './IconButton'

/**
 * Needs Jest's fake timers to be on. `act` lets React finish the updates that those timers cause
 * before the next check.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

// The pauses lie on either side of the debounce: a second press is dropped after 200 ms and
// counted after 600. The disabled case waits the full 600, so a zero there cannot be the
// debounce's doing.
test.each([
  { name: 'a double tap pays once', props: {}, pause: 200, presses: 1 },
  { name: 'a later press counts', props: {}, pause: 600, presses: 2 },
  { name: 'without the debounce every press counts', props: { debouncePress: false }, pause: 0, presses: 2 },
  { name: 'a disabled button takes none', props: { disabled: true }, pause: 600, presses: 0 },
])('$name', async ({ props, pause, presses }) => {
  const onPress = jest.fn()
  await renderInApp(
    <Button testID="pay" onPress={onPress} {...props}>
      Pay
    </Button>,
  )
  await fireEvent.press(screen.getByRole('button', { name: 'Pay' }))
  await wait(pause)
  await fireEvent.press(screen.getByRole('button', { name: 'Pay' }))
  expect(onPress).toHaveBeenCalledTimes(presses)
})

test('a button that each row has says which row it acts on', async () => {
  const row = { testID: 'row', about: 'Rent', onPress: () => {} }
  await renderInApp(
    <>
      <Button {...row}>Pay</Button>
      <IconButton {...row} name="delete" />
      <IconButton {...row} name="reuse" aria-label="Reuse" />
    </>,
  )
  // The name may sit under either prop on the rendered element, so both are looked at.
  const names = screen
    .getAllByTestId('row')
    .map(button => button.props['aria-label'] ?? button.props.accessibilityLabel)
  // The delete button is given no name, so its own comes from the translations; the pattern asks
  // only that some text stands before the row's.
  expect(names).toEqual(['Pay: Rent', expect.stringMatching(/^.+: Rent$/), 'Reuse: Rent'])
})

test('an edition with rounded buttons rounds them whatever the caller says', async () => {
  await renderInApp(
    <Provider theme={themeCreator(themes.pilo)}>
      <Button testID="pay" onPress={() => {}} rounded={false} />
    </Provider>,
  )
  expect(screen.getByTestId('pay')).toHaveStyle({ borderRadius: scale.vertical(48) })
})

test.each(Object.entries(themes))('in %s a link can be read on a tinted panel', async (_, edition) => {
  const theme = themeCreator(edition)
  await renderInApp(
    <Provider theme={theme}>
      <Button type="link" testID="retry" onPress={() => {}}>
        Retry
      </Button>
    </Provider>,
  )
  const { color } = StyleSheet.flatten(screen.getByText('Retry').props.style)
  // The tint is the one that `looks` matches a link's ink against.
  expect(contrastRatio(color, theme.color('primary', 'lighter'))).toBeGreaterThanOrEqual(4.5)
})

// Of 200, 15 of 60 is 50, and inverted 45 of 60 is 150. A counter past the duration stops at the
// full width, and a duration of 0 must give 0 instead of a division by zero.
test.each([
  { props: { duration: 60, counter: 15 }, width: 50 },
  { props: { duration: 60, counter: 15, invert: true }, width: 150 },
  { props: { duration: 60, counter: 90 }, width: 200 },
  { props: { duration: 0, counter: 15 }, width: 0 },
])('a progress button with $props fills $width of 200 once laid out', async ({ props, width }) => {
  await renderInApp(
    <Button.Progress testID="resend" {...props}>
      Resend
    </Button.Progress>,
  )
  const track = screen.getByRole('progressbar').parent
  // Nothing is laid out in a test, so the track has to be told its width before the bar can work
  // out its own.
  if (track) await fireEvent(track, 'layout', { nativeEvent: { layout: { width: 200 } } })
  await wait(1000)
  expect(screen.getByRole('progressbar')).toHaveStyle({ width })
})

test.each([
  { props: {}, says: 'Close' },
  { props: { label: 'Cancel' }, says: 'Cancel' },
  { props: { 'aria-label': 'Remove the filter' }, says: 'Remove the filter' },
])('an icon button with $props is announced as "$says"', async ({ props, says }) => {
  await renderInApp(<IconButton name="cross" onPress={() => {}} {...props} />)
  expect(screen.getByRole('button', { name: says })).toBeOnTheScreen()
})
