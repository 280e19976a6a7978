import { Animated as Whole } from 'react-native'

/** The part of React Native's `Animated` that the first screen needs. In a browser the whole brings every kind of list. */
export const Animated: Pick<typeof Whole, 'Value' | 'View' | 'loop' | 'multiply' | 'timing'> = Whole

export declare namespace Animated {
  type Value = Whole.Value
  type AnimatedInterpolation<Output extends number | string> = Whole.AnimatedInterpolation<Output>
}
