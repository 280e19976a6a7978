import dayjs from 'dayjs'
import { today } from '@/ui/dates/days'
import { type MovementType, movementTypes } from '@/utils/businessConstants'
import { dayText } from '@/utils/dateUtils'
import type { MovementConditions } from '../types'

export type FilterValues = {
  /** Only those that the customer has picked. The others follow from today: see `withDays`. */
  startDate?: string
  endDate?: string
  /** As typed. */
  minAmount: string
  maxAmount: string
  description: string
  transactionType: MovementType
}

export const addDays = (day: string, count: number) => dayText(dayjs(day).add(count, 'day'))

export const initialFilter: FilterValues = {
  minAmount: '',
  maxAmount: '',
  description: '',
  transactionType: movementTypes.ALL,
}

/** The end stays where it is, unless the new start is further from it than a search may span. */
export const endForStart = (startDate: string, endDate?: string, period = Number.POSITIVE_INFINITY) =>
  Math.abs(dayjs(endDate).diff(startDate, 'day')) > period ? addDays(startDate, period) : endDate

/** As shown and asked for: where no days are picked, they are the search period up to today, if there is one. */
export function withDays(values: FilterValues, period?: number): FilterValues {
  if (period === undefined) return values
  const { startDate = addDays(today(), -period), endDate = today() } = values
  return { ...values, startDate, endDate: endForStart(startDate, endDate, period) }
}

/** A point or a comma parts the decimals. Where a text has both, the first kind groups the thousands. */
function amountOf(text: string) {
  const plain = text.replace(/\s|\.(?=.*,)|,(?=.*\.)/g, '').replace(',', '.')
  return /^-?(\d+\.?\d*|\.\d+)$/.test(plain) ? Number(plain) : undefined
}

export function conditionsOf(values: FilterValues, period?: number): MovementConditions {
  const { startDate, endDate } = withDays(values, period)
  return {
    initialDate: startDate,
    finalDate: endDate,
    minAmount: amountOf(values.minAmount),
    maxAmount: amountOf(values.maxAmount),
    description: values.description || undefined,
    transactionType: values.transactionType === movementTypes.ALL ? undefined : values.transactionType,
  }
}
