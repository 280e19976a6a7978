// The yardstick: the least that an Expo application can be.
import { registerRootComponent } from 'expo'
import { createElement } from 'react'
import { Text } from 'react-native'

registerRootComponent(() => createElement(Text, { testID: 'home' }, 'Empty'))
