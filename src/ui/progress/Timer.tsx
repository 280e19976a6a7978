import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useIntl } from 'react-intl'
import { AppState, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { steadyClock } from '@/platform/steadyClock'
import Text, { type TextProps } from '@/ui/base/Text'

type Props = {
  /** Seconds, read once: a new count takes a new `key`. */
  interval: number
  /** Not called for a count that starts at 0. */
  onTimerDone?: () => void
  onTimerCountdown?: (secondsLeft: number) => void
  /** Counts without drawing anything. */
  noDisplay?: boolean
  textProps?: Omit<TextProps, 'children'>
  style?: StyleProp<ViewStyle>
}

/** Counts down by a clock, not by its own ticks, which stop while the application is in the background. */
export function DTimer({ interval, onTimerDone, onTimerCountdown, noDisplay, textProps, style }: Props) {
  const intl = useIntl()
  const [endsAt] = useState(() => steadyClock.now() + interval * 1000)
  const [counter, setCounter] = useState(interval)
  const told = useRef(interval)

  const count = useEffectEvent((secondsLeft: number) => {
    if (secondsLeft === told.current) return
    told.current = secondsLeft
    setCounter(secondsLeft)
    if (secondsLeft === 0) onTimerDone?.()
    onTimerCountdown?.(secondsLeft)
  })

  useEffect(() => {
    let nextTick: ReturnType<typeof setTimeout> | undefined
    function tick() {
      clearTimeout(nextTick)
      const left = Math.max(0, endsAt - steadyClock.now())
      if (left > 0) nextTick = setTimeout(tick, left % 1000 || 1000)
      count(Math.ceil(left / 1000))
    }
    tick()
    // An iPhone's timers wait for its clock: one set back meanwhile would hold the tick up for as long as it jumped.
    const wakeUps = AppState.addEventListener('change', tick)
    return () => {
      clearTimeout(nextTick)
      wakeUps.remove()
    }
  }, [endsAt])

  if (noDisplay) return null

  const ofTheDay = counter % (24 * 3600)
  // What carries no information is grey. The disabled ink of `dark` would leave the figures without their colons.
  const text = (content: string, disabled: boolean) => (
    <Text
      disabled={disabled}
      color={disabled ? 'dark-light' : 'dark'}
      numberOfLines={0}
      {...textProps}
      style={[styles.digits, textProps?.style]}
    >
      {content}
    </Text>
  )
  const part = (unit: number) =>
    text(intl.formatNumber(Math.floor(ofTheDay / unit) % 60, { minimumIntegerDigits: 2 }), ofTheDay < unit)

  return (
    <View accessible role="timer" style={[styles.row, style]}>
      {part(3600)}
      {text(' : ', true)}
      {part(60)}
      {text(' : ', true)}
      {part(1)}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline' },
  digits: { fontVariant: ['tabular-nums'] },
})

export default DTimer
