import type { RefObject } from 'react'
import type { ScrollViewInstance } from 'react-native'

export type UseBrowserSnapping = (
  ref: RefObject<ScrollViewInstance | null>,
  options: { stops: number[]; enabled: boolean; onHold: (held: boolean) => void },
) => void

// A phone's scroll view snaps by itself and knows no mouse.
export const useBrowserSnapping: UseBrowserSnapping = () => {}
