import { useIntl } from 'react-intl'
import { inject, type Themed } from '@/theme/inject'
import Text, { type TextProps } from '@/ui/base/Text'
import type { DateValue } from '@/utils/dateUtils'
import { parseDateTimes, parseRelativeDate } from '@/utils/formatters'

const formats = { day: 'timeOfDay', week: 'timeOfWeek', year: 'timeOfYear' } as const

type Props = Omit<TextProps, 'children'> & {
  date: DateValue
  /** The time for today, "yesterday", the weekday within this week, else the date. */
  relative?: boolean
  /** The time, the weekday or the date. */
  format?: keyof typeof formats
}

export function DFormattedDate({ date, relative, format = 'year', theme: _theme, ...text }: Themed<Props>) {
  const intl = useIntl()
  return (
    <Text type="caption" color="dark-light" {...text}>
      {relative ? parseRelativeDate(date, intl).date : parseDateTimes(date, intl)[formats[format]]}
    </Text>
  )
}
DFormattedDate.displayName = 'FormattedDate'

export default inject(DFormattedDate)
