import type { CardCatalogue, CardProductComponent, CardProductsReply } from '@/api/records/cardRequests'
import type {
  BankCard,
  CardDetailsReply,
  CardMovementsPage,
  CardsReply,
  CardType,
  CreditCardDetails,
} from '@/api/records/cards'
import type {
  PrepaidChargesPage,
  RechargePeriod,
  RechargeSchedule,
  RechargeSchedulesPage,
} from '@/api/records/recharges'
import { deliveryBranch } from './deliveryBranch'
import { jpegHead, pngHead } from './files'

const holder = { holderName: 'ANA FERREIRA', expiryDate: '2028-09-30' }

const card = (number: string, name: string, component: string, situation: string): BankCard => ({
  ...holder,
  number,
  name,
  component,
  situation,
  primaryAccountNumber: `40000*******${number.slice(-4)}`,
})

export const getCards = {
  debit: [
    card('5001001', 'Débito Internacional', 'CARD_INT', 'Ativo'),
    card('5001002', 'Débito Individual', 'CARD_IND', 'Normal'),
    card('5001003', 'Débito Internacional', 'CARD_INT', 'Lista cinzenta'),
    card('5001004', 'Débito Individual', 'CARD_IND', 'Por activar'),
    card('5001005', 'Débito Jovem', 'CARD_JOV', 'Enviado para produção'),
  ],
  credit: [
    { ...card('5002001', 'Crédito Ouro', 'CARD_INT', 'Ativo'), creditAccountCardNumber: '03995184890001' },
    { ...card('5002002', 'Crédito Clássico', 'CARD_IND', 'Anormal 2'), creditAccountCardNumber: '03995184890002' },
    {
      ...card('5002003', 'Crédito Ouro', 'CARD_INT', 'Pendente de Activação'),
      creditAccountCardNumber: '03995184890003',
    },
    {
      number: '5002004',
      name: 'Crédito Clássico',
      component: 'CARD_IND',
      situation: 'Pedido Recusado',
      holderName: holder.holderName,
      primaryAccountNumber: '',
      creditAccountCardNumber: '03995184890004',
    },
  ],
  prePaid: [
    card('5003001', 'Pré-pago Viagem', 'CARD_INT', 'Ativo'),
    card('5003002', 'Pré-pago Refeição', 'CARD_IND', 'Normal'),
    card('5003003', 'Pré-pago Oferta', 'CARD_IND', 'Cancelado'),
  ],
  cardImages: [
    { component: 'CARD_INT', image: pngHead, textColor: 'dark' },
    { component: 'CARD_IND', image: jpegHead },
  ],
  defaultImageTextColor: 'light',
  defaultImage: pngHead,
} as const satisfies CardsReply

export const getCardMovements = {
  movements: [
    {
      id: '1',
      date: '2020-03-02',
      amount: 0,
      currency: 'EUR',
      location: 'Lisboa',
      transactionDescription: 'Consulta',
      transactionDescriptive: 'Consulta de saldo',
    },
    {
      id: '2',
      date: '2020-03-01',
      amount: 999.99,
      currency: 'AKZ',
      location: 'Luanda',
      transactionDescription: 'Compra',
      transactionDescriptive: 'Mercado da Baía',
    },
  ],
} as const satisfies CardMovementsPage

const details = {
  ...holder,
  number: '0000000000000000',
  situation: 'Ativo',
  accountNumber: '03995184830003',
  currency: 'EUR',
}

/** The link of this sample has its method in lower case, which `OperationLink` doesn't allow for. */
type SampleCreditDetails = Omit<CreditCardDetails, 'monthlyReport'> & {
  monthlyReport: { path: string; method: string }
}

export const getCardDetails = {
  debit: {
    ...details,
    name: 'Débito Internacional',
    currentLimit: 5,
    availableOperations: ['activate', 'block', 'unblock', 'change-daily-limit'],
  },
  credit: {
    ...details,
    name: 'Crédito Ouro',
    limit: 2000,
    maximumLimit: 3000,
    minimumLimit: 500,
    usedBalance: 50.45,
    available: 1940,
    interestRate: 15,
    paymentOption: 15,
    hasMonthlyClosing: true,
    monthlyReport: { path: 'cards/0000000000000000/monthly-closing/report', method: 'get' },
    availableOperations: ['activate', 'cash-advance', 'limit', 'payment', 'payment-option'],
  },
  prePaid: {
    ...details,
    name: 'Pré-pago Viagem',
    balance: 100,
    lastChargeAmount: 50,
    lastChargeDate: '2020-03-04',
    availableOperations: ['recharge', 'recharge-schedule'],
  },
} satisfies Omit<CardDetailsReply, 'credit'> & { credit: SampleCreditDetails }

const recharge = (series: number, sequenceNumber: number, amount: number) => ({
  sequenceNumber,
  amount,
  currency: 'EUR',
  documentNumber: `${series + sequenceNumber}`,
  operationNumber: `0146${series + sequenceNumber}`,
  messageID: `M${series + sequenceNumber}`,
  description: 'Mesada',
  originAccount: '03995184830003',
  typeDescription: 'Carregamento',
})

export const getRecharges = {
  charges: [
    { ...recharge(70_000, 1, 50), chargeDate: '2020-03-04', status: 'applied', statusDescription: 'Aplicado' },
    { ...recharge(70_000, 2, 25), chargeDate: '2020-03-03', status: 'pending', statusDescription: 'Pendente' },
    { ...recharge(70_000, 3, 500), chargeDate: '2020-03-02', status: 'refused', statusDescription: 'Recusado' },
    { ...recharge(70_000, 4, 75), chargeDate: '2020-03-01', status: 'applied', statusDescription: 'Aplicado' },
  ],
} as const satisfies PrepaidChargesPage

const schedule = (
  sequenceNumber: number,
  amount: number,
  status: string,
  statusDescription: string,
): RechargeSchedule => ({
  ...recharge(80_000, sequenceNumber, amount),
  status,
  statusDescription,
  recurringFrequency: 'weekly',
  startDate: '2020-03-09',
  endDate: '2020-12-28',
  creationDate: '2020-03-05T10:14:30.004Z',
  cancellationDate: '2020-12-28T00:00:00.000Z',
  lastUpdateDate: '2020-03-06T09:00:00.000Z',
  notes: 'Às segundas-feiras',
})

export const getScheduledRecharges = {
  schedules: [
    schedule(1, 74, 'applied', 'Aplicado'),
    schedule(2, 123, 'test', 'Teste'),
    schedule(3, 234, 'test', 'Teste'),
  ],
} as const satisfies RechargeSchedulesPage

export const getCardPeriods: RechargePeriod[] = [
  { id: 'weekly', description: 'Semanal' },
  { id: 'monthly', description: 'Mensal' },
]

const paymentOptions = [20, 25, 50, 100]
const creditTerms = { monthlyAccountLimit: 1000, minLimit: 1000, maxLimit: 10_000, paymentOptions }
const debitTerms = { nextAnnuitiesFree: true, contactlessEmission: false }
const prepaidTerms = {
  imageId: 'TESTE12345-CARD_IND',
  nextAnnuitiesFree: true,
  allowsScheduling: true,
  reChargeable: false,
  allowsBalanceRecovery: false,
  allowsCardTransfer: true,
}

/** `components` gives the description of each id. */
const product = (code: string, terms: Partial<CardProductComponent>, components: Record<string, string>) => ({
  product: code,
  components: Object.entries(components).map(
    ([id, description]): CardProductComponent => ({
      id,
      description,
      currency: 'AKZ',
      imageId: `${code}-${id}`,
      firstAnnuityFree: true,
      ...terms,
    }),
  ),
})

/** This sample says `url` and `product` where the reply that the client reads has `infoUrl` and `id`. */
type SampleCatalogue = Omit<CardCatalogue, 'infoUrl' | 'products'> & {
  url: string
  products: ReturnType<typeof product>[]
}

export const getCardProducts = {
  credit: {
    title: 'Cartões de Crédito',
    description: 'Compre agora e pague depois.',
    url: 'https://bank.example/cards/credit',
    products: [
      product('CRED_PART', creditTerms, { CLASSIC: 'Crédito Clássico', GOLD: 'Crédito Ouro' }),
      product('CRED_EMP', creditTerms, { BUSINESS: 'Crédito Negócios', EXECUTIVE: 'Crédito Executivo' }),
    ],
  },
  debit: {
    title: 'Cartões de Débito',
    description: 'Para o dia a dia.',
    url: 'https://bank.example/cards/debit',
    products: [
      product('DEB_PART', debitTerms, { CARD_INT: 'Débito Internacional', CARD_JOV: 'Débito Jovem' }),
      product('DEB_EMP', debitTerms, { CARD_EMP: 'Débito Empresa', CARD_COL: 'Débito Colaborador' }),
    ],
  },
  prePaid: {
    title: 'Cartões Pré Pagos',
    description: 'Gaste só o que carregar.',
    url: 'https://bank.example/cards/pre-paid',
    products: [
      product('PRE_VIAGEM', prepaidTerms, { CARD_IND: 'Pré-pago Viagem' }),
      product('PRE_OFERTA', prepaidTerms, { CARD_IND: 'Pré-pago Oferta' }),
    ],
  },
  branches: [{ ...deliveryBranch, code: '00001' }],
  paymentOptions,
  entities: [{ number: '000123456', name: 'Ana Ferreira' }],
  // The components of "CRED_EMP" have no picture.
  images: [
    'default',
    'CRED_PART-CLASSIC',
    'CRED_PART-GOLD',
    'DEB_PART-CARD_INT',
    'DEB_PART-CARD_JOV',
    'DEB_EMP-CARD_EMP',
    'DEB_EMP-CARD_COL',
    prepaidTerms.imageId,
  ].map((imageId, index) => ({ imageId, image: pngHead, textColor: index % 2 ? 'dark' : 'light' })),
} satisfies Omit<CardProductsReply, CardType> & Record<CardType, SampleCatalogue>
