/*
 * Lets the user order a new limit for a credit card, in two steps with the summary as the second.
 * The card's details supply the bounds that validate the typed limit, and the maximum is also
 * shown as the field's caption. A valid limit becomes a number and is dispatched along with the
 * routes that follow the order.
 */
import { type IntlShape, useIntl } from 'react-intl'
import { object } from 'yup'
import { useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch } from '@/reducers/hooks'
import InputAmountField from '@/ui/form/InputAmountField'
import Step from '@/ui/form/Step'
import { shortenCurrencyValue } from '@/utils/formatters'
import { validationMessages } from '@/utils/validationMessages'
import { updateCreditCardLimit } from '../actions'
import { anyAmountRule } from '../operations/anyAmountRule'
import CardBanner from '../operations/CardBanner'
import { orderRoutes } from '../operations/operationRoutes'
import type { BankCardDetails } from '../types'

/**
 * The minimum itself is refused while the maximum is accepted: with 500 and 3000, 500.00 fails,
 * 3000.00 passes and 3000.01 fails. Without a minimum the limit must still be above 0.
 */
function limitRule({ minimumLimit: min = 0, maximumLimit: max }: BankCardDetails, intl: IntlShape) {
  const messages = validationMessages(intl)
  const rule = anyAmountRule(intl).moreThan(min, messages.minAmount({ values: { min } }))
  // Compared with undefined, not tested for truth, so that a maximum of 0 still counts as a bound.
  return max === undefined ? rule : rule.max(max, messages.maxEqualAmount({ values: { max } }))
}

export default function DCardsLimitStepOne() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { card, operation, currency } = useParams<'CardsLimitStepOne'>()
  // The empty default lets the rule and the caption read the bounds of a card that has no details.
  const { creditAccountCardNumber, details = {} } = card
  usePreload('CardsLimitSummary')

  function order(newLimit: number) {
    // The submit button is disabled in this case too; the check here also narrows the type to a
    // present number for the action below.
    if (!creditAccountCardNumber) return
    const routes = orderRoutes(card, operation, { routeName: 'CardsLimitSummary', params: { card, newLimit } })
    return dispatch(updateCreditCardLimit(card.number, creditAccountCardNumber, newLimit, routes))
  }

  return (
    <Step
      title={intl.formatMessage({ id: 'cards.operations.limit' })}
      step={1}
      maxSteps={2}
      buttonLabel={intl.formatMessage({ id: 'app.alert.confirm' })}
      initialValues={{ newLimit: '' }}
      validationSchema={object({ newLimit: limitRule(details, intl) })}
      disableSubmit={!creditAccountCardNumber}
      onSubmit={({ newLimit }) => order(Number(newLimit))}
    >
      <CardBanner card={card} />
      <InputAmountField
        name="newLimit"
        {...(details.maximumLimit !== undefined && {
          caption: intl.formatMessage(
            { id: 'cards.limit.max' },
            { maxLimit: shortenCurrencyValue(details.maximumLimit, intl) },
          ),
          currency,
        })}
      />
    </Step>
  )
}
