import implementation from 'react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation'
import View from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedView'
import type { Animated as Declared } from './Animated'

export const Animated: typeof Declared = { ...implementation, View }
