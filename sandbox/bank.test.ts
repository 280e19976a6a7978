/*
 * Tests the sandbox bank over HTTP, as an application would use it, and then looks at what the
 * bank holds. `open` starts a server with a bank of its own for a test and gives back helpers that
 * share one login token, so that no test sees the changes of another. Time isn't waited for but
 * moved on with `passTime`. The last test needs no server: it builds new banks under a mocked
 * clock and checks that their lists agree.
 */
import assert from 'node:assert/strict'
import { generateKeyPairSync, sign } from 'node:crypto'
import { type TestContext, test } from 'node:test'
import { PDFDocument } from 'pdf-lib'
import type { ConfirmationRequest, ConfirmationType } from '../src/api/records/confirmation.ts'
import { Bank } from './Bank.ts'
import { branches } from './branches.ts'
import { addDays } from './calendar.ts'
import { demoCredentials } from './customers.ts'
import { cents, overdraftOf, sum } from './ledger.ts'
import { serve } from './server.ts'

const { ana } = demoCredentials
const params = { channel: 'INT', coreVersion: '1102', language: 'EN', username: ana.username }

/**
 * Starts a server with a new bank and logs Ana in. `confirmationTypes` says what she must give to
 * confirm an order. The texts of SMS messages are kept in `messages`, where `receiveCode` finds
 * them.
 */
async function open(t: TestContext, confirmationTypes: ConfirmationType[] = []) {
  const bank = new Bank()
  bank.changeCustomer('ana', { confirmationTypes })
  const messages: string[] = []
  const { url, close } = await serve(bank, { sendSms: text => messages.push(text) })
  // Runs whether the test passes or fails, so that no server is left listening.
  t.after(close)

  // `ask` reads this on each call, so after another `logIn` the same helpers speak for the new
  // session.
  let token = ''
  // Gives the parsed body whatever the HTTP status is, so a test looks for `error` in it. A
  // refusal doesn't reject, but a cut connection does. Without `body`, `JSON.stringify` gives
  // undefined and nothing is sent, as a GET demands.
  async function ask(method: string, path: string, body?: object) {
    const headers = { Authorization: token }
    return (await fetch(`${url}/v1/${path}`, { method, headers, body: JSON.stringify(body) })).json()
  }
  const logIn = async () => {
    token = (await ask('POST', 'login/password', { ...params, password: ana.password })).token
  }
  await logIn()

  // Orders a change that must be confirmed. The bank answers with error 2335 and says what it
  // wants to know and where; the e-mail address changes only once `answer` has sent the right
  // values there.
  async function changeEmail() {
    const { error, confirmation } = await ask('PUT', 'users/settings/details', { email: 'new@example.com' })
    assert.equal(error.code, 2335)
    const asked: ConfirmationRequest = confirmation
    const { transactionId, confirm } = asked
    return {
      asked,
      answer: (values: object) => ask(confirm.method, confirm.path, { transactionId, confirmationTypes, values }),
      async receiveCode(type?: 'EMAIL') {
        await ask('POST', 'otp', { transactionId, type })
        // The code is the run of digits that ends the newest message, so it has to be read before
        // another message comes.
        return messages.at(-1)?.match(/\d+$/)?.[0]
      },
    }
  }
  const emailChanged = async () => (await ask('GET', 'users/settings/details')).email === 'new@example.com'
  return { bank, url, ask, logIn, changeEmail, emailChanged }
}

test('a transaction runs once, after every answer is right, and leaves a receipt', async t => {
  const { bank, ask, changeEmail, emailChanged } = await open(t, [
    'confirmationKey',
    'coordinatesCard',
    'otp',
    'validationOnly',
  ])
  const { asked, answer, receiveCode } = await changeEmail()
  // Worked out from Ana's own credentials and the positions asked for, so that the comparison with
  // `bank.answers()` tests that method too.
  const right = {
    confirmationKey: asked.confirmationKey?.positions.map(position => ana.confirmationKey[position - 1]),
    coordinatesCard: asked.coordinatesCard?.positions.flatMap(({ row, column, positions }) => {
      // Letters are digits from 10 on in base 36, so row C is 12 - 9 = 3. With column 4 the cell
      // holds "347": row, column and the last digit of their sum. Position 2 of it is "4".
      const number = parseInt(row, 36) - 9
      return positions.map(position => `${number}${column}${(number + Number(column)) % 10}`[position - 1])
    }),
    otp: await receiveCode(),
  }
  assert.deepEqual(bank.answers(), right)

  // Each round spoils one answer and leaves the others right. An undefined value falls out of the
  // JSON, so the coordinates are missing altogether. Three wrong tries are as many as the
  // transaction survives, so a fourth round here would cancel it.
  for (const wrong of [{ confirmationKey: ['0', '0', '0'] }, { coordinatesCard: undefined }, { otp: '' }]) {
    assert.equal((await answer({ ...right, ...wrong })).error.code, 2346)
  }
  assert.equal(await emailChanged(), false)

  const { report: link } = await answer(right)
  assert.equal(await emailChanged(), true)
  // The same answers are still right, but the transaction has run and is no longer open.
  assert.equal((await answer(right)).error.code, 2310)

  assert.match(`${link.method} ${link.path}`, /^PUT users\/settings\/details\/[^/]+\/report$/)
  const { report } = await ask(link.method, link.path)
  // `report` is the PDF as base64 text, which `load` takes as it is.
  assert.equal((await PDFDocument.load(report)).getTitle(), 'Change of details')
})

test('a one-time code must have been sent, and runs out, by e-mail later', async t => {
  const { bank, changeEmail, emailChanged } = await open(t, ['otp'])
  const { answer, receiveCode } = await changeEmail()
  assert.equal((await answer({})).error.code, 2346)

  const late = await receiveCode()
  // Two minutes are too long for a code sent by SMS, but not for one sent by e-mail, as the second
  // half shows.
  bank.passTime(120_000)
  assert.equal((await answer({ otp: late })).error.code, 2346)

  const byEmail = await receiveCode('EMAIL')
  bank.passTime(120_000)
  await answer({ otp: byEmail })
  assert.equal(await emailChanged(), true)
})

test('the last wrong try cancels the transaction', async t => {
  const { bank, changeEmail, emailChanged } = await open(t, ['confirmationKey'])
  const { answer } = await changeEmail()
  const right = bank.answers()
  const codes = []
  // The fourth wrong try gets 2310 in place of 2346, because it cancels the transaction. The right
  // answers after it find nothing to confirm and get 2310 as well.
  for (const values of [{}, {}, {}, {}, right]) codes.push((await answer(values)).error.code)
  assert.deepEqual(codes, [2346, 2346, 2346, 2310, 2310])
  assert.equal(await emailChanged(), false)
})

test('a transaction is confirmed only at its own link and in its own session', async t => {
  const { ask, logIn, changeEmail, emailChanged } = await open(t, ['validationOnly'])
  const { asked, answer } = await changeEmail()
  // The right transaction at the confirmation link of another order, the change of password.
  assert.equal((await ask('PUT', 'users/settings/password/confirm', { ...asked, values: {} })).error.code, 2310)
  // The new login replaces the token, so the transaction now belongs to a session other than the
  // one that asks.
  await logIn()
  assert.equal((await answer({})).error.code, 2310)

  // An order made in the new session goes through, which shows that the refusals above came from
  // the link and the session. `validationOnly` needs no values.
  await (await changeEmail()).answer({})
  assert.equal(await emailChanged(), true)
})

test('PIN and fingerprint open a session only from a registered device', async t => {
  const { ask } = await open(t)
  const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 1024 })
  // Covers the word "text" only, so it holds just as long as `random` says the same.
  const signature = sign('sha1', Buffer.from('text'), privateKey).toString('base64')
  await ask('POST', 'users/settings/pin', { pin: '1234' })
  await ask('PUT', 'devices', { deviceId: 'mine', publicKey: publicKey.export({ type: 'spki', format: 'pem' }) })

  // Each case that fails differs from one that works in a single thing: the PIN, the signed text
  // or the device.
  for (const [way, body, opens] of [
    ['pin', { deviceId: 'mine', pin: '1234' }, true],
    ['pin', { deviceId: 'mine', pin: '4321' }, false],
    ['pin', { deviceId: 'other', pin: '1234' }, false],
    ['fingerprint', { deviceId: 'mine', signature, random: 'text' }, true],
    ['fingerprint', { deviceId: 'mine', signature, random: 'another text' }, false],
    ['fingerprint', { deviceId: 'other', signature, random: 'text' }, false],
  ] as const) {
    const reply = await ask('POST', `login/${way}`, { ...params, ...body })
    // The body is the assertion's message, so that a failure tells which case it was.
    assert.equal(reply.error?.code, opens ? undefined : 2303, JSON.stringify(body))
  }
})

test('a session lives while it is used, and ends by time-out or logout', async t => {
  const { bank, ask, logIn } = await open(t)
  const { sessionTimeout } = bank.customer('ana')
  // Moves the clock on and then makes a request, which itself counts as use. Each beat that
  // succeeds thus starts the time-out anew.
  const beat = async (after: number) => {
    bank.passTime(after)
    return (await ask('GET', 'system/keep-alive')).error?.code
  }
  assert.equal(await beat(sessionTimeout), undefined)
  // By now twice the time-out has passed since the login. That ends a session when it passes at
  // one stretch, as the next beat shows, but here the first beat lay between.
  assert.equal(await beat(sessionTimeout), undefined)
  assert.equal(await beat(2 * sessionTimeout), 2301)

  await logIn()
  await ask('POST', 'logout')
  // No time passes, so it is the logout that ended the session.
  assert.equal(await beat(0), 2301)
})

test('a path can be made to refuse, to drop the connection and to wait', async t => {
  const { bank, url, ask } = await open(t)
  const path = 'users/settings/balance'
  const show = () => ask('PUT', path, { showPreLoginBalance: true })

  const disturbance = { times: 1, refuse: { status: 503, code: 2430 } }
  // The control route takes the arguments of `Bank.disturb` as a list. The other disturbances are
  // set on the bank directly.
  await fetch(`${url}/control/disturb`, { method: 'POST', body: JSON.stringify([path, disturbance]) })
  assert.equal((await show()).error.code, 2430)

  bank.disturb('users/*', { times: 1, drop: true })
  await assert.rejects(show())

  bank.disturb(path, { hold: true })
  // Not awaited, since it can't settle before `restore`; awaiting it here would hang the test.
  const held = show()
  // The refused and the dropped request were noted as well, so the held one is the third on this
  // path. The keep-alive requests only pass the time until it has arrived.
  while (bank.requests(path).length < 3) await ask('GET', 'system/keep-alive')
  assert.equal(bank.customer('ana').showPreLoginBalance, false)
  bank.restore()
  await held
  assert.equal(bank.customer('ana').showPreLoginBalance, true)

  // Unlike `drop`, this carries the order out and loses only the reply. The caller sees a failure
  // although the setting has changed.
  bank.disturb(path, { times: 1, dropReply: true })
  await assert.rejects(ask('PUT', path, { showPreLoginBalance: false }))
  assert.equal(bank.customer('ana').showPreLoginBalance, false)
})

test('movements are paged under their filter, keep a new category, and are shown to their holder alone', async t => {
  const { ask } = await open(t)
  const accountNumber = '00412870510002'
  const list = `accounts/${accountNumber}/movements?limit=5&transactionType=debit&minAmount=100`
  const first = await ask('GET', list)
  const second = await ask('GET', `${list}&offset=${first.offset}`)
  const both: { id: string; amount: number }[] = [...first.movements, ...second.movements]
  // Two pages of five with ten different ids, so no movement stands on both.
  assert.equal(new Set(both.map(({ id }) => id)).size, 10)
  // `minAmount` goes by size, while a debit is stored with a minus sign.
  assert.ok(both.every(({ amount }) => amount <= -100))

  const assign = (subcategoryId: number) =>
    ask('PUT', 'movements/categorization', { accountNumber, movementId: both[0]?.id, categoryId: 3, subcategoryId })
  // Subcategory 1 doesn't belong to category 3 and is refused; 15 does.
  assert.ok((await assign(1)).error)
  await assign(15)
  assert.equal((await ask('GET', list)).movements[0].subcategory.name, 'gas')

  // This account is in the corporate books, not in Ana's.
  assert.ok((await ask('GET', 'accounts/00739104410001/movements?limit=5')).error)
})

test('a customer who reads English, and a visitor where that is the first language, get lists in English', async t => {
  const { bank, ask } = await open(t)
  bank.configure({ startup: { defaultLanguage: 'EN' } })
  const rates = 'exchange-rates?date=2026-12-24&types=C&baseCurrency=EUR&channel=INT&coreVersion=1102'
  const { countries } = await ask('GET', 'app/configuration/country-codes')
  const { movements } = await ask('GET', 'cards/4100201/movements?limit=1')
  const { currencies } = await ask('GET', rates)
  assert.deepEqual(
    [countries[1].country, movements[0].transactionDescriptive, currencies[1].name],
    ['Germany', 'Purchase', 'US dollar'],
  )
  const { categories } = await ask('GET', 'payments/categories')
  // The category goes back under the English name that the list gave it, so the bank must know it
  // by that name too.
  const { entities } = await ask('GET', `payments/services/entities?category=${encodeURIComponent(categories[0].name)}`)
  assert.equal(entities.length, 2)
})

test('a cardless withdrawal holds its amount back until it expires, and has no code after that', async t => {
  const { bank, ask, logIn } = await open(t)
  const cardNumber = '4100101'
  const withdraw = () => ask('POST', 'cardless', { cardNumber, amountId: 5, amount: 100, secretCode: '007' })
  // Of 150, the first withdrawal holds back 100. The 50 left can't cover a second one until the
  // first has expired.
  Object.assign(bank.customer('ana').accounts[0] ?? {}, { balance: 150 })
  // Withdrawals that Ana has from the start could hold back amounts of their own and upset the
  // sum.
  bank.changeCustomer('ana', { withdrawals: [] })

  const { requestId, oneTimeCode } = await withdraw()
  const recover = () => ask('PUT', 'cardless/recover', { cardNumber, requestId })
  assert.equal((await recover()).oneTimeCode, oneTimeCode)
  assert.equal((await withdraw()).error.code, 2310)

  // Thirteen hours outlast the withdrawal. The old session is not relied on after so long, hence
  // the new login.
  bank.passTime(13 * 3_600_000)
  await logIn()
  assert.equal((await recover()).error.code, 2310)
  assert.ok((await withdraw()).oneTimeCode)
})

test('money goes into a goal on the day of its plan, not by a look at the goals, and still counts as owned', async t => {
  const { bank, ask, logIn } = await open(t)
  const balance = () => bank.customer('ana').accounts[0]?.balance ?? 0
  async function worth() {
    const { assets, liabilities } = await ask('GET', 'patrimony/integrated-position')
    return cents(assets.total.official.amount + liabilities.total.official.amount)
  }
  const before = { balance: balance(), worth: await worth() }

  // Forty days hold at least one day of a monthly plan. The login is the request that makes the
  // bank carry it out.
  bank.passTime(40 * 86_400_000)
  await logIn()
  const after = balance()
  assert.ok(after < before.balance)
  for (const path of ['savings', 'savings/total']) await ask('GET', path)
  assert.equal(balance(), after)
  // The money has only moved from the account to a goal, so the total stays the same.
  assert.equal(await worth(), before.worth)
})

test('a debit card lists what was bought with it, and no bill that was paid in the application', async t => {
  const { ask } = await open(t)
  const bill = { account: '00412870510001', entity: '10611', reference: '481203377', amount: 62.4 }
  // Paid first, so that the account has a payment which the card's list must leave out.
  assert.ok((await ask('POST', 'payments/services', bill)).paymentId)
  const { movements } = await ask('GET', 'cards/4100101/movements')
  // An empty list would pass the next check without proving anything.
  assert.ok(movements.length > 0)
  assert.ok(movements.every(({ location }: { location: string }) => !/^Pagamento/.test(location)))
})

test("on any day both customers' lists agree with each other", t => {
  // Only `Date` is mocked. The books are made from `Date.now()`, so a new bank is dated by the day
  // set below.
  t.mock.timers.enable({ apis: ['Date'] })
  // Ends of months and of the year, a leap day, and days around a weekend on which monthly payments fall.
  for (const day of [
    '2026-12-31',
    '2027-01-01',
    '2027-02-28',
    '2027-03-01',
    '2027-06-05',
    '2027-06-07',
    '2028-02-29',
  ]) {
    t.mock.timers.setTime(Date.parse(`${day}T12:00:00`))
    const { ana, moinho } = new Bank().state.customers
    for (const customer of [ana, moinho]) {
      const { accounts, termAccounts, movements, scheduledTransfers, checks, savings } = customer
      const on = (account: string) => movements[account] ?? []

      for (const account of accounts) {
        const list = on(account.number)
        // Lists run from new to old, so the first movement shows the present balance. An account
        // without movements fails here.
        assert.equal(list[0]?.balance, account.balance)
        for (const [index, { balance, amount, date }] of list.entries()) {
          assert.ok(balance + overdraftOf(account) >= 0, `${account.number} is overdrawn on ${date}`)
          const earlier = list[index + 1]
          // A balance less its own amount is the balance before it: 3482.17 after a withdrawal of
          // -60 needs 3542.17 in the next entry.
          if (earlier) assert.ok(earlier.date <= date && earlier.balance === cents(balance - amount))
        }
      }
      for (const { number, balance } of termAccounts) assert.equal(sum(on(number)), balance)

      // What comes every month has come before, also on the account that gets it.
      for (const { isRecurringTransfer, ...transfer } of scheduledTransfers) {
        assert.ok(transfer.nextTransferDate >= day)
        if (!isRecurringTransfer) continue
        // The first match is the latest payment, as the list is newest first.
        const [sent] = on(transfer.originAccount).filter(({ description }) => description === transfer.description)
        assert.equal(sent?.amount, -transfer.amount)
        // Thirty-five days leave room for a month of 31 and a few days' shift.
        assert.ok(sent.date > addDays(transfer.nextTransferDate, -35))
        const received = movements[transfer.destinationAccount]
        // A destination outside this customer's books has no list, and there is nothing to
        // compare. Otherwise the same sum must arrive on the same day.
        if (received) assert.ok(received.some(({ date, amount }) => date === sent.date && amount === transfer.amount))
      }
      for (const { name, transferState, currentAmount } of savings?.goals ?? []) {
        // Payments into a goal are known by the end of their description, as in "Reforço da
        // poupança Bicicleta". They are negative on the paying account, so eight of -15 stand for
        // 120 in the goal.
        const paidIn = on(savings?.account ?? '').filter(({ description }) => description.endsWith(` poupança ${name}`))
        if (transferState !== 'none') assert.equal(-sum(paidIn), currentAmount)
      }
      for (const [account, lots] of Object.entries(checks)) {
        const charged = on(account).flatMap(({ description, date }) =>
          description === 'Requisição de cheques' ? date : [],
        )
        // Compared as sets of days, so two lots issued on one day count once.
        assert.deepEqual(new Set(charged), new Set(lots.map(({ issued }) => issued)))
      }
      for (const { number } of accounts) assert.ok(branches.some(({ code }) => number.startsWith(code)))
    }
  }
})
