/*
 * Gives the replies and sample inputs for paying services, phones, taxes, television and
 * electricity. Related replies are tied by plain values that nothing checks: entities point to
 * categories by `acronym`, and the television details and result share a `requestId`. Most
 * constants are written out in full; small helpers serve only the payment history and the top-up
 * bundles.
 */
import type {
  DstvDetails,
  DstvFields,
  DstvInformations,
  DstvPriceReply,
  DstvResult,
  NetVendDetails,
  NetVendInformations,
  TopUpInformations,
} from '@/api/records/billPayments'
import type {
  PaymentCategoriesReply,
  PaymentEntitiesReply,
  PaymentProductsReply,
  PaymentResult,
  PaymentValuesReply,
} from '@/api/records/payments'
import { gif, jpeg } from './files'

/**
 * Each `acronym` is one of those in `getUserCategories`, so an entity with a new one would belong
 * to no category. Entities 102 and 301 have no image, which leaves `defaultImage` for them, and
 * 301 has no `serviceType` either.
 */
export const getEntities = {
  entities: [
    { id: '101', name: 'Onda Móvel', acronym: 'CC', image: gif.blue, type: 'R', serviceType: 'REC' },
    { id: '102', name: 'Fala Telecom', acronym: 'CC', type: 'R', serviceType: 'TEL' },
    { id: '201', name: 'TV Horizonte', acronym: 'EEE', image: gif.blue, type: 'E', serviceType: 'TV' },
    { id: '202', name: 'Luz do Planalto', acronym: 'EEE', image: gif.blue, type: 'E', serviceType: 'ENE' },
    { id: '301', name: 'Águas do Vale', acronym: 'EEP', type: 'S' },
  ],
  defaultImage: gif.grey,
} as const satisfies PaymentEntitiesReply

/**
 * The second product has a long description and a secondary one, the first has neither, so both
 * layouts can be seen.
 */
export const getProducts = {
  products: [
    { code: '100', description: 'Pacote Base', reference: 'Número do cartão' },
    {
      code: '101',
      description: 'Pacote Família com canais de desporto, cinema, séries, notícias e programação infantil',
      secondaryDescription: 'Válido por 30 dias',
      reference: 'Número do cartão',
    },
  ],
} as const satisfies PaymentProductsReply

export const getUserCategories: PaymentCategoriesReply = {
  categories: [
    { name: 'Carregamentos', acronym: 'CC' },
    { name: 'Serviços especiais', acronym: 'EEE' },
    { name: 'Pagamentos por referência', acronym: 'EEP' },
  ],
}

/**
 * Newest first. The `map` adds the same image and currency to each payment, and since nothing here
 * is `as const`, `type` is a plain string to callers.
 */
export const getPaymentHistory = [
  { id: '1', name: 'TV Horizonte', date: '2018-11-04', amount: 25, type: 'servicePayment' },
  { id: '2', name: 'Imposto predial', date: '2018-11-03', amount: 140.2, type: 'taxes' },
  { id: '3', name: 'Fala Telecom', date: '2018-11-02', amount: 10, type: 'phoneAccount' },
  { id: '4', name: 'Onda Móvel', date: '2018-11-01', amount: 20, type: 'phonePayment' },
].map(payment => ({ ...payment, image: jpeg, currency: 'EUR' }))

/**
 * `type` decides which keys are present: FIXED has `value` and `description`, INTERVAL has
 * `minValue` and `maxValue`. The kinds are mixed and the intervals overlap, so 15 fits both 5 to
 * 100 and 10 to 20.
 */
export const getValues: PaymentValuesReply = {
  values: [
    { type: 'FIXED', value: 5, description: 'Recarga de 5' },
    { type: 'INTERVAL', minValue: 5, maxValue: 100 },
    { type: 'INTERVAL', minValue: 10, maxValue: 20 },
    { type: 'FIXED', value: 10, description: 'Recarga de 10' },
  ],
}

/** What a customer enters; no reply. */
export const paymentTaxes = {
  debitAccount: '03995184830003',
  dliNumber: '123456789012',
  taxIdNumber: '123456789',
  amount: 0,
}

/**
 * `operationNumber` is the one in the current movement's details, where `paymentId` is the number
 * 4821 and not text as here.
 */
export const getPaymentRequests = {
  automaticNumber: '000481',
  paymentId: '4821',
  clientMessages: ['Guarde o comprovativo.'],
  paymentDate: '2018-11-04',
  operationNumber: '014673201',
} satisfies PaymentResult

/**
 * The three blocks match the three `services` of `getDstvInformations`. The due date is text with
 * the day first, which `Date` can't be relied on to parse, unlike the ISO date in `dstvRequests`.
 */
export const getDstvFields = {
  duePayment: { amount: 30, date: '30-11-2020' },
  upgradeDowngrade: {
    paymentType: ['mensal', 'anual'],
    products: [
      { id: '1', description: 'Pacote Base' },
      { id: '2', description: 'Pacote Completo' },
    ],
  },
  boxOffice: { value: 2 },
} satisfies DstvFields

/**
 * The same 15 is the amount in `dstvRequests`, so the price shown and the sum paid agree.
 */
export const getDstvUpgradeDowngrade: DstvPriceReply = { amount: 15 }

export const getDstvDetails: DstvDetails = {
  customerName: 'Ana Ferreira',
  airTimeAccountNumber: '40012345',
  requestId: '900001',
  accountType: 'Particular',
}

export const getDstvInformations: DstvInformations = {
  customerName: 'Ana Ferreira',
  services: ['DUE_PAYMENT', 'UPGRADE_DOWNGRADE', 'BOX_OFFICE'],
}

/** The result of each of the three payments. */
export const dstvRequests = {
  transactionId: '014673240',
  amount: 15,
  date: '2020-11-05T13:15:30Z',
  requestId: '900001',
  product: '2',
  flatRate: '1',
  transactionNumber: '550012',
  transactionStatus: '0',
  receiptNumber: '770034',
} satisfies DstvResult

/**
 * Shared by the top-up and the electricity information, so both show the same contract.
 */
const contractPhoneNumber = '002449000000001'

/**
 * The number of days goes into the label only, so code that needs it has to read the text:
 * bundle('Voz', 500, 7) gives 'Voz - 500 AKZ - 7 dias' and the value 500.
 */
const bundle = (name: string, value: number, days: number) => ({
  label: `${name} - ${value} AKZ - ${days} dias`,
  value,
})

/**
 * The two products have three and four bundles, and no value occurs twice among them, so a value
 * is enough to find its bundle.
 */
export const getTopUpInformations = {
  contractPhoneNumber,
  products: [
    {
      id: 'DIRECT',
      description: 'Carregamento direto',
      values: [bundle('Voz', 500, 7), bundle('Dados', 1000, 15), bundle('Total', 2000, 30)],
    },
    {
      id: 'INDIRECT',
      description: 'Carregamento indireto',
      values: [
        bundle('Mini', 200, 2),
        bundle('Semana', 600, 7),
        bundle('Mês', 2500, 30),
        bundle('Trimestre', 7000, 90),
      ],
    },
  ],
} as const satisfies TopUpInformations

export const paymentsNetVendInformations: NetVendInformations = { contractPhoneNumber, services: ['electricity'] }

/**
 * The zeros are real values, not absent ones: a truthiness test would treat `lastPurchased` and
 * `pendingPayments` as missing.
 */
export const paymentsNetVendDetails: NetVendDetails = {
  requestId: '900002',
  name: 'Ana Ferreira',
  address: 'Rua das Acácias, 12',
  lastPurchased: 0,
  accountNumber: '60054321',
  balance: 10,
  pendingPayments: 0,
  doAllowed: false,
  status: 'active',
}

/** A request's body, with more than the client sends as its `TaxPaymentBody`. */
export const rupeServicePayment = {
  amount: 10,
  accountNumber: '03995184830005',
  reference: '60012345678901234567',
  taxIdNumber: '123456789',
  destinationAccount: 'AO06099900006001000000117',
  beneficiaryName: 'Conta do Tesouro',
  description: 'Imposto predial',
  transferDate: '20-10-2019',
  originEmail: 'ana@example.com',
}

/**
 * Unlike `getPaymentRequests`, this result has a `report` link, to be called with POST, and no
 * `operationNumber`. Its date also puts the day first.
 */
export const getRequestPaymentTaxesAngola = {
  automaticNumber: '000482',
  paymentId: '4822',
  clientMessages: ['Guarde o comprovativo.'],
  paymentDate: '20-10-2019',
  report: { path: 'payments/taxes/report', method: 'POST' },
} satisfies PaymentResult
