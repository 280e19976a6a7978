import dayjs from 'dayjs'
import { use } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { Question } from '@/ui/base/Question'
import Pill from '@/ui/buttons/Pill'

type Props = { selected: number; disabledWeekdays: readonly number[]; onPress: (weekday: number) => void }

const weekdays = [0, 1, 2, 3, 4, 5, 6]

/** From Sunday on. */
export default function WeekdayPicker({ selected, disabledWeekdays, onPress }: Props) {
  const intl = useIntl()
  return (
    <View role="group" aria-label={use(Question)} style={styles.week}>
      {weekdays.map(weekday => {
        const date = dayjs().day(weekday).toDate()
        const label = intl.formatDate(date, { weekday: 'narrow' }).toLowerCase()
        return (
          <Pill
            key={weekday}
            testID={label}
            label={label}
            aria-label={intl.formatDate(date, { weekday: 'long' })}
            active={weekday === selected}
            disabled={disabledWeekdays.includes(weekday)}
            onPress={() => onPress(weekday)}
            style={styles.day}
          />
        )
      })}
    </View>
  )
}

const side = 36

const styles = StyleSheet.create({
  week: { flexDirection: 'row', justifyContent: 'space-between' },
  day: { minWidth: side, minHeight: side, paddingHorizontal: 0, borderRadius: side },
})
