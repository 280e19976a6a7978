import { createIntl } from 'react-intl'
import { Permissions } from '@/api/Permissions'
import type { CardType } from '@/api/records/cards'
import { getCards } from '@/mocks/replies/cards'
import type { RemoteConfig } from '@/reducers/system'
import type { BankCardDetails } from '../types'
import { filterAvailableOperations } from './availableOperations'
import { getCardDetailsRows } from './getCardDetailsRows'

const cardWith = (details: BankCardDetails) => ({ ...getCards.debit[0], details })
const debit = ['block', 'unblock', 'change-daily-limit']
const consultations = ['scheduled-recharges', 'previous-recharges']

type Case = { name: string; offered: string[]; left: string[]; type?: CardType; config?: RemoteConfig; held?: string[] }

test.each<Case>([
  { name: 'absent toggles are on', offered: debit, left: debit },
  {
    name: 'a toggle switches off its own operations',
    offered: debit,
    config: { features: { blockUnblockEMISDebitCard: false, changeDailyLimitEMISDebitCard: true } },
    left: ['change-daily-limit'],
  },
  { name: 'each needs its permission', offered: debit, held: ['unblockDebitCard'], left: ['unblock'] },
  {
    name: 'unknown ids and the alerts are dropped',
    offered: ['constructor', 'activate-sms', 'cancel'],
    left: ['cancel'],
  },
  { name: 'a prepaid card can be consulted', type: 'prePaid', offered: [], left: consultations },
  {
    name: 'the configured component only shows its past recharges',
    type: 'prePaid',
    offered: ['recharge', 'recharge-schedule'],
    config: { prepaidCardOperations: { component: 'CARD_INT' } },
    left: ['previous-recharges'],
  },
])('$name', ({ offered, left, type = 'debit', config = {}, held = Object.values(Permissions) }) => {
  expect(filterAvailableOperations(cardWith({ availableOperations: offered }), type, held, config)).toEqual(left)
})

test.each<[CardType, BankCardDetails, string[]]>([
  ['debit', {}, []],
  ['debit', { currentLimit: 0 }, ['0.00']],
  [
    'credit',
    { available: 1940, limit: 2000, usedBalance: 0, interestRate: 14.0625 },
    ['1,940.00', '2,000.00', '0.00', '14.0625%', '-'],
  ],
  ['prePaid', { balance: 100 }, ['100.00', '-', '-']],
])('the figures of a %s card with %j', (type, details, figures) => {
  const rows = getCardDetailsRows(cardWith(details), type, createIntl({ locale: 'en' }))
  expect(rows.slice(4).map(({ value }) => value)).toEqual([...figures, 'Ativo'])
})
