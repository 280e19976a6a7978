import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { UserInactivity } from '@/features/access/session/UserInactivity'
import { DConfirmationSelectorContainer } from '@/features/orders/confirmation/ConfirmationSelectorContainer'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { splash } from '@/platform/splash'
import { DBackHandlerContainer } from './BackHandlerContainer'
import { Private } from './Private'
import { Public } from './Public'

declare global {
  interface Routes {
    App: undefined
    Public: undefined
    Private: undefined
  }
}

/** Only one of the two exists at a time, and the one that is left starts anew. */
const Areas = createSwitchNavigator({
  Public: { screen: Public },
  Private: { screen: Private },
})

const longestSplash = 2000

function AppScreen() {
  // Home hides the splash screen when it has started. A slow start must show its loader, and a failed screen its error.
  useEffect(() => {
    const timer = setTimeout(splash.hide, longestSplash)
    return () => clearTimeout(timer)
  }, [])

  return (
    <View style={styles.screen}>
      <DBackHandlerContainer />
      <UserInactivity>
        <Areas />
      </UserInactivity>
      <DConfirmationSelectorContainer />
    </View>
  )
}
AppScreen.router = Areas.router

export const DRootRouter = createStackNavigator({ App: { screen: AppScreen } })

const styles = StyleSheet.create({ screen: { flex: 1 } })
