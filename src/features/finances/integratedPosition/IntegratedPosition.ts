import { createStackNavigator } from '@/navigation/createStackNavigator'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'

export const IntegratedPosition = createStackNavigator({
  IntegratedPosition: {
    screen: Scene(
      lazy(() => import('./IntegratedPositionScreen')),
      { barStyle: 'light-content' },
    ),
  },
})
