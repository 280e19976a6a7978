/*
 * Builds a stack navigator: `createNavigator` hands over the entries with the state, and
 * `StackPages` draws each page as a full-size card in the chosen colour. A custom transition turns
 * off the native animation, so that a page isn't moved twice.
 */
import { type ColorValue, View } from 'react-native'
import { createNavigator, type NavigatorOptions, type RouteTable } from './createNavigator'
import { Entering, type Transition } from './views/Entering'
import { StackPages } from './views/Pages'
import { RouteView } from './views/RouteView'

type Options<Name extends string> = NavigatorOptions<Name> & {
  /** The ground of every screen: white unless given. */
  cardColor?: ColorValue
  /** How a pushed screen comes in, in place of the phone's own animation. */
  transition?: Transition
}

export function createStackNavigator<Name extends string>(routes: RouteTable<Name>, options: Options<Name> = {}) {
  const { cardColor = 'white', transition } = options
  const card = { flex: 1, backgroundColor: cardColor }

  return createNavigator('stack', routes, options, (entries, state) => (
    <StackPages
      entries={entries}
      animated={!transition}
      draw={({ route, config }) => {
        const page = (
          <View style={card}>
            <RouteView route={route} config={config} />
          </View>
        )
        // The bottom route has no page beneath it to come in over, so it is drawn plainly,
        // whatever transition is set.
        if (!transition || route === state.routes[0]) return page
        return (
          <Entering transition={transition} stack={state.routes}>
            {page}
          </Entering>
        )
      }}
    />
  ))
}
