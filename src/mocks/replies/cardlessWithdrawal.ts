import type {
  CardlessCard,
  CardlessCardsReply,
  RecoveredWithdrawal,
  WithdrawalAmountsReply,
  WithdrawalOrder,
  WithdrawalResult,
  WithdrawalsReply,
} from '@/api/records/cardless'
import { png } from './files'

export const getAmounts: WithdrawalAmountsReply = {
  amounts: [12, 20, 1000, 100].map((amount, index) => ({ id: index + 1, amount, isDefault: index === 0 })),
}

const active = {
  amount: 20,
  currency: 'AKZ',
  status: 'active',
  statusDescription: '',
  requestDate: '2018-10-26T10:13:30.004Z',
  expirationDate: '2018-10-26T10:27:00.004Z',
} as const

const past = (requestId: string, status: WithdrawalOrder['status']): WithdrawalOrder => ({
  ...active,
  requestId,
  status,
  requestDate: '2018-10-22T10:13:30.004Z',
  expirationDate: '2018-10-22T10:27:00.004Z',
})

export const submitWithdrawal = {
  requestId: 'id0',
  oneTimeCode: '482',
  expirationDate: active.expirationDate,
} satisfies WithdrawalResult

export const getWithdrawals = {
  systemDate: '2018-10-26T10:14:30.004Z',
  withdrawals: [
    { ...active, requestId: submitWithdrawal.requestId },
    past('id1', 'pending'),
    past('id2', 'used'),
    past('id3', 'refused'),
    past('id4', 'cancelled'),
    past('id5', 'expired'),
  ],
} as const satisfies WithdrawalsReply

export const getRecovery = {
  ...active,
  oneTimeCode: '4820193756',
  phoneToNotify: '910000001',
} satisfies RecoveredWithdrawal

const card = (
  number: string,
  permanentAccountNumber: string,
  component: string,
  componentDescription: string,
  balance: number,
): CardlessCard => ({
  number,
  permanentAccountNumber,
  product: 'CARDS',
  component,
  componentDescription,
  clientName: 'ANA FERREIRA',
  expirationDate: '2028-09-30',
  balance,
  currency: 'AKZ',
  imageId: `CARDS-${component}`,
})

export const getCards = {
  cards: [
    card('5001001', '************1001', 'CARDS_SUPER', 'Cartão Super', 1_250_000),
    card('5001002', '************1002', 'CARDS_BASE', 'Cartão Base', 500),
    card('5001003', '5001003', 'CARDS_JOVEM', 'Cartão Jovem', 0),
  ],
  images: [
    { imageId: 'default', textColor: 'light', image: png.grey },
    { imageId: 'CARDS-CARDS_SUPER', textColor: 'light', image: png.blue },
  ],
} as const satisfies CardlessCardsReply
