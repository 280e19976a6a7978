import type { ReactNode } from 'react'
import { type IntlShape, useIntl } from 'react-intl'
import { object } from 'yup'
import CalendarField from '@/ui/dates/CalendarField'
import { todayAtEarliest } from '@/ui/dates/days'
import { amountRule } from '@/ui/form/amountRule'
import Fields from '@/ui/form/Fields'
import InputAmountField from '@/ui/form/InputAmountField'
import StepForm from '@/ui/form/StepForm'
import SwitchField from '@/ui/form/SwitchField'
import { shortenCurrencyValue } from '@/utils/formatters'
import { validationMessages } from '@/utils/validationMessages'
import type { TermOperationType } from './params'

/** Whether the money leaves a deposit or saving or reaches it, and the same of the other side. */
export const sidesOf = { reinforce: { own: 'to', other: 'from' }, mobilize: { own: 'from', other: 'to' } } as const

type TermOperationValues = {
  amount: number
  date: string
  isTotalMobilization: boolean
  /** The id of the other side, where the banner is a field that chooses it. */
  side?: string
}

/** The amount is a text once it has been typed. */
type Entries = Omit<TermOperationValues, 'amount'> & { amount: number | string }

type Props = {
  operationType: TermOperationType
  currency: string
  /** Shows the other side of the operation, and lets the customer choose it: an `AccountPicker`, or a field named "side". */
  banner: ReactNode
  /** Names the deposit or the saving itself. */
  subject: ReactNode
  /** Return the request: the button waits for it. */
  onSubmit: (values: TermOperationValues) => unknown
  /** There is no other side to choose. */
  disableSubmit?: boolean
  /** The most that may be moved, and the amount of a total mobilisation. A function where it is that of the other side. */
  currentBalance?: number | ((side?: string) => number | undefined)
  disableSchedule?: boolean
  /** Amounts are typed whole. A total mobilisation keeps its cents all the same. */
  useIntegerAmount?: boolean
  /** `initialValue` is mobilised, and can't be changed. */
  forceTotalMobilization?: boolean
  initialValue?: number
}

function amountUpTo(limit: number, intl: IntlShape) {
  if (!limit) return amountRule(intl)
  const values = { max: shortenCurrencyValue(limit, intl) }
  return amountRule(intl).max(limit, validationMessages(intl).maxEqualAmount({ values }))
}

/** The step that moves money into a deposit or a saving, or out of one. The screen draws its header. */
export default function DTermOperationsForm({
  operationType,
  currency,
  banner,
  subject,
  onSubmit,
  disableSubmit,
  currentBalance,
  disableSchedule,
  useIntegerAmount,
  forceTotalMobilization = false,
  initialValue = 0,
}: Props) {
  const intl = useIntl()
  const hasDate = operationType === 'reinforce' && !disableSchedule
  const hasTotalSwitch = operationType === 'mobilize' && !forceTotalMobilization

  const limitFor = (side?: string) =>
    (typeof currentBalance === 'function' ? currentBalance(side) : currentBalance) ?? 0

  function submit({ amount, date, ...entries }: Entries) {
    return onSubmit({ ...entries, amount: Number(amount), date: todayAtEarliest(date) })
  }

  return (
    <StepForm<Entries>
      initialValues={{ amount: initialValue, date: '', isTotalMobilization: forceTotalMobilization }}
      validationSchema={({ side }) => object({ amount: amountUpTo(limitFor(side), intl) })}
      onSubmit={submit}
      disableSubmit={disableSubmit}
    >
      {({ values, setValues }) => (
        <>
          {operationType === 'mobilize' && subject}
          {banner}
          {operationType === 'reinforce' && subject}
          {hasDate && (
            <Fields>
              <CalendarField
                name="date"
                title={intl.formatMessage({ id: 'accounts.term.operations.reinforce.schedule' })}
              />
            </Fields>
          )}
          {hasTotalSwitch && (
            <Fields>
              <SwitchField
                name="isTotalMobilization"
                testID="mobilization"
                label={intl.formatMessage({ id: 'accounts.term.operations.mobilize.total' })}
                onValueChange={isOn =>
                  setValues({ ...values, isTotalMobilization: isOn, amount: isOn ? limitFor(values.side) : 0 })
                }
              />
            </Fields>
          )}
          <InputAmountField
            name="amount"
            minimumFractionDigits={useIntegerAmount ? 0 : 2}
            editable={!forceTotalMobilization}
            {...(!forceTotalMobilization && { caption: intl.formatMessage({ id: 'transfers.input' }), currency })}
            onValueChange={amount => {
              const isNoLongerTotal =
                hasTotalSwitch && values.isTotalMobilization && Number(amount) !== limitFor(values.side)
              if (isNoLongerTotal) setValues({ ...values, amount, isTotalMobilization: false })
            }}
          />
        </>
      )}
    </StepForm>
  )
}
