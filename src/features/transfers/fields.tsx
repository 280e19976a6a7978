import type { ComponentProps } from 'react'
import { type IntlShape, useIntl } from 'react-intl'
import type { OptionalName } from '@/api/records/transfers'
import type { MessageId } from '@/i18n/messages'
import InputField from '@/ui/form/InputField'
import type { TransferType } from '@/utils/businessConstants'

// The texts that transfers carry. Each has one label, on every form and on every summary.

type TextName = OptionalName | 'swift' | 'bankName' | 'bankAddress' | 'bankCounter'

const labels: Record<TextName, MessageId> = {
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
}

type Texts = Partial<Record<TextName, string>>

/**
 * What stands behind "Optional fields", on the form as on the summary, and comes back with a saved transfer. Each has the
 * length that the bank takes, if it says one.
 */
const optionalTexts: { [Type in TransferType]: Record<OptionalName<Type>, number | undefined> } = {
  internal: { originDescription: 40, destinationDescription: 40, originEmail: undefined, destinationEmail: undefined },
  national: { description: 40, originEmail: undefined, destinationEmail: undefined, paymentDetails: undefined },
  international: {
    beneficiaryName: 35,
    beneficiaryAddress: 105,
    observations: 200,
    paymentDetails: 140,
    beneficiaryEmail: 80,
  },
}

export const optionalNames = (type: TransferType) =>
  Object.keys(optionalTexts[type]).filter((name): name is OptionalName => name in labels)

/** The named texts, each from the first source that has it. */
export const textsOf = (names: readonly TextName[], ...sources: Texts[]): Texts =>
  Object.fromEntries(names.map(name => [name, sources.find(source => source[name] !== undefined)?.[name] ?? '']))

export function OptionalFields({ type, names = optionalNames(type) }: { type: TransferType; names?: OptionalName[] }) {
  const lengths: Partial<Record<TextName, number>> = optionalTexts[type]
  return names.map(name => <TransferField key={name} name={name} maxLength={lengths[name]} />)
}

export function TransferField(props: ComponentProps<typeof InputField> & { name: TextName }) {
  const { name, maxLength: length } = props
  const intl = useIntl()
  // It goes on an account's statement, which has room for only so much.
  const isStated = /description$/i.test(name)
  return (
    <InputField
      label={intl.formatMessage({ id: labels[name] })}
      keyboardType={name.endsWith('Email') ? 'email-address' : undefined}
      note={isStated ? intl.formatMessage({ id: 'app.form.maximumCharacters' }, { length }) : undefined}
      {...props}
    />
  )
}

/** A summary's rows for the named texts. */
export const rowsOf = (intl: IntlShape, texts: Texts, names: readonly TextName[]) =>
  names.map(name => ({ label: intl.formatMessage({ id: labels[name] }), value: texts[name] }))
