import { screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { press, settle } from '@/mocks/renderScreens'
import { renderWithState } from '@/mocks/renderWithState'
import { travelTo } from '@/mocks/travelTo'
import Text from '@/ui/base/Text'
import Calendar from './Calendar'
import CalendarModal from './CalendarModal'
import DatePicker from './DatePicker'
import Filter, { type FilterFormProps } from './Filter'
import FormCalendar from './FormCalendar'
import FormSchedule from './FormSchedule'
import type { DayRules } from './MonthCalendar'
import ScheduleModal from './ScheduleModal'
import { defaultSchedule } from './schedule'

// A Wednesday, late enough for UTC to be on another day in the west.
beforeEach(() => jest.setSystemTime(new Date(2026, 4, 20, 23, 30)))

test.each<{ rules: DayRules; open: number[] }>([
  { rules: {}, open: [19, 20, 21, 23] },
  { rules: { disablePast: true }, open: [20, 21, 23] },
  { rules: { disableFuture: true }, open: [19] },
  { rules: { disableWeekends: true, unavailableDates: ['2026-05-20'] }, open: [19, 21] },
  { rules: { disablePast: true, minDate: '2026-05-21', maxDate: '2026-05-22' }, open: [21] },
  { rules: { minDate: '2026-05-20T10:00:00', maxDate: '2026-05-21T10:00:00' }, open: [20, 21] },
])('under $rules only $open can be chosen', async ({ rules, open }) => {
  const chosen: string[] = []
  await renderInApp(<Calendar {...rules} onDayPress={({ dateString }) => chosen.push(dateString)} />)
  await press(...[19, 20, 21, 23].map(day => `day-2026-05-${day}`))
  expect(chosen).toEqual(open.map(day => `2026-05-${day}`))
})

test.each(['white', 'default'] as const)('in the %s look a closed day is fainter than an open one', async look => {
  await renderInApp(<Calendar calendarTheme={look} disablePast />)
  const [closed, open] = ['19', '21'].map(day => StyleSheet.flatten(screen.getByText(day).props.style).color)
  expect(closed).not.toBe(open)
})

test('the arrows stop at a closed past, and each of their presses and each change of month is reported', async () => {
  const heard: string[] = []
  await renderInApp(
    <Calendar
      disablePast
      onMonthChange={({ dateString }) => heard.push(dateString.slice(0, 7))}
      onPressArrowLeft={() => heard.push('left')}
      onPressArrowRight={() => heard.push('right')}
    />,
  )
  await press('previousMonth', 'day-2026-05-21', 'nextMonth', 'day-2026-05-31', 'previousMonth')
  await press('nextMonth', 'previousMonth')
  expect(heard).toEqual(['2026-06', 'right', '2026-05', '2026-06', 'right', '2026-05', 'left'])
})

test('the calendar dialog forgets an abandoned choice', async () => {
  const onDateSelection = jest.fn()
  const show = await renderWithState(true, (visible, setVisible) => (
    <CalendarModal
      title="Day"
      date="2026-05-21"
      isModalVisible={visible}
      onModalClose={() => setVisible(false)}
      onDateSelection={onDateSelection}
    />
  ))
  await press('day-2026-05-27', 'closeCalendarModal')
  await show(true)
  await press('schedule')
  expect(onDateSelection.mock.calls).toEqual([['2026-05-21']])
})

test('tomorrow is tomorrow also when the clocks skip the midnight of today', async () => {
  travelTo('Atlantic/Azores')
  jest.setSystemTime(new Date('2021-03-28T15:30'))
  await renderInApp(<FormCalendar title="Day" selectedDate="2021-03-29" onDateSelection={jest.fn()} />)
  expect(screen.getByTestId('openCalendarModal')).toHaveTextContent(/^Tomorrow, /)
})

const once = { periodId: 'unique', periodicity: expect.any(String) }
const monthly = { periodId: 'M', periodicity: 'Monthly' }

test.each([
  { name: 'a day', presses: ['day-2026-05-22'], schedule: { ...once, startDate: '2026-05-22' } },
  {
    name: 'a period',
    presses: ['Monthly'],
    says: /^Repeats from 20.05.2026 to 20.06.2026\. Frequency: Monthly/,
    schedule: { ...monthly, startDate: '2026-05-20', endDate: '2026-06-20' },
  },
  {
    name: 'a start after the end takes the end along',
    presses: ['Monthly', 'startDate', 'nextMonth', 'day-2026-06-25'],
    schedule: { ...monthly, startDate: '2026-06-25', endDate: '2026-06-25' },
  },
  {
    name: 'an end, whose calendar opens on its month',
    presses: ['Monthly', 'endDate', 'day-2026-06-25'],
    schedule: { ...monthly, startDate: '2026-05-20', endDate: '2026-06-25' },
  },
  {
    name: 'a past start is today when it runs once',
    presses: ['Monthly', 'startDate', 'day-2026-05-04', 'Once'],
    schedule: { ...once, startDate: '2026-05-20' },
  },
  {
    name: 'an order that cannot be dated runs today',
    uniqueIsToday: true,
    presses: ['Monthly', 'startDate', 'day-2026-05-28', 'Once'],
    schedule: { ...once, startDate: '2026-05-20' },
  },
])('schedule: $name', async ({ presses, says, schedule, uniqueIsToday }) => {
  const onChange = jest.fn()
  await renderInApp(
    <FormSchedule
      headerTitle="When"
      schedule={defaultSchedule()}
      periods={[{ id: 'M', description: 'Monthly' }]}
      uniqueIsToday={uniqueIsToday}
      onScheduleChange={onChange}
    />,
  )
  await press('openModal', ...presses)
  if (uniqueIsToday) expect(screen.queryByTestId('calendar')).toBeNull()
  else if (schedule.periodId === 'unique') expect(screen.getByTestId(`day-${schedule.startDate}`)).toBeSelected()
  if (says) expect(screen.getByText(says)).toBeOnTheScreen()
  await press('scheduleTransfer')
  expect(onChange.mock.calls).toEqual([[schedule]])
})

test('a schedule that no form holds shows what was chosen last', async () => {
  await renderInApp(<FormSchedule headerTitle="When" onScheduleChange={jest.fn()} />)
  expect(screen.getByRole('button', { name: 'When: 20/05/2026' })).toBeOnTheScreen()
  await press('openModal', 'day-2026-05-28', 'scheduleTransfer')
  expect(screen.getByRole('button', { name: 'When: 28/05/2026' })).toBeOnTheScreen()
})

test('the schedule dialog tells when it has gone, and needs nobody to listen', async () => {
  const onModalHide = jest.fn()
  const show = await renderWithState(true, visible => (
    <ScheduleModal
      headerTitle="When"
      periods={[{ id: 'M', description: 'Monthly' }]}
      isModalVisible={visible}
      onModalHide={onModalHide}
    />
  ))
  await press('scheduleTransfer', 'modalClose')
  expect(onModalHide).not.toHaveBeenCalled()
  await show(false)
  await settle()
  expect(onModalHide).toHaveBeenCalledTimes(1)
})

test('at a weekend today can be chosen again after another day, as no other day of it can', async () => {
  jest.setSystemTime(new Date(2026, 4, 23, 12))
  const [onSchedule, onDay] = [jest.fn(), jest.fn()]
  const schedule = { ...defaultSchedule(), startDate: '2026-05-25' }
  await renderInApp(
    <>
      <FormSchedule headerTitle="When" schedule={schedule} onScheduleChange={onSchedule} />
      <FormCalendar title="Day" selectedDate="2026-05-25" onDateSelection={onDay} />
    </>,
  )
  await press('openModal', 'day-2026-05-23', 'day-2026-05-24', 'scheduleTransfer')
  await press('openCalendarModal', 'day-2026-05-23', 'day-2026-05-24', 'schedule')
  expect(onSchedule).toHaveBeenCalledWith(expect.objectContaining({ startDate: '2026-05-23' }))
  expect(onDay).toHaveBeenCalledWith('2026-05-23')
})

test('what opens a calendar or a schedule has a name that begins with its label', async () => {
  await renderInApp(
    <>
      <FormCalendar title="Day" selectedDate="2026-05-22" onDateSelection={jest.fn()} />
      <FormSchedule headerTitle="When" schedule={defaultSchedule()} onScheduleChange={jest.fn()} />
    </>,
  )
  expect(screen.getAllByRole('button', { name: /^(Day: .*22|When: 20)\/05\/2026$/ })).toHaveLength(2)
})

test('a filter drops what was not applied, and returns to its start when reset', async () => {
  const [onFilter, onReset] = [jest.fn(), jest.fn()]
  await renderInApp(
    <Filter initialValues={{ day: 'none' }} onFilter={onFilter} onReset={onReset}>
      {({ values, setFieldValue }) => (
        <>
          <Text testID="value">{values.day}</Text>
          <Calendar onDayPress={({ dateString }) => setFieldValue('day', dateString)} />
        </>
      )}
    </Filter>,
  )
  await press('search', 'day-2026-05-04', 'modalClose', 'search')
  expect(screen.getByTestId('value')).toHaveTextContent('none')
  await press('day-2026-05-05', 'Filter', 'resetFilter', 'search')
  expect(onFilter.mock.calls).toEqual([[{ day: '2026-05-05' }]])
  expect(onReset).toHaveBeenCalledTimes(1)
  expect(screen.getByTestId('value')).toHaveTextContent('none')
})

test('a filter hands its values to the element that it is given', async () => {
  const onFilter = jest.fn()
  const Days = ({ values, setFieldValue }: Partial<FilterFormProps<{ day: string }>>) => (
    <Calendar selectedDate={values?.day} onDayPress={({ dateString }) => setFieldValue?.('day', dateString)} />
  )
  await renderInApp(
    <Filter initialValues={{ day: '2026-05-04' }} onFilter={onFilter} onReset={jest.fn()}>
      <Days />
    </Filter>,
  )
  await press('search')
  expect(screen.getByTestId('day-2026-05-04')).toBeSelected()
  await press('day-2026-05-05', 'Filter')
  expect(onFilter.mock.calls).toEqual([[{ day: '2026-05-05' }]])
})

test('a range moves on from its start to its end', async () => {
  const pickDate = jest.fn()
  await renderInApp(<DatePicker startDate={new Date(2026, 4, 1)} endDate={new Date(2026, 4, 9)} pickDate={pickDate} />)
  await press('dateFilter-left', 'day-2026-05-04', 'setDate', 'day-2026-05-12', 'setDate')
  expect(pickDate).toHaveBeenLastCalledWith({
    filters: { startDate: new Date(2026, 4, 4), endDate: new Date(2026, 4, 12) },
  })
})
