import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { splash } from '@/platform/splash'
import { DBackHandlerContainer } from './BackHandlerContainer'
import { Private } from './Private'
import { Public } from './Public'

/** Only one of the two exists at a time, and the one that is left starts anew. */
const Areas = createSwitchNavigator({
  Public: { screen: Public },
  Private: { screen: Private },
})

function AppScreen() {
  useEffect(() => splash.hide(), [])

  return (
    <View style={styles.screen}>
      <DBackHandlerContainer />
      <Areas />
    </View>
  )
}
AppScreen.router = Areas.router

export const DRootRouter = createStackNavigator({ App: { screen: AppScreen } })

const styles = StyleSheet.create({ screen: { flex: 1 } })
