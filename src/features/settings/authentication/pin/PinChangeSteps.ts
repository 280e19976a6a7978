import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { Preset } from '@/navigation/routes'
import Scene from '@/ui/screen/Scene'
import { lazy } from '@/utils/lazy'

declare global {
  interface Routes {
    SettingsPinChangeStepZero: Preset<{ step: 1 }>
    SettingsPinChangeStepOne: Preset<{ step: 2 }>
    SettingsPinChangeStepTwo: Preset<{ step: 3 }>
  }
}

const Step = Scene(lazy(() => import('./PinChangeStepScreen')))

export const PinChangeSteps = createStackNavigator({
  SettingsPinChangeStepZero: { screen: Step, params: { step: 1 } },
  SettingsPinChangeStepOne: { screen: Step, params: { step: 2 } },
  SettingsPinChangeStepTwo: { screen: Step, params: { step: 3 } },
})
