import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network'
import { connectivity } from './connectivity'

const told: string[] = []
const report = (isConnected: boolean) => jest.mocked(addNetworkStateListener).mock.lastCall?.[0]({ isConnected })

beforeEach(() => {
  told.length = 0
  jest.setSystemTime(0)
})

test('a start without a network is told at once', async () => {
  jest.mocked(getNetworkStateAsync).mockResolvedValueOnce({ isConnected: false })
  connectivity.subscribe(connected => told.push(`${connected ? 'back' : 'lost'} ${Date.now() / 1000}`))
  await jest.advanceTimersByTimeAsync(0)
  report(true)
  expect(told).toEqual(['lost 0', 'back 0'])
})

test.each([
  { name: 'one network replaces another', lost: [0], back: [1.5], tells: [] },
  { name: 'a network goes', lost: [0], back: [9], tells: ['lost 2', 'back 9'] },
  { name: 'a loss is reported twice', lost: [0, 1.5], back: [9], tells: ['lost 2', 'back 9'] },
  { name: 'the next network goes, too', lost: [0, 1.5], back: [1, 9], tells: ['lost 3.5', 'back 9'] },
])('$name: $tells', ({ lost, back, tells }) => {
  for (const second of lost) setTimeout(report, second * 1000, false)
  for (const second of back) setTimeout(report, second * 1000, true)
  jest.advanceTimersByTime(20_000)
  expect(told).toEqual(tells)
})
