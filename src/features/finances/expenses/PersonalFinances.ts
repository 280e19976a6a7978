import { createStackNavigator } from '@/navigation/createStackNavigator'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'

export const PersonalFinances = createStackNavigator({
  PersonalFinances: {
    screen: Scene(
      lazy(() => import('./ExpenseManagement')),
      { barStyle: 'light-content' },
    ),
  },
})
