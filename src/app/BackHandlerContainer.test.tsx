import { act } from '@testing-library/react-native'
import { BackHandler } from 'react-native'
import { Setup } from '@/features/access/setup/Setup'
import { renderInApp } from '@/mocks/renderInApp'
import { navigate } from '@/navigation/actions'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { DBackHandlerContainer } from './BackHandlerContainer'

const screen = () => null
const navigator = createStackNavigator({ Home: { screen }, Setup: { screen: Setup }, SampleSetupOfSavings: { screen } })

test.each([
  { from: 'SetupPin', leaves: true, shown: 'SetupPin' },
  { from: 'SampleSetupOfSavings', leaves: false, shown: 'Home' },
] as const)('back on $from leaves the application: $leaves', async ({ from, leaves, shown }) => {
  const listen = jest.spyOn(BackHandler, 'addEventListener')
  const { store } = await renderInApp(<DBackHandlerContainer />, { navigator })
  await act(async () => store.dispatch(navigate(from)))

  const isHandled = await act(async () => listen.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 }))
  expect([!isHandled, getCurrentRoute(store.getState().nav).routeName]).toEqual([leaves, shown])
})

test('back does nothing under the loader', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener')
  const { store } = await renderInApp(<DBackHandlerContainer />, { navigator, state: { requests: ['SAMPLE'] } })
  await act(async () => store.dispatch(navigate('SampleSetupOfSavings')))

  const isHandled = await act(async () => listen.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 }))
  expect([isHandled, getCurrentRoute(store.getState().nav).routeName]).toEqual([true, 'SampleSetupOfSavings'])
})
