/*
 * Gives sample lists of saved transfers and payments, one operation to a list, and the reply to
 * saving an operation. The lists go through one helper, which wraps the operation in
 * `frequentOperations` and adds its creation date, while `fields` follows the request body of that
 * kind of operation. The debit account, the two e-mails and the international transfer's fields
 * are shared, so a change to one of them reaches several replies.
 */
import type {
  FrequentOperation,
  FrequentOperationsReply,
  SavedOperationReply,
  SavedPaymentFields,
  SavedTransferFields,
} from '@/api/records/frequentOperations'
import type {
  PhoneAccountPaymentBody,
  PhoneChargeBody,
  ServicePaymentBody,
  TaxPaymentBody,
} from '@/api/records/payments'
import type { InternalTransferBody, InternationalTransferBody, NationalTransferBody } from '@/api/records/transfers'

/**
 * `transferType` is optional because only the internal and the national transfer below set it.
 */
type Saved<Fields> = FrequentOperation<Fields> & { transferType?: string }

/**
 * The parameter type leaves out `creationDate`, and the helper writes it after the spread, so
 * every list carries the same date. `satisfies` checks the result against the reply type without
 * widening it to that type.
 */
const listOf = <Fields>(operation: Omit<Saved<Fields>, 'creationDate'>) =>
  ({
    frequentOperations: [{ ...operation, creationDate: '2020-02-14' }],
  }) as const satisfies FrequentOperationsReply<Fields>

/**
 * Kept as text, since a number would lose the leading zero. Transfers send it as `originAccount`,
 * while payments use the shorthand `account`, so renaming this constant would rename their field.
 */
const account = '03995184830003'
const emails = { originEmail: 'ana@example.com', destinationEmail: 'rui@example.com' }

/**
 * Annotated here because the two `listOf` calls that use it pass no type argument; the fields are
 * checked against the transfer body at this point.
 */
const abroad: SavedTransferFields<InternationalTransferBody> = {
  originAccount: account,
  destinationAccount: 'GB50TEST40000012345678',
  amount: 200.05,
  currency: 'EUR',
  beneficiaryName: 'Helen Marsh',
  beneficiaryAddress: '4 Mill Lane, Leeds',
  expensesDetails: 'SHA',
  swift: 'TESTGB2LXXX',
  bankName: 'Example Bank',
  bankAddress: '1 Bridge Street, Leeds',
  paymentDetails: 'Propinas',
  beneficiaryEmail: 'helen@example.com',
  observations: 'Segundo semestre',
}

export const frequentInternalTransfers = listOf<SavedTransferFields<InternalTransferBody>>({
  id: '5e46a1c09b3d2f0017a4c001',
  description: 'Mesada do Rui',
  transferType: 'internal',
  fields: {
    originAccount: account,
    destinationAccount: '04112233440001',
    amount: 10.5,
    currency: 'EUR',
    originDescription: 'Mesada do Rui',
    destinationDescription: 'Mesada',
    ...emails,
    transferDate: '2020-02-14',
  },
})

export const frequentNationalTransfers = listOf<SavedTransferFields<NationalTransferBody>>({
  id: '5e46a1c09b3d2f0017a4c002',
  description: 'Renda',
  transferType: 'national',
  fields: {
    originAccount: account,
    destinationAccount: 'PT50099800015566778800188',
    amount: 100.05,
    currency: 'EUR',
    transferDate: '2020-02-14',
    dueDate: '2020-12-14',
    category: 'CASH',
    motive: 'CASH',
    isUrgent: true,
    beneficiaryName: 'Tiago Nunes',
    beneficiaryAddress: 'Rua do Sol, 8',
    paymentDetails: 'Renda da garagem',
    description: 'Renda',
    ...emails,
  },
})

export const getFrequentInternationalTransfers = listOf({
  id: '5e46a1c09b3d2f0017a4c003',
  description: 'Propinas',
  fields: abroad,
})

/**
 * `amount` comes after the spread, so 0 replaces 200.05 in this copy only and `abroad` keeps its
 * own amount.
 */
export const listFrequentTransfersTaxes = listOf({
  id: '5e46a1c09b3d2f0017a4c004',
  description: 'Imposto predial',
  transactionDescription: 'Transferência para o Estado',
  originalPath: '',
  fields: { ...abroad, amount: 0 },
})

/**
 * The entity here and those of the next two payments ('101', '102' and '201') are ids that
 * `getEntities` in the payments replies also lists, so the two should change together.
 */
export const frequentPaymentsPhoneCharges = listOf<SavedPaymentFields<PhoneChargeBody>>({
  id: '0',
  description: 'Recarga',
  transactionDescription: 'EPSE_REC_frequentOperationsDescription',
  originalPath: 'epse_rec',
  fields: { account, entity: '101', amount: 20, currency: 'EUR' },
})

export const frequentChargePhoneAccountPayments = listOf<PhoneAccountPaymentBody>({
  id: '1',
  description: 'Telemóvel',
  transactionDescription: 'EPSE_PHONE_frequentOperationsDescription',
  originalPath: 'epse_phone',
  fields: { account, entity: '102', amount: 10, reference: '910000001' },
})

export const listFrequentServicesPayments = listOf<SavedPaymentFields<ServicePaymentBody>>({
  id: '2',
  description: 'Televisão',
  transactionDescription: 'EPSE_PHONE_frequentOperationsDescription',
  originalPath: 'epse_phone',
  fields: { account, entity: '201', product: '3', amount: 25, currency: 'EUR', reference: '123456' },
})

/**
 * The reference has 20 digits, more than a JavaScript number can hold exactly, so it must stay
 * text.
 */
export const frequentTaxesPayments = listOf<TaxPaymentBody>({
  id: '3',
  description: 'Imposto',
  transactionDescription: 'PAYMENTS_RUPE_frequentOperationsDescription',
  originalPath: 'payments_rupe',
  fields: { amount: 0, reference: '60012345678901234567', account },
})

export const saveFrequentOperation: SavedOperationReply = { id: '12345678' }
