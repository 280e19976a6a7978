import type { ComponentProps } from 'react'
import { type IntlShape, useIntl } from 'react-intl'
import type { MessageId } from '@/i18n/messages'
import InputField from '@/ui/form/InputField'
import type { TransferType } from '@/utils/businessConstants'

// The texts that transfers carry. Each has one label, on every form and on every summary.

const labels = {
  originDescription: 'transfers.internal.originDescription',
  destinationDescription: 'transfers.internal.destinationDescription',
  description: 'transfers.external.description',
  paymentDetails: 'transfers.external.paymentDetails',
  observations: 'transfers.international.observations',
  originEmail: 'transfers.originEmail',
  destinationEmail: 'transfers.destinationEmail',
  beneficiaryEmail: 'transfers.destinationEmail',
  beneficiaryName: 'transfers.beneficiaryName',
  beneficiaryAddress: 'transfers.beneficiaryAddress',
  swift: 'transfers.swift',
  bankName: 'transfers.international.bankName',
  bankAddress: 'transfers.international.bankAddress',
  bankCounter: 'transfers.external.bankCounter',
} satisfies Record<string, MessageId>

type TextName = keyof typeof labels

/** Those behind "Optional fields", which a saved transfer brings back. */
export const optionalNames = {
  internal: ['originEmail', 'destinationEmail', 'originDescription', 'destinationDescription'],
  national: ['description', 'originEmail', 'destinationEmail', 'paymentDetails'],
  international: [
    'beneficiaryName',
    'beneficiaryAddress',
    'observations',
    'paymentDetails',
    'beneficiaryEmail',
    'expensesDetails',
  ],
} as const satisfies Record<TransferType, (TextName | 'expensesDetails')[]>

type Props = ComponentProps<typeof InputField> & { name: TextName }

export function TransferField(props: Props) {
  const intl = useIntl()
  const keyboardType = props.name.endsWith('Email') ? 'email-address' : undefined
  return <InputField label={intl.formatMessage({ id: labels[props.name] })} keyboardType={keyboardType} {...props} />
}

/** A text for an account's statement, which has room for only so much. */
export function DescriptionField(props: Props) {
  const intl = useIntl()
  const length = 40
  const note = intl.formatMessage({ id: 'app.form.maximumCharacters' }, { length })
  return <TransferField maxLength={length} note={note} {...props} />
}

/** A summary's rows for the named texts. `false` leaves one out. */
export const rowsOf = (intl: IntlShape, texts: Partial<Record<TextName, string>>, names: (TextName | false)[]) =>
  names.flatMap(name => (name ? { label: intl.formatMessage({ id: labels[name] }), value: texts[name] } : []))
