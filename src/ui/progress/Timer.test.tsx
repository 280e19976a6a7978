/*
 * Checks the countdown on fake timers, alone and inside `ProgressTimer`. `startTimer` gathers what
 * both callbacks report in one array, so the tests hold their order as well as their values. Sleep
 * is played by changing the application's state and moving the system time between the changes.
 */
import { act, screen } from '@testing-library/react-native'
import { become } from '@/mocks/become'
import { renderInApp } from '@/mocks/renderInApp'
import ProgressTimer from './ProgressTimer'
import Timer from './Timer'

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

async function startTimer(interval: number) {
  const reports: (number | 'done')[] = []
  await renderInApp(
    <Timer
      interval={interval}
      onTimerDone={() => reports.push('done')}
      onTimerCountdown={left => reports.push(left)}
    />,
  )
  return reports
}

// The starting number itself is not reported. At the end 'done' comes before the 0, and a count
// from 0 has nothing to tell. Five seconds pass, so that a report after the end would show.
test.each([
  { interval: 3, reports: [2, 1, 'done', 0] },
  { interval: 0, reports: [] },
])('a count from $interval reports $reports and no more', async ({ interval, reports }) => {
  const reported = await startTimer(interval)
  for (let second = 0; second < 5; second++) await pass(1)
  expect(reported).toEqual(reports)
})

// The first sleep leaves 120 - 100 = 20 seconds; the second outlasts them, and the count stops at
// 0.
test('time in which the phone slept counts too', async () => {
  const reports = await startTimer(120)
  for (const _ of ['once', 'twice']) {
    become('background')
    jest.setSystemTime(Date.now() + 100_000)
    await act(() => become('active'))
  }
  expect(reports).toEqual([20, 'done', 0])
})

test.each([
  { name: 'back', by: -600_000 },
  { name: 'forward', by: 600_000 },
])('a clock that is set $name changes nothing', async ({ by }) => {
  const reports = await startTimer(3)
  jest.setSystemTime(Date.now() + by)
  for (let second = 0; second < 3; second++) await pass(1)
  expect(reports).toEqual([2, 1, 'done', 0])
})

test('a clock that is set back while the application is away makes the count no longer', async () => {
  const reports = await startTimer(3)
  become('background')
  jest.setSystemTime(Date.now() - 600_000)
  // Until then, an iPhone's own timers stand still.
  jest.clearAllTimers()
  // With the timers cleared, only the change of state can set the ticks going again.
  await act(() => become('active'))
  for (let second = 0; second < 3; second++) await pass(1)
  expect(reports).toEqual([2, 1, 'done', 0])
})

// Whole days are dropped: 90061 seconds are a day of 86400 and 3661 more, which read as one hour,
// one minute and one second.
test.each([
  [3725, '01 : 02 : 05'],
  [59, '00 : 00 : 59'],
  [90_061, '01 : 01 : 01'],
])('%i seconds read %s', async (interval, text) => {
  await startTimer(interval)
  expect(screen.getByRole('timer')).toHaveTextContent(text)
})

// At 10:10 there are 1200 of 1800 seconds left, and a minute later 1140, or 63 percent. At 11:00
// the expiry is past, and the rest is held at 0.
test.each([
  { now: '10:10', shown: '00 : 19 : 00', share: 63 },
  { now: '11:00', shown: '00 : 00 : 00', share: 0 },
])("a minute after the bank's $now, half an hour from 10:00 has $shown left", async ({ now, shown, share }) => {
  const at = (time: string) => `2020-03-02T${time}:00`
  await renderInApp(<ProgressTimer creationDate={at('10:00')} expirationDate={at('10:30')} systemDate={at(now)} />)
  await pass(60)
  expect(screen.getByRole('timer')).toHaveTextContent(shown)
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: share })
})
