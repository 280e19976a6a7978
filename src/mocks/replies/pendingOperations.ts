/*
 * Gives operations that await approval: a page of them, the details of one, their total, and the
 * results of approving or rejecting. The details are built up by spreading, from the debit to the
 * transfer to the national transfer, so a change at the base reaches every kind. `operationTypes`
 * links the two sides, since its values are also the keys of the detail blocks.
 */
import type {
  ApprovalReply,
  ApprovalResult,
  PendingOperationDetails,
  PendingOperationsInfo,
  PendingOperationsPage,
  PendingOperationType,
  RejectionReply,
} from '@/api/records/pendingOperations'

/**
 * Messages are rest arguments, so a result without them gets an empty array, never undefined. The
 * transaction, value and currency are the same for every result.
 */
const result = (
  operationStatus: ApprovalResult['operationStatus'],
  operationNumber: string,
  ...errorMessages: string[]
): ApprovalResult => ({
  operationStatus,
  operationNumber,
  errorMessages,
  transactionCode: 'PTFI',
  transactionCodeDescription: 'Transferência interna',
  value: 2,
  currency: 'EUR',
})

/**
 * Covers four different statuses; the two errors carry one message and two, so that a list of
 * messages can be seen as well as a single one.
 */
export const pendingOperationsApproval = {
  approvalStatus: [
    result('complete', '014673301'),
    result('error', '014673302', 'Saldo insuficiente'),
    result('error', '014673302', 'Conta bloqueada', 'Limite diário excedido'),
    result('pendingBank', '014673304'),
    result('pendingUser', '014673305'),
  ],
} satisfies ApprovalReply

export const pendingOperationsRejection = {
  transactionCode: 'XXXX',
  transactionCodeDescription: 'Pagamento de serviços',
  value: 10,
  currency: 'EUR',
} satisfies RejectionReply

/**
 * The index gives both the id and the last digit of the operation number: the first entry is '1'
 * with 014673301, the sixth '6' with 014673306. That digit has no padding, so a tenth entry would
 * get a longer number. `offset` is null, not absent.
 */
export const getPendingOperations: PendingOperationsPage = {
  offset: null,
  pendingOperations: [
    'Pagamento especial',
    'Pagamento de impostos',
    'Pagamento de serviços',
    'Transferência interna',
    'Transferência urgente',
    'Transferência nacional',
  ].map((description, index) => ({
    id: String(index + 1),
    operationNumber: `01467330${index + 1}`,
    userCode: 'rui',
    insertionDate: '2018-10-26T10:14:30.004Z',
    amount: 500,
    currency: 'EUR',
    conditions: [],
    description,
  })),
}

/**
 * `satisfies` checks the values against the type yet keeps the exact keys, so a misspelt name
 * fails to compile.
 */
export const operationTypes = {
  SPECIAL_SERVICE_PAYMENT: 'specialServicePayment',
  DNI_TAX_PAYMENT: 'dniTaxPayment',
  SERVICE_PAYMENT: 'servicePayment',
  INTERNAL_TRANSFER: 'internalTransfer',
  SPTR_NATIONAL_TRANSFER: 'sptrNationalTransfer',
  STC_NATIONAL_TRANSFER: 'stcNationalTransfer',
} satisfies Record<string, PendingOperationType>

/**
 * Every detail block starts from this account and amount, so 899 is changed in one place, except
 * for the text '899' at the top of the details.
 */
const debit = { account: '03995184830003', amount: 899 }
const servicePayment = { ...debit, entity: '201', reference: '123456' }
const transfer = {
  ...debit,
  currency: 'EUR',
  transferType: 'P',
  transferDate: '2018-10-26',
  dueDate: '2019-10-26',
  transferFrequency: 'S',
}
/**
 * Expenses are one number with a separate currency here, while the internal transfer has a list of
 * amounts.
 */
const nationalTransfer = {
  ...transfer,
  destinationAccount: 'PT50099800015566778800188',
  beneficiaryName: 'Tiago Nunes',
  description: 'Renda',
  expenses: 1.56,
  currencyOfExpenses: 'EUR',
}

/**
 * All six blocks are filled in at once, and `type` names the one that applies, so another kind can
 * be tried by changing `type` alone. Both national blocks are the same object: a mutation through
 * one would show in the other.
 */
export const getPendingOperationDetail = {
  type: 'specialServicePayment',
  amount: '899',
  currency: 'EUR',
  specialServicePayment: { ...servicePayment, product: '100' },
  dniTaxPayment: { ...debit, dliNumber: '123456789012', taxIdNumber: '123456789' },
  servicePayment,
  internalTransfer: {
    ...transfer,
    destinationAccount: '04112233440001',
    destinationDescription: 'Fornecimento',
    binToCredit: '099905001122334400133',
    expenses: [{ amount: 1.5, currency: 'EUR', description: 'Comissão' }],
    firstHolderName: 'Rui Matos',
  },
  sptrNationalTransfer: nationalTransfer,
  stcNationalTransfer: nationalTransfer,
} satisfies PendingOperationDetails

/**
 * The total is text and may not be a number: Number('90+') is NaN.
 */
export const getTotalPendingOperations: PendingOperationsInfo = { total: '90+' }
