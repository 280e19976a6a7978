import { type RefObject, useEffect, useRef } from 'react'
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import { nearestStop } from './nearestStop'
import { useBrowserSnapping } from './useBrowserSnapping'

type Props = ScrollViewProps & {
  ref: RefObject<ScrollViewInstance | null>
  /** One offset per child: where the row rests when that child is shown. */
  stops: number[]
  /** The row has come to rest at this stop. */
  onRest?: (stop: number) => void
  /** A finger or the mouse has taken hold of the row, or let go of it. */
  onHold?: (held: boolean) => void
}

// No event tells of the end of a scroll on all three platforms; a moment of silence at a stop does.
const silence = 120
const tolerance = 2

/** A row that is scrolled sideways by finger, mouse or wheel and rests only at its stops. */
export function SnapScroll({ ref, stops, onRest, onHold, onScroll, scrollEnabled = true, ...props }: Props) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const held = useRef(false)
  const unreported = useRef<number>(undefined)

  const reportRest = useSteadyCallback(() => {
    const offset = unreported.current
    // A browser's row tells of its last scroll even after it has gone, and then of the offset 0.
    if (!ref.current || held.current || offset === undefined) return
    unreported.current = undefined
    const stop = nearestStop(stops, offset)
    if (Math.abs((stops[stop] ?? 0) - offset) <= tolerance) onRest?.(stop)
  })
  const awaitRest = () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(reportRest, silence)
  }
  useEffect(() => () => clearTimeout(timer.current), [])

  const hold = (isHeld: boolean) => {
    held.current = isHeld
    onHold?.(isHeld)
    awaitRest()
  }
  useBrowserSnapping(ref, { stops, enabled: scrollEnabled, onHold: hold })

  return (
    <ScrollView
      ref={ref}
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToOffsets={stops}
      decelerationRate="fast"
      disableIntervalMomentum
      keyboardShouldPersistTaps="handled"
      scrollEnabled={scrollEnabled}
      scrollEventThrottle={16}
      onScroll={event => {
        unreported.current = event.nativeEvent.contentOffset.x
        awaitRest()
        onScroll?.(event)
      }}
      onTouchStart={() => hold(true)}
      onTouchEnd={() => hold(false)}
      // Android cancels the touch when it becomes a drag.
      onTouchCancel={() => hold(false)}
      onScrollBeginDrag={() => hold(true)}
      onScrollEndDrag={() => hold(false)}
      {...props}
    />
  )
}
