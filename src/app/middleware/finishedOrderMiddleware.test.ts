import { mockStore } from '@/mocks/mockStore'
import { navigate, openDrawer } from '@/navigation/actions'
import { createDrawerNavigator } from '@/navigation/createDrawerNavigator'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { getCurrentRoute, isDrawerOpen } from '@/navigation/getCurrentRoute'

const screen = () => null
const Flow = createStackNavigator({ SampleForm: { screen }, SampleStatus: { screen } })
const navigator = createDrawerNavigator(
  { SampleFlow: { screen: Flow }, SampleElsewhere: { screen } },
  { contentComponent: screen },
)

test.each([
  { isOrderFinished: true, shown: 'SampleForm' },
  { isOrderFinished: false, shown: 'SampleStatus' },
])(
  'the flow chosen again in the drawer shows its $shown (finished: $isOrderFinished)',
  ({ isOrderFinished, shown }) => {
    const { store } = mockStore({ navigator })
    const { dispatch, getState } = store
    for (const elsewhere of [[], [navigate('SampleElsewhere')]]) {
      const steps = [navigate('SampleStatus', { isOrderFinished }), openDrawer(), ...elsewhere, navigate('SampleFlow')]
      for (const step of steps) dispatch(step)
      expect(getCurrentRoute(getState().nav).routeName).toBe(shown)
      expect(isDrawerOpen(getState().nav)).toBe(false)
    }
  },
)
