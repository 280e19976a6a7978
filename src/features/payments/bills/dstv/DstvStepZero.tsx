/*
 * Asks for the account to debit and for the number that identifies a television subscriber, either
 * a customer number or a smart card. The chosen kind decides the label, the longest input and the
 * validation of a single shared field. On submission the kind and the number go to the caller,
 * along with a way to report a refusal.
 */
import { useIntl } from 'react-intl'
import { object, string } from 'yup'
import type { DebitAccount } from '@/features/accounts/types'
import PillChoice from '@/ui/buttons/PillChoice'
import AccountBanner from '@/ui/form/AccountBanner'
import Fields from '@/ui/form/Fields'
import InputField from '@/ui/form/InputField'
import StepForm from '@/ui/form/StepForm'
import { validationMessages } from '@/utils/validationMessages'

/**
 * The order is that of the choices on screen. Each entry also serves as form value, test ID and
 * ending of a text key.
 */
const kinds = ['customerNumber', 'smartCard'] as const
const maxLengths = { customerNumber: 15, smartCard: 20 }

type Values = { type: (typeof kinds)[number]; number: string }

type Props = {
  account: DebitAccount
  onAccountPress: () => void
  /** `setStatus` puts the bank's refusal under the number. */
  onSubmit: (values: Values, setStatus: (status: { number?: string }) => void) => unknown
}

export default function DPaymentDstvStepZero({ account, onAccountPress, onSubmit }: Props) {
  const intl = useIntl()
  const messages = validationMessages(intl)
  const nameOf = (kind: Values['type']) => intl.formatMessage({ id: `payments.dstv.${kind}` })

  // Built from the current values, because the limit depends on the kind. The field's own
  // `maxLength` is not enough: 20 digits typed for a smart card stay when the kind changes, and
  // must then fail the limit of 15.
  function schema({ type }: Values) {
    const max = maxLengths[type]
    return object({
      number: string()
        .required(messages.required())
        .max(max, messages.max({ values: { max } })),
    })
  }

  return (
    <StepForm<Values>
      initialValues={{ type: 'customerNumber', number: '' }}
      validationSchema={schema}
      onSubmit={(values, { setStatus }) => onSubmit(values, setStatus)}
    >
      {({ values: { type }, setFieldValue }) => (
        <>
          <AccountBanner account={account} onPress={onAccountPress} last />
          <Fields>
            <PillChoice
              options={kinds.map(kind => ({ label: nameOf(kind), testID: kind }))}
              selectedIndex={kinds.indexOf(type)}
              onChange={({ testID: kind }) => setFieldValue('type', kind)}
            />
            <InputField
              name="number"
              testID="customerNumber"
              label={nameOf(type)}
              keyboardType="numeric"
              maxLength={maxLengths[type]}
            />
          </Fields>
        </>
      )}
    </StepForm>
  )
}
