/// <reference types="expo/types" />

declare module 'node-forge/lib/forge' {
  import forge from 'node-forge'
  export default forge
}
/**
 * This module and the next have no body, so whatever is imported from them is `any` and goes
 * unchecked.
 */
declare module 'node-forge/lib/pki'
declare module 'node-forge/lib/sha1'

declare module 'react-dom' {
  export function createPortal(children: import('react').ReactNode, container: Element): import('react').ReactPortal
}

declare module 'react-native-web/dist/exports/InteractionManager' {
  // Other members have to be declared here before typed code can call them.
  const manager: { setDeadline(milliseconds: number): void }
  export default manager
}
declare module 'react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation' {
  import { Animated } from 'react-native'

  // `View` is left out here and typed by the AnimatedView module below.
  const implementation: Omit<typeof Animated, 'View'>
  export default implementation
}
declare module 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedView' {
  import { Animated } from 'react-native'
  export default Animated.View
}
