import { StyleSheet, View } from 'react-native'
import { useTheme } from '@/theme/Provider'
import { scale } from '@/theme/scaling'
import Text from '@/ui/base/Text'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'
import { chosen } from '@/ui/buttons/Pill'
import { type CalendarTheme, THEMES } from './calendarThemes'

type Props = {
  number: number
  label?: string
  calendarTheme: CalendarTheme
  selected: boolean
  closed: boolean
  isToday?: boolean
  dot?: boolean
  /** Within a period, of which it may be the first day, the last, or both. */
  band?: { starts: boolean; ends: boolean }
  onPress: () => void
  testID: string
}

const side = Math.min(scale.vertical(32), 40)

/** A seventh of a row of days. */
export default function DayCell({
  number,
  label,
  calendarTheme,
  selected,
  closed,
  isToday,
  dot,
  band,
  onPress,
  testID,
}: Props) {
  const theme = useTheme()
  const look = THEMES[calendarTheme](theme)
  const restingInk = closed ? look.closedInk : look.ink

  return (
    <Touchable.Opacity
      testID={testID}
      aria-label={label}
      {...{ [chosen]: selected }}
      disabled={closed}
      debouncePress={false}
      onPress={onPress}
      style={styles.cell}
    >
      {band && (
        <View
          style={[styles.band, { backgroundColor: look.band }, band.starts && styles.start, band.ends && styles.end]}
        />
      )}
      <View
        style={[
          styles.disc,
          isToday && { borderColor: look.selection },
          selected && { backgroundColor: look.selection },
        ]}
      >
        <Text
          type="callout"
          color={selected ? look.selectedInk : restingInk}
          disabled={closed && !selected}
          maxGrowth={1.2}
        >
          {number}
        </Text>
        {dot && <View style={[styles.dot, { backgroundColor: theme.color('success') }]} />}
      </View>
    </Touchable.Opacity>
  )
}

export const dayWidth = '14.28%'

const round = side / 2

const styles = StyleSheet.create({
  cell: { width: dayWidth, height: minimumTarget, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: side,
    height: side,
    borderRadius: round,
    borderWidth: 1,
    borderColor: 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
  },
  band: { position: 'absolute', left: 0, right: 0, height: side },
  start: { left: '50%', marginLeft: -round, borderTopLeftRadius: round, borderBottomLeftRadius: round },
  end: { right: '50%', marginRight: -round, borderTopRightRadius: round, borderBottomRightRadius: round },
  dot: { position: 'absolute', top: 2, right: 0, width: 6, height: 6, borderRadius: 3 },
})
