import dayjs from 'dayjs'
import { useState } from 'react'
import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import type { ValueOf } from '@/utils/valueOf'
import ProgressBar from './ProgressBar'
import Timer from './Timer'

const types = { TOP: 'top', BOTTOM: 'bottom' } as const

/** The dates are read once. */
type Props = {
  label?: string
  /** The bar's name for a screen reader, where it is not the label. */
  'aria-label'?: string
  creationDate: Date | string
  expirationDate: Date | string
  /** The bank's "now", which the phone's clock may not share. */
  systemDate?: Date | string
  /** Where the figures stand. A label puts them at the bottom. */
  type?: ValueOf<typeof types>
  onTimerDone?: () => void
}

/** A countdown with a bar that shrinks from a creation to an expiry. */
export function DProgressTimer({
  label,
  'aria-label': name = label,
  creationDate,
  expirationDate,
  systemDate,
  type = 'top',
  onTimerDone,
  style,
  theme,
}: Themed<Props, typeof styles>) {
  // Rounded up: whoever asks the bank at the end must not find the last second still running.
  const secondsFrom = (date?: Date | string) => Math.max(0, Math.ceil(dayjs(expirationDate).diff(date) / 1000) || 0)
  const [duration] = useState(() => secondsFrom(creationDate))
  const [remaining, setRemaining] = useState(() => secondsFrom(systemDate))
  const barFirst = Boolean(label) || type === 'bottom'

  const bar = (
    <ProgressBar
      height="xxs"
      max={duration}
      value={remaining}
      progressColor={theme.color('success')}
      aria-label={name}
      style={barFirst ? style.barBeside : style.barBelow}
    />
  )

  return (
    <View style={[style.container, style.parent]}>
      {barFirst && (
        <View style={style.row}>
          {label ? (
            <Text type="caption" color="dark-light" style={style.label}>
              {label}
            </Text>
          ) : null}
          {bar}
        </View>
      )}
      <Timer interval={remaining} onTimerDone={onTimerDone} onTimerCountdown={setRemaining} />
      {!barFirst && bar}
    </View>
  )
}
DProgressTimer.displayName = 'Progress.Timer'

const styles = () =>
  StyleSheet.create({
    container: { width: '100%' },
    row: { flexDirection: 'row', alignItems: 'center', paddingBottom: spacings.sm },
    label: { paddingRight: spacings.xs },
    barBeside: { flex: 1, width: 'auto' },
    barBelow: { marginTop: spacings.sm },
  })

export default Object.assign(inject(DProgressTimer, styles), { types })
