import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import DayCell from './DayCell'

type Props = {
  /** What the day is chosen for. */
  label?: string
  selected: number
  onPress: (day: number) => void
  disabledDays?: readonly number[]
  style?: StyleProp<ViewStyle>
}

const days = Array.from({ length: 31 }, (_, index) => index + 1)

/** A day of any month. */
export function DCalendarDayPicker({
  label,
  selected,
  onPress,
  disabledDays = [],
  style,
}: Themed<Props, typeof styles>) {
  return (
    <View style={[style.grid, style.parent]}>
      {days.map(day => (
        <DayCell
          key={day}
          testID={`day-${day}`}
          number={day}
          label={label && `${label}: ${day}`}
          calendarTheme="white"
          selected={day === selected}
          closed={disabledDays.includes(day)}
          onPress={() => onPress(day)}
        />
      ))}
    </View>
  )
}
DCalendarDayPicker.displayName = 'Calendar.DayPicker'

const styles = () => StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } })

export default inject(DCalendarDayPicker, styles)
