/*
 * Shows which payment option was ordered, with its percentage or its amount. The `type` of the
 * option selects the wording, the second value and the step count together.
 */
import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { formatAmount, formatRate } from '@/utils/formatters'
import OperationsSummary from '../operations/OperationsSummary'

export default function DCardsPaymentOptionSummary() {
  const intl = useIntl()
  const { card, option } = useParams<'CardsPaymentOptionsSummary'>()
  // Narrows the option as well: a recurring one carries `newPaymentOption`, the other an `amount`.
  // The count of 2 or 3 agrees with what the first step announced.
  const isRecurring = option.type === 'recurring'
  const type = intl.formatMessage({ id: `cards.payment-option.${isRecurring ? 'permanent' : 'currentMonth'}` })

  return (
    <OperationsSummary
      titleId="cards.operations.payment-option"
      steps={isRecurring ? 2 : 3}
      card={card}
      rows={[
        [
          { labelId: 'cards.operations.payment-option', value: type },
          isRecurring
            ? { labelId: 'cards.payment-option.payment', value: formatRate(option.newPaymentOption, intl) }
            : { labelId: 'app.amount', value: formatAmount(option.amount, intl) },
        ],
      ]}
    />
  )
}
