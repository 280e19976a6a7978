import type { IntlShape } from 'react-intl'
import { number } from 'yup'
import type { TermDepositComponent } from '@/api/records/termDeposits'
import type { MessageId } from '@/i18n/messages'
import { amountRule } from '@/ui/form/amountRule'
import { formatAmount, rateText } from '@/utils/formatters'
import { validationMessages } from '@/utils/validationMessages'

/** The term in days, where the customer can't choose it. */
export const fixedDays = ({ minDays, maxDays }: TermDepositComponent) => (minDays === maxDays ? maxDays : undefined)

/** What a component offers. A fact that lacks one of its figures is left out. */
export function factsOf(component: TermDepositComponent, intl: IntlShape) {
  const { minAmount, maxAmount, minDays, maxDays, minRatePercentage, maxRatePercentage } = component
  const facts: { label: string; value: string }[] = []
  const add = (id: MessageId, value: string) => facts.push({ label: intl.formatMessage({ id }), value })

  if (typeof minAmount === 'number') add('requestSavings.component.amount.min', formatAmount(minAmount, intl))
  if (typeof maxAmount === 'number') add('requestSavings.component.amount.max', formatAmount(maxAmount, intl))
  if (typeof minDays === 'number' && typeof maxDays === 'number') {
    const range = intl.formatMessage({ id: 'requestSavings.component.days.value' }, { minDays, maxDays })
    add('requestSavings.component.days', minDays === maxDays ? String(maxDays) : range)
  }
  const [minTax, maxTax] = [rateText(minRatePercentage), rateText(maxRatePercentage)]
  if (minTax && maxTax) {
    const range = intl.formatMessage({ id: 'requestSavings.component.interest.value' }, { minTax, maxTax })
    add('requestSavings.component.interest', minTax === maxTax ? maxTax : range)
  }
  return facts
}

/** Without a minimum, any amount above zero. */
export function depositRule({ minAmount, maxAmount }: TermDepositComponent, intl: IntlShape) {
  const messages = validationMessages(intl)
  let rule = amountRule(intl)
  if (minAmount) rule = rule.min(minAmount, messages.minEqualAmount({ values: { min: formatAmount(minAmount, intl) } }))
  if (maxAmount === undefined) return rule
  return rule.max(maxAmount, messages.maxEqualAmount({ values: { max: formatAmount(maxAmount, intl) } }))
}

export function daysRule({ minDays, maxDays: max = Number.POSITIVE_INFINITY }: TermDepositComponent, intl: IntlShape) {
  const messages = validationMessages(intl)
  const min = minDays || 1
  // The text goes to the bank as it was typed, so "1e2" and "30.5" must not pass for a number of days.
  return number()
    .transform((days, typed) => (/^\d+$/.test(typed) ? days : Number.NaN))
    .typeError(messages.number())
    .min(min, messages.minEqualDays({ values: { min } }))
    .max(max, messages.maxEqualDays({ values: { max } }))
    .required(messages.required())
}
