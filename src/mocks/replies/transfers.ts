import type {
  InternalTransferBody,
  NationalTransferBody,
  NationalTransferFields,
  ScheduledTransferItem,
  ScheduledTransfersPage,
  StateAccountsReply,
  TaxTransferBody,
  TransferPeriodsReply,
  TransferResult,
  TransferTypeInfo,
} from '@/api/records/transfers'

const account = '03995184830003'
const internalDestination = '04112233440001'
const nationalDestination = 'PT50099800015566778800188'
const treasury = 'AO06099900006001000000117'

const described = (descriptions: Record<string, string>) =>
  Object.entries(descriptions).map(([id, description]) => ({ id, description }))

export const getPeriods: TransferPeriodsReply = {
  recurringTypes: described({
    unique: 'Diaria',
    F: 'Fim Trimestre',
    G: 'Fim Semestre',
    I: 'Bimestral',
    M: 'Mensal',
    Q: 'Quinzenal',
    R: 'Quadrimestral',
    S: 'Semestral',
    T: 'Trimestral',
    U: 'Fim de mês',
    W: 'Semanal',
    Y: 'Anual',
  }),
}

export const getUnavailableDates = ['2018-11-10', '2018-11-11', '2018-11-12', '2018-11-13']

export const identifyTransferType: TransferTypeInfo = { type: 'internal', destinationAccount: internalDestination }

export const getEnterpriseInternalTransferType: TransferTypeInfo = {
  type: 'internal',
  destinationAccount: '03995184830005',
  accountType: 'current',
  currency: 'AKZ',
  isOwnAccount: true,
}

export const getTransferRequests = {
  transferNumber: '999',
  expenses: [
    { amount: 1.5, currency: 'EUR', description: 'Comissão' },
    { amount: 0.06, currency: 'EUR', description: 'Imposto do selo' },
  ],
  firstHolderName: 'Rui Matos',
  debitDate: '20/10/2019',
} satisfies TransferResult

export const getValidateNationalTransfer = {
  fields: [
    ...['showMotive', 'showCategory', 'beneficiaryName', 'beneficiaryAddress'].map(id => ({ id, required: true })),
    ...['description', 'originEmail', 'destinationEmail'].map(id => ({ id, required: false })),
  ],
  categories: [
    {
      id: 'CASH',
      description: 'Tesouraria',
      motives: described({ CASH: 'Gestão de tesouraria', ZSDA: 'Salários', ASFA: 'Fornecedores' }),
    },
    { id: 'HEYY', description: 'Particulares', motives: described({ XX123: 'Renda', HEYY: 'Apoio familiar' }) },
  ],
} satisfies NationalTransferFields

// The samples whose names begin with "request", and `rupeTransfer`, are bodies of requests.
const order = {
  creditAccount: { number: account, currency: 'EUR' },
  amount: 100,
  currency: 'EUR',
  originEmail: 'ana@example.com',
  destinationEmail: 'rui@example.com',
}
const internalOrder = {
  ...order,
  destinationAccount: internalDestination,
  originDescription: 'Mesada do Rui',
  destinationDescription: 'Mesada',
}

export const requestInternalTransfer = { ...internalOrder, transferDate: '2019-10-20' } satisfies InternalTransferBody

export const requestInternalRecurringTransfer = {
  ...internalOrder,
  recurringFrequency: '2',
  creditOperationCode: '101',
  startDate: '2019-10-20',
  endDate: '2020-10-20',
} satisfies InternalTransferBody & { creditOperationCode: string }

export const requestExternalTransfer = {
  ...order,
  destinationAccount: nationalDestination,
  beneficiaryName: 'Tiago Nunes',
  beneficiaryAddress: 'Rua do Sol, 8',
  transferDate: '2019-10-20',
  description: 'Renda',
  category: 'CASH',
  motive: 'CASH',
  isUrgent: false,
  paymentDetails: 'Renda da garagem',
} satisfies NationalTransferBody

export const requestExternalRecurringTransfer = {
  ...requestExternalTransfer,
  dueDate: '2020-10-20',
  transferFrequency: '2',
} satisfies NationalTransferBody

export const rupeTransfer = {
  amount: 10,
  accountNumber: '03995184830005',
  currency: 'AKZ',
  destinationAccount: treasury,
  beneficiaryName: 'Conta do Tesouro',
  description: 'Imposto predial',
  transferDate: '2019-10-20',
  originEmail: 'ana@example.com',
  reference: '60012345678901234567',
  taxIdNumber: '123456789',
  transferType: 'R',
} satisfies TaxTransferBody & { accountNumber: string; transferType: string }

export const getRequestRupeTransfer = {
  transferNumber: '1000',
  expenses: { amount: 2, currency: 'AKZ' },
  noteDispatch: false,
  report: { path: 'transfers/03995184830005/taxes/report', method: 'POST' },
} satisfies TransferResult

export const getRUPEAccounts = {
  accounts: [
    { id: 6001, name: 'Conta do Tesouro', shortname: 'CT', account: treasury },
    { id: 6002, name: 'Conta da Segurança Social', shortname: 'CSS', account: 'AO06099900006002000000180' },
  ],
} as const satisfies StateAccountsReply

const scheduled = { originAccount: account, destinationAccount: nationalDestination, currency: 'EUR' }

const oneOff = (transferNumber: string): ScheduledTransferItem => ({
  ...scheduled,
  transferNumber,
  isRecurringTransfer: false,
  endDate: '',
  nextTransferDate: '2019-11-05',
  description: 'Prenda',
  amount: 50,
})

const recurring = (transferNumber: string, recurringFrequencyDescription: string): ScheduledTransferItem => ({
  ...scheduled,
  transferNumber,
  isRecurringTransfer: true,
  recurringFrequencyDescription,
  endDate: '2020-10-20',
  nextTransferDate: '2019-11-20',
  description: 'Renda',
  amount: 100,
})

const withinBank = { destinationAccount: internalDestination, destinationAccountOwner: 'Rui Matos' }

export const getInternalScheduledTransfers = {
  offset: '',
  scheduledTransfers: [
    { ...oneOff('1'), ...withinBank, startDate: '2019-11-05', recurringFrequencyDescription: '', nextTransferDate: '' },
    { ...recurring('2', 'mensal'), ...withinBank, startDate: '2019-10-20' },
  ],
} as const satisfies ScheduledTransfersPage

export const getExternalScheduledTransfersStandard = {
  offset: '',
  scheduledTransfers: [oneOff('3'), recurring('4', 'mensal')],
} as const satisfies ScheduledTransfersPage

export const getExternalScheduledTransfersSPTR = {
  offset: '',
  scheduledTransfers: [oneOff('5'), recurring('6', 'weekly')],
} as const satisfies ScheduledTransfersPage
