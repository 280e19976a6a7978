import dayjs from 'dayjs'
import { today } from '@/ui/dates/days'
import { type MovementType, movementTypes } from '@/utils/businessConstants'
import { dayText } from '@/utils/dateUtils'
import type { MovementConditions } from '../types'

export type FilterValues = {
  /** Without a search period there are none until the customer picks some. */
  startDate?: string
  endDate?: string
  /** As typed. */
  minAmount: string
  maxAmount: string
  description: string
  transactionType: MovementType
}

export const addDays = (day: string, count: number) => dayText(dayjs(day).add(count, 'day'))

export const initialFilter = (movementSearchPeriod?: number): FilterValues => ({
  ...(movementSearchPeriod !== undefined && {
    startDate: addDays(today(), -movementSearchPeriod),
    endDate: today(),
  }),
  minAmount: '',
  maxAmount: '',
  description: '',
  transactionType: movementTypes.ALL,
})

/** The end stays where it is, unless the new start is further from it than a search may span. */
export const endForStart = (startDate: string, endDate?: string, period = Number.POSITIVE_INFINITY) =>
  Math.abs(dayjs(endDate).diff(startDate, 'day')) > period ? addDays(startDate, period) : endDate

/** A point or a comma parts the decimals. Where a text has both, the first kind groups the thousands. */
function amountOf(text: string) {
  const plain = text.replace(/\s|\.(?=.*,)|,(?=.*\.)/g, '').replace(',', '.')
  return /^-?(\d+\.?\d*|\.\d+)$/.test(plain) ? Number(plain) : undefined
}

export const conditionsOf = (values: FilterValues): MovementConditions => ({
  initialDate: values.startDate,
  finalDate: values.endDate,
  minAmount: amountOf(values.minAmount),
  maxAmount: amountOf(values.maxAmount),
  description: values.description || undefined,
  transactionType: values.transactionType === movementTypes.ALL ? undefined : values.transactionType,
})
