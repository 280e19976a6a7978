import type { ScheduledTransfersPage } from '@/api/records/transfers'
import { errorResponse } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import * as replies from '@/mocks/replies/transfers'
import { loggedIn } from '@/mocks/samples'
import { today } from '@/ui/dates/days'
import {
  deleteScheduledTransfer,
  getRUPEAccounts,
  getScheduledNationalTransfers,
  getTransferPeriods,
  identifyTransferType,
  requestTransfer,
  rupeTransfer,
} from './actions'
import { getAvailableCreditAccounts, judgeDestination } from './start/rules'

const ignore = () => {}

test.each([
  { name: 'once, today', date: today(), isRecurring: false, route: 'POST transfers/1/internal', sent: undefined },
  {
    name: 'once, later',
    date: '2999-01-04',
    isRecurring: false,
    route: 'POST transfers/1/internal',
    sent: '2999-01-04',
  },
  {
    name: 'from today on',
    date: today(),
    isRecurring: true,
    route: 'POST transfers/1/internal/recurring',
    sent: today(),
  },
])('the date of a transfer: $name', async ({ date, isRecurring, route, sent: transferDate }) => {
  const { store, sent } = mockStore({ state: loggedIn(), replies: { [route]: {} } })
  const body = { ...replies.requestInternalTransfer, transferDate: date }
  await store.dispatch(requestTransfer('1', 'internal', body, {}, isRecurring))
  expect(sent.map(request => [request.route, request.body])).toEqual([[route, { ...body, transferDate }]])
})

test('a destination is one segment of the path, a tax transfer keeps its date, and a cancellation sends a number', async () => {
  const { store, sent } = mockStore({ state: loggedIn() })
  const { accountNumber, ...tax } = { ...replies.rupeTransfer, transferDate: today() }
  await store.dispatch(identifyTransferType('../a?b')).catch(ignore)
  await store.dispatch(rupeTransfer({ ...tax, accountNumber }, {})).catch(ignore)
  await store
    .dispatch(deleteScheduledTransfer(replies.getInternalScheduledTransfers.scheduledTransfers[0], {}))
    .catch(ignore)

  expect(sent.map(({ route, body }) => [route, body])).toEqual([
    ['GET transfers/..%2Fa%3Fb/type', undefined],
    [`POST transfers/${accountNumber}/taxes`, tax],
    ['DELETE transfers/scheduled', { transferNumber: '1' }],
  ])
})

test('a scheduled transfer names its account by a text, also where the bank writes a number', async () => {
  const scheduledTransfers = [{ transferNumber: 5, amount: 12, destinationAccount: 2002 }]
  const { store } = mockStore({ replies: { 'GET transfers/1/national/scheduled': { scheduledTransfers } } })
  await store.dispatch(getScheduledNationalTransfers('1', 'standard', 20))
  expect(store.getState().transfers.scheduled.national.entities[5]).toMatchObject({
    amount: 12,
    destinationAccount: '2002',
  })
})

test('scheduled pages follow each other in the list of their system', async () => {
  const [first, second] = replies.getExternalScheduledTransfersSPTR.scheduledTransfers
  const pages: ScheduledTransfersPage[] = [
    { scheduledTransfers: [second], offset: 'b' },
    { scheduledTransfers: [first], offset: '' },
  ]
  const { store, sent } = mockStore({ replies: { 'GET transfers/1/national/scheduled': () => pages.shift() } })
  await store.dispatch(getScheduledNationalTransfers('1', 'EFT', 20))
  await store.dispatch(getScheduledNationalTransfers('1', 'EFT', 20, 'b'))

  expect(sent.at(-1)?.query).toEqual({ system: 'EFT', limit: '20', offset: 'b' })
  expect(store.getState().transfers.scheduled).toMatchObject({ SPTR: { result: ['6', '5'] }, national: { result: [] } })
})

test("a refusal leaves the state's accounts, but not the periods of another type of transfer", async () => {
  const answers = [replies.getRUPEAccounts, errorResponse({ error: { code: 2310 } })]
  const { store } = mockStore({
    replies: { 'GET transfers/taxes': () => answers.shift(), 'GET transfers/1/internal': replies.getPeriods },
  })
  await store.dispatch(getRUPEAccounts())
  await store.dispatch(getRUPEAccounts()).catch(ignore)
  await store.dispatch(getTransferPeriods({ number: '1' }, 'internal'))
  await store.dispatch(getTransferPeriods({ number: '1' }, 'national')).catch(ignore)

  expect(store.getState().transfers.taxes.stateAccounts).toEqual(replies.getRUPEAccounts.accounts)
  expect(store.getState().transfers.recurringTypes).toEqual({})
})

const account = (number: string, currency: string) => ({ number, currency, name: number })
const from = (currency: string) => ({ debitAccount: account('1', currency), officialCurrency: 'EUR' })

test('the own accounts on offer are the others, and from a foreign currency those of that currency', () => {
  const others = [account('2', 'EUR'), account('3', 'USD')]
  expect(getAvailableCreditAccounts([account('1', 'EUR'), ...others], from('EUR'))).toEqual(['2', '3'])
  expect(getAvailableCreditAccounts([account('1', 'USD'), ...others], from('USD'))).toEqual(['3'])
})

test('where the bank names no currency of its own, no account is taken for a foreign one', () => {
  const payer = { ...from('USD'), officialCurrency: '' }
  expect(getAvailableCreditAccounts([account('2', 'EUR')], payer)).toEqual(['2'])
  expect(judgeDestination({ type: 'internal', currency: 'EUR' }, payer, all)).toEqual({ type: 'internal' })
})

const all = ['internalBankTransfer', 'nationalBankTransfer', 'internationalBankTransfer']

// biome-ignore format: a table, one case to a line
test.each([
  ['EUR', { type: 'INTERNAL', currency: 'USD' }, all, 'internal'],
  ['USD', { type: 'internal', currency: 'USD', accountType: 'term' }, all, 'internal'],
  ['USD', { type: 'internal', currency: 'EUR', accountType: 'current' }, all, 'transfers.internal.unallowed'],
  ['USD', { type: 'internal', currency: 'USD', accountType: 'escrow' }, all, 'transfers.internal.unallowed'],
  ['EUR', { type: 'internal', destinationAccount: '1' }, all, 'transfers.sameAccount'],
  ['USD', { type: 'national', currency: 'EUR' }, all, 'national'],
  ['EUR', { type: 'national' }, ['internalBankTransfer'], 'transfers.permission'],
  ['EUR', { type: 'international' }, [], 'transfers.permission'],
  ['EUR', { type: 'international' }, all, 'transfers.international.unallowed'],
  ['EUR', { type: 'constructor' }, all, 'transfers.permission'],
] as const)('from %s to %j', (currency, info, permissions, verdict) => {
  expect(Object.values(judgeDestination(info, from(currency), permissions))).toEqual([verdict])
})
