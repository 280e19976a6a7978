import type { IntlShape } from 'react-intl'
import type { Numeric } from '@/api/records/money'
import type { PaymentValue } from '@/api/records/payments'
import { zelboLimit } from '@/utils/businessConstants'
import { formatAmount } from '@/utils/formatters'

/** The least and the most that a rule allows, both included. Without a rule any amount is allowed. */
export function boundsOf(rule: PaymentValue | undefined) {
  const [min, max] = rule?.type === 'FIXED' ? [rule.value, rule.value] : [rule?.minValue, rule?.maxValue]
  return { min: Number(min) || 0, max: Number(max) || zelboLimit }
}

function allows(rule: PaymentValue, amount: Numeric) {
  const { min, max } = boundsOf(rule)
  return min <= Number(amount) && Number(amount) <= max
}

/** What the amount field holds once a rule is picked. */
export const amountOf = (rule: PaymentValue | undefined) => (rule?.type === 'FIXED' ? rule.value : 0)

export type AmountValues = { amount: Numeric; pickedVal?: PaymentValue }

/** A saved amount opens under a rule that allows it, a fixed one first. With none it stays only where it can be changed. */
export function startingValues(rules: PaymentValue[], saved?: Numeric): AmountValues {
  const amount = saved ?? amountOf(rules[0])
  const allowing = rules.filter(rule => allows(rule, amount))
  const pickedVal = allowing.find(({ type }) => type === 'FIXED') ?? allowing[0] ?? rules[0]
  const givesWay = allowing.length === 0 && pickedVal?.type === 'FIXED'
  return { amount: givesWay ? pickedVal.value : amount, pickedVal }
}

export function describeRule(rule: PaymentValue, intl: IntlShape) {
  if (rule.type === 'FIXED') return [formatAmount(rule.value, intl), rule.description].filter(Boolean).join(' - ')
  const [value1, value2] = [rule.minValue, rule.maxValue].map(bound => formatAmount(bound, intl))
  return intl.formatMessage({ id: 'payment.between' }, { value1, value2 })
}
