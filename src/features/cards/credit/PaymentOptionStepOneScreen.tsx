/*
 * Changes how a credit card is paid off: by a lasting percentage, or by an amount for the current
 * month. The lasting choice is ordered straight from here and takes two steps in all; the other
 * goes on to a second form and takes three. The form's `isRecurring` decides between them, and
 * with it the step count, the visible fields and whether submitting is possible.
 */
import { useIntl } from 'react-intl'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import type { RootState } from '@/reducers/root'
import { getFeatureToggles } from '@/reducers/system'
import PillChoice from '@/ui/buttons/PillChoice'
import Fields from '@/ui/form/Fields'
import FormGroup from '@/ui/form/FormGroup'
import LabelledPicker from '@/ui/form/LabelledPicker'
import Step from '@/ui/form/Step'
import { formatRate } from '@/utils/formatters'
import { isRecord } from '@/utils/isRecord'
import CardBanner from '../operations/CardBanner'
import OperationRows from '../operations/OperationRows'
import { orderPaymentOption } from './orderPaymentOption'

/** There is no percentage when the bank offers none. */
type Values = { isRecurring: boolean; percentage?: number }

/**
 * The toggles are checked level by level before they are read, so a missing or differently shaped
 * configuration counts as not offering the current month.
 */
function offersCurrentMonth({ system }: RootState) {
  const { cards } = getFeatureToggles(system, { featureKeys: ['cards'] })
  return isRecord(cards) && isRecord(cards.paymentOption) && Boolean(cards.paymentOption.enableCurrentMonth)
}

export default function DCardsPaymentOptionStepOne() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const { card, currency } = useParams<'CardsPaymentOptionStepOne'>()
  const enableCurrentMonth = useAppSelector(offersCurrentMonth)
  const { creditAccountCardNumber } = card
  // The defaults make a card without details behave like one with no percentages offered.
  const { paymentOptions: percentages = [], paymentOption: present } = card.details ?? {}
  usePreload('CardsPaymentOptionStepTwo', 'CardsPaymentOptionsSummary')

  // Ends without an order when a needed value is missing, matching the cases in which the button
  // is disabled.
  function submit({ isRecurring, percentage }: Values) {
    if (!creditAccountCardNumber) return
    // Step two receives the card's account number already checked, and so has no check of its own.
    if (!isRecurring) return navigate('CardsPaymentOptionStepTwo', { card, currency, creditAccountCardNumber })
    // Compared with undefined so that a percentage of 0 would still be ordered.
    if (percentage === undefined) return
    return dispatch(
      orderPaymentOption(card, { creditAccountCardNumber, type: 'recurring', newPaymentOption: percentage }),
    )
  }

  const label = intl.formatMessage({ id: 'cards.payment-option' })
  // The order matters: the pills work by index, and index 0 stands for the recurring choice both
  // when it is shown and when it changes.
  const types = [
    { testID: 'recurring', label: intl.formatMessage({ id: 'cards.payment-option.permanent' }) },
    { testID: 'eventual', label: intl.formatMessage({ id: 'cards.payment-option.currentMonth' }) },
  ]

  // The picker starts at the present percentage if it is still offered, otherwise at the first.
  // With 25, 50 and 100 on offer, a present 50 gives 50, and a present 40 or none gives 25. With
  // an empty list the percentage is undefined, a row without a value replaces the picker, and
  // submitting is possible for the current month alone.
  return (
    <Step<Values>
      title={intl.formatMessage({ id: 'cards.operations.payment-option' })}
      step={1}
      maxSteps={({ isRecurring }) => (isRecurring ? 2 : 3)}
      initialValues={{ isRecurring: true, percentage: percentages.find(value => value === present) ?? percentages[0] }}
      disableSubmit={({ isRecurring }) => !creditAccountCardNumber || (isRecurring && percentages.length === 0)}
      onSubmit={submit}
    >
      {({ values: { isRecurring, percentage }, setFieldValue }) => (
        <>
          <CardBanner card={card} />
          <Fields>
            {enableCurrentMonth && (
              <FormGroup label={label}>
                <PillChoice
                  options={types}
                  selectedIndex={isRecurring ? 0 : 1}
                  onChange={(_, index) => setFieldValue('isRecurring', index === 0)}
                />
              </FormGroup>
            )}
            {isRecurring &&
              (percentage === undefined ? (
                <OperationRows rows={[[{ labelId: 'cards.payment-option' }]]} />
              ) : (
                <LabelledPicker
                  testID="paymentPercentage"
                  label={label}
                  data={percentages.map(value => ({ label: formatRate(value, intl), value }))}
                  value={percentage}
                  onValueChange={value => setFieldValue('percentage', value)}
                />
              ))}
          </Fields>
        </>
      )}
    </Step>
  )
}
DCardsPaymentOptionStepOne.displayName = 'Cards.PaymentOption.StepOne'
