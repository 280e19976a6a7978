import dayjs from 'dayjs'
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet } from 'react-native'
import Button from '@/ui/buttons/Button'
import CalendarModal from '@/ui/dates/CalendarModal'
import { today } from '@/ui/dates/days'
import FormGroup from '@/ui/form/FormGroup'
import { dayText, parseDate } from '@/utils/dateUtils'
import { addWorkdays, isWorkday } from './savingsPlanCalculator'

/** The day by which the goal is reached. The customer may choose any workday after today. */
export default function FinalDateLink({ date, onChange }: { date: string; onChange: (date: string) => void }) {
  const intl = useIntl()
  const [isModalVisible, setModalVisible] = useState(false)
  const label = intl.formatMessage({ id: 'savings.finalDate' })
  const day = parseDate(date)
  // A date that follows from the amount may be one that the calendar doesn't offer.
  const offered = day && isWorkday(day) ? day : addWorkdays(day ?? dayjs(), 1)

  return (
    <FormGroup label={label} alignLabel="right" last style={styles.half}>
      <Button.SelectLink testID="selectDate" label={label} onPress={() => setModalVisible(true)} style={styles.link}>
        {day ? intl.formatDate(day.toDate()) : '-'}
      </Button.SelectLink>
      <CalendarModal
        title={intl.formatMessage({ id: 'savings.goal.date' }).toUpperCase()}
        footnote={intl.formatMessage({ id: 'savings.date.message' })}
        confirmLabel={intl.formatMessage({ id: 'app.alert.confirm' })}
        date={dayText(offered)}
        unavailableDates={[today()]}
        isModalVisible={isModalVisible}
        onDateSelection={onChange}
        onModalClose={() => setModalVisible(false)}
      />
    </FormGroup>
  )
}

const styles = StyleSheet.create({ half: { flex: 1 }, link: { alignSelf: 'flex-end' } })
