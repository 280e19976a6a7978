import { addNetworkStateListener } from 'expo-network'
import { connectivity } from './connectivity'

test('only a loss and a return are told, not a change of network', () => {
  const told: boolean[] = []
  connectivity.subscribe(connected => told.push(connected))
  const report = jest.mocked(addNetworkStateListener).mock.lastCall?.[0]
  for (const isConnected of [true, true, false, false, true, true]) report?.({ isConnected })
  expect(told).toEqual([false, true])
})
