import { AppState } from 'react-native'
import { become } from '@/mocks/become'
import { signsOfLife } from '@/platform/signsOfLife'
import { watchActivity } from './watchActivity'

beforeEach(() => {
  become('active')
  jest.setSystemTime(0)
})

function start(tellBank = async () => {}) {
  const events: string[] = []
  const note = (event: string) => void events.push(`${event} ${Date.now() / 1000}`)
  jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} })
  const stop = watchActivity({
    sessionTimeout: 30_000,
    onActivity() {
      note('alive')
      return tellBank()
    },
    onReturn: () => note('back'),
    onInactivity: () => note('end'),
  })
  return { stop, events }
}

const runUntil = (second: number) => jest.advanceTimersByTime(second * 1000 - Date.now())

test.each([
  { name: 'no touch', touches: [], events: ['end 30'] },
  { name: 'one touch', touches: [1], events: ['alive 15', 'end 31'] },
  { name: 'later touches of a period give no time', touches: [1, 14], events: ['alive 15', 'end 31'] },
  { name: 'a touch in every period', touches: [5, 20, 35], events: ['alive 15', 'alive 30', 'alive 45', 'end 65'] },
  { name: 'a touch after the end', touches: [31], events: ['end 30'] },
])('$name', ({ touches, events }) => {
  const watch = start()
  for (const second of touches) {
    runUntil(second)
    signsOfLife.notice()
  }
  runUntil(200)
  expect(watch.events).toEqual(events)
})

test.each([
  { name: 'coming back late', clock: 40, next: 'return', events: ['end 40'] },
  { name: 'a late touch', clock: 40, next: 'touch', events: ['end 40'] },
  { name: 'a late heartbeat', clock: 40, events: ['end 55'] },
  { name: 'coming back in time', clock: 20, next: 'return', events: ['back 20', 'end 30'] },
  { name: 'a clock set back', clock: -100, next: 'return', events: ['back -100', 'alive -85', 'end -70'] },
])('after the timers have slept, the clock decides: $name', ({ clock, next, events }) => {
  const watch = start()
  signsOfLife.notice()
  become('background')
  jest.setSystemTime(clock * 1000)
  if (next === 'return') become('active')
  if (next === 'touch') signsOfLife.notice()
  runUntil(200)
  expect(watch.events).toEqual(events)
})

test('a phone that slept before the application heard that it was left ends the session, too', () => {
  const watch = start()
  jest.setSystemTime(40_000)
  become('background')
  become('active')
  expect(watch.events).toEqual(['end 40'])
})

test('a clock that is set while the customer is there ends nothing', () => {
  const watch = start()
  jest.setSystemTime(100_000)
  signsOfLife.notice()
  runUntil(200)
  expect(watch.events).toEqual(['alive 115', 'end 130'])
})

test('a bank that could not be told is told again soon, which gives the customer no more time', async () => {
  let failures = 2
  const watch = start(() => (failures-- > 0 ? Promise.reject(new Error('No network')) : Promise.resolve()))
  signsOfLife.notice()
  await jest.advanceTimersByTimeAsync(200_000)
  expect(watch.events).toEqual(['alive 15', 'alive 16.5', 'alive 18', 'end 30'])
})

test('a stopped watch leaves no timer behind', async () => {
  const watch = start(() => Promise.reject(new Error('No network')))
  signsOfLife.notice()
  await jest.advanceTimersByTimeAsync(15_000)
  watch.stop()
  signsOfLife.notice()
  expect(jest.getTimerCount()).toBe(0)
})
