/*
 * Checks what a call of an operation becomes on its way out: its URL, body, headers and time
 * limit, and which calls are refused before there is a request. A call has two stages: the
 * operation's function resolves to a runner, and the runner sends the request through a given
 * client and base path. Most tests let the real HTTP client do its work and record what it hands
 * to XMLHttpRequest. The list at the end is for the compiler alone.
 */
import axios, { type InternalAxiosRequestConfig } from 'axios'
import { AccountsApiFp, AccountsApiRequestBuilder } from './groups/accounts'
import { AppApiFp } from './groups/app'
import { CardlessApiFp } from './groups/cardless'
import { CardsApiFp } from './groups/cards'
import { CustomApiFp, CustomApiRequestBuilder } from './groups/custom'
import { ForeignCurrenciesApiFp, ForeignCurrenciesApiRequestBuilder } from './groups/foreignCurrencies'
import { MovementsApiFp } from './groups/movements'
import { PatrimonyApiFp } from './groups/patrimony'
import { PaymentsApiFp } from './groups/payments'
import { PendingOperationsApiFp } from './groups/pendingOperations'
import { SavingsApiFp } from './groups/savings'
import { TransfersApiFp } from './groups/transfers'
import { UsersApiFp } from './groups/users'
import type { RequestRunner } from './requestAction'
import { BASE_PATH, RequiredError } from './runtime'

// The HTTP client looks for an XMLHttpRequest once, when it loads.
jest.mock('axios', () => {
  // Jest moves this mock above the imports, so the class is there when the client loads. It can be
  // empty, because `sent` puts a recorder in its place before it sends anything.
  Object.assign(globalThis, { XMLHttpRequest: class {} })
  return jest.requireActual('axios')
})

/**
 * Made without a configuration, these groups add no token, headers or other settings of their own.
 */
const accounts = AccountsApiFp()
const app = AppApiFp()
const cards = CardsApiFp()
const pendingOperations = PendingOperationsApiFp()
const transfers = TransfersApiFp()
const users = UsersApiFp()

/**
 * Has a path of its own, so the tests also show that a proxy's path is kept in front of /v1.
 */
const basePath = 'https://bank.test/proxy'

/** Runs a request as the request stage does, and tells what reached the platform's XMLHttpRequest. */
async function sent(request: Promise<RequestRunner>, common: { Authorization?: string } = {}) {
  const seen = { method: '', url: '', body: undefined as unknown }
  const headers: Record<string, string> = {}
  class Recorder {
    /**
     * The client puts its own handler here before it calls `send`.
     */
    onloadend = () => {}
    open(method: string, url: string) {
      Object.assign(seen, { method, url })
    }
    setRequestHeader(name: string, value: string) {
      headers[name] = value
    }
    send(body: unknown) {
      seen.body = body
      // Ends the request at once. The recorder has no status, which the client does not treat as a
      // failure, so the promise resolves.
      this.onloadend()
    }
  }
  Object.assign(globalThis, { XMLHttpRequest: Recorder })

  // The runner passes a complete URL, so this base must have no effect; were it added as well, the
  // URL tests would fail.
  const client = axios.create({ baseURL: `${basePath}/v1/`, adapter: 'xhr' })
  // Replaces the client's default common headers, such as Accept, so that only those of the
  // request and of `common` are recorded.
  client.defaults.headers.common = common
  // The inner `await` gets the runner, or throws if the arguments were refused; the outer one
  // waits for the sending.
  await (await request)(client, basePath)
  return { ...seen, headers }
}

describe('the URL', () => {
  // Half past midnight in Luanda, when it is still the day before in UTC.
  const earlyMorning = new Date('2020-03-01T00:30:00+01:00')

  // An undefined argument is left out of the query, while an empty text stays as `type=` and false
  // is sent. An empty list gives `groups=`, but null in its place gives nothing. The query has an
  // order of its own: 'USER', 20, 'X1' are sent as type, offset, limit. A Date becomes its day in
  // UTC, so `earlyMorning` is 2020-02-29, while a date given as text goes unchanged.
  test.each([
    ['accounts/12%2F3%204%3F%23%C3%A7', accounts.getAccountDetails('12/3 4?#ç')],
    ['accounts/%24%26/movements/%7BaccountNumber%7D', MovementsApiFp().getMovementDetails('$&', '{accountNumber}')],
    ['accounts/', accounts.getAccountDetails('')],
    ['accounts/A/balance-history/last/0', accounts.getRecentBalanceHistory('A', 0)],
    ['cards/credit/123/limit/9/report', cards.reportUpdateCreditCardLimit('123', '9')],
    ['cards/credit/123/payment/option/9/report', cards.reportUpdatePaymentOption('9', '123')],
    ['accounts', accounts.getAccounts()],
    ['accounts?type=a%26b%3Dc%20d%2B', accounts.getAccounts('a&b=c d+')],
    ['accounts?type=&includeClearedAccounts=false', accounts.getAccounts('', undefined, false)],
    // @ts-expect-error: null is no absent argument
    ['accounts?type=', accounts.getAccounts(null)],
    ['operations/pending?type=USER&offset=X1&limit=20', pendingOperations.getPendingOperations('USER', 20, 'X1')],
    ['app/configuration/contacts?language=PT&channel=INT', app.getBankContacts('INT', 'PT')],
    ['payments/dstv/fields?smartCard=7&type=boxOffice', PaymentsApiFp().getDstvFields('boxOffice', undefined, '7')],
    ['transfers/A/national/validate?isUrgent=true&amount=12.5', transfers.getValidateNationalTransfer('A', 12.5, true)],
    [
      'accounts/A/balance-history?startDate=2020-02-29&endDate=2020-03-01',
      accounts.getBalanceHistory('A', earlyMorning, '2020-03-01'),
    ],
    ['cards/1/movements?limit=20&date=2020-02-29', cards.getCardMovements('1', 20, undefined, earlyMorning)],
    [
      'exchange-rates?baseCurrency=EUR&date=2020-03-01&types=C%2CN&channel=INT&coreVersion=9994',
      ForeignCurrenciesApiFp().getExchangeRates('EUR', ['C', 'N'], 'INT', '9994', '2020-03-01'),
    ],
    ['patrimony/integrated-position?groups=', PatrimonyApiFp().getIntegratedPosition([])],
    // @ts-expect-error: null is no list
    ['patrimony/integrated-position', PatrimonyApiFp().getIntegratedPosition(null)],
    [
      'savings/confirm',
      SavingsApiFp().confirmCreateSaving(undefined, { transactionId: '1', confirmationTypes: [], values: {} }),
    ],
  ])('is /v1/%s', async (url, request) => {
    expect((await sent(request)).url).toBe(`${basePath}/v1/${url}`)
  })

  // URL parsers resolve such segments even at the end of a path: a/b/.. becomes a/. Escaping does
  // not help, as a dot is not escaped, so the call has to be rejected.
  test.each(['.', '..'])('never holds the segment "%s", which would lead to another operation', async id => {
    await expect(pendingOperations.deletePendingOperations(id)).rejects.toThrow('Parameter id is not a valid')
  })
})

describe('the body', () => {
  const answer = { transactionId: '1', confirmationTypes: [], values: {} }

  // What counts is whether the operation takes a body. If it does, leaving the argument out sends
  // {}, and null is sent as the JSON word. A text is quoted even if it looks like JSON, so '{}'
  // arrives as a text and not as an empty record.
  test.each([
    ['a record', accounts.personalizeAccount('A', { name: 'Férias' }), 'PUT', '{"name":"Férias"}'],
    ['after a query', SavingsApiFp().confirmMobilizeSaving('T1', answer), 'POST', JSON.stringify(answer)],
    ['of a DELETE', transfers.cancelTransfer({ transferNumber: '7' }), 'DELETE', '{"transferNumber":"7"}'],
    ['absent', users.deletePin(), 'DELETE', '{}'],
    ['null', CustomApiFp().genericIrc(null), 'POST', 'null'],
    ['a text', CustomApiFp().genericIrc('{}'), 'POST', '"{}"'],
  ])('%s goes as JSON', async (_, request, method, body) => {
    // `toEqual` compares the whole set of headers, so one too many fails as well.
    expect(await sent(request)).toEqual({
      url: expect.any(String),
      method,
      body,
      headers: { 'Content-Type': 'application/json' },
    })
  })

  // The counterpart of the absent body above: these operations declare none, so null and not {}
  // reaches `send`.
  test.each([
    ['GET', users.getUsersDetails()],
    ['POST', cards.blockDebitCard('1')],
    ['DELETE', CardlessApiFp().cancelCardlessWithdrawalRequest('123', '456')],
  ])('of a %s that takes none is not sent, nor is a content type', async (method, request) => {
    expect(await sent(request)).toEqual({ url: expect.any(String), method, body: null, headers: {} })
  })

  test('is what it was when the operation was called', async () => {
    const body = { name: 'Before' }
    const request = accounts.personalizeAccount('A', body)
    // Changed right after the call, before anything is awaited: the body must already have been
    // turned into text by then.
    body.name = 'After'
    expect((await sent(request)).body).toBe('{"name":"Before"}')
  })
})

describe('a caller of its own', () => {
  const configuration = {
    // Receives the scheme and its scopes. Joined with commas, 'oauth2' without scopes stays
    // 'oauth2', hence the header "Bearer oauth2" below.
    accessToken: (scheme: string, scopes: string[]) => [scheme, ...scopes].join(),
    baseOptions: { timeout: 5, headers: { 'X-Client': 'base', 'X-Edition': 'a' } },
  }

  test('adds its token and settings to every request, and each call those of its own', async () => {
    const { getBalanceHistory } = AccountsApiRequestBuilder(configuration)
    // Each part meets a value that is already there. In the query, `startDate` replaces the
    // argument but keeps its place, and the unknown `page` goes to the end. Of the headers, the
    // call's X-Client wins over the base's, and X-Edition, which the call does not name, remains.
    const options = { headers: { 'X-Client': 'call' }, query: { startDate: 'today', page: 2 } }
    expect(await getBalanceHistory('A', '2020-03-01', '2020-03-02', options)).toEqual({
      url: '/v1/accounts/A/balance-history?startDate=today&endDate=2020-03-02&page=2',
      options: {
        ...options,
        method: 'GET',
        timeout: 5,
        headers: { Authorization: 'Bearer oauth2', 'X-Client': 'call', 'X-Edition': 'a' },
      },
    })
  })

  test('sends no token to an operation without security, and a text as it is under a type of its own', async () => {
    const { getExchangeRates } = ForeignCurrenciesApiRequestBuilder({ accessToken: 'secret' })
    // The token is configured but must not appear, because this operation declares no security.
    expect((await getExchangeRates('EUR', [], 'INT', '1')).options.headers).toEqual({})
    const headers = { 'Content-Type': 'text/plain' }
    // With a content type that is not JSON the text stays {}, where the JSON case above sends it
    // in quotes.
    expect((await CustomApiRequestBuilder().genericIrc('{}', { headers })).options).toMatchObject({
      headers,
      data: '{}',
    })
  })

  test("reaches the development endpoint through the HTTP client's default instance", async () => {
    // Takes the place of the real request, so nothing goes out.
    const request = jest.spyOn(axios, 'request').mockResolvedValue('reply')
    const run = await AccountsApiFp(configuration).getAccounts()
    // Called without arguments, the runner falls back on the default client and on BASE_PATH.
    expect(await run()).toBe('reply')
    expect(request.mock.lastCall).toMatchObject([{ url: `${BASE_PATH}/v1/accounts`, timeout: 5 }])
  })
})

test('a large body gets the time that a slow line takes for it, on top of the usual one', async () => {
  // Stands in for the transport and answers at once. Its argument is the final configuration, in
  // which the test finds the time limit.
  const adapter = jest.fn(async (config: InternalAxiosRequestConfig) => {
    return { data: null, status: 200, statusText: '', headers: {}, config }
  })
  const run = await CustomApiFp().genericIrc('x'.repeat(1_000_000))
  await run(axios.create({ timeout: 30_000, adapter }), basePath)
  // In JSON the text gains two quotes: 1,000,002 characters at 0.032 ms each take 32,000.064 ms,
  // rounded up to 32,001 and added to the client's 30,000.
  expect(adapter.mock.lastCall?.[0].timeout).toBe(62_001)
})

test.each([
  ['bearer security', users.setPin({ pin: '1234' })],
  ['no security', cards.getPrepaidScheduledTopUp('123', 20)],
])("an operation with %s carries the client's token, and none of its own", async (_, request) => {
  // The client's common header goes along whether or not the operation declares security. Without
  // it the second request has no such header at all, so the operation adds none.
  expect((await sent(request, { Authorization: 'Bearer abc' })).headers.Authorization).toBe('Bearer abc')
  expect((await sent(request)).headers.Authorization).toBeUndefined()
})

// The calls are wrapped in functions so that each promise is made, and its rejection handled,
// inside its own test.
test.each([
  // @ts-expect-error: left out
  ['accountNumber', 'getAccountDetails', () => accounts.getAccountDetails()],
  // @ts-expect-error: null
  ['limit', 'getCardMovements', () => cards.getCardMovements('1', null)],
  ['limit', 'getPendingOperations', () => pendingOperations.getPendingOperations('USER', undefined, 'X1')],
  // @ts-expect-error: the first argument counts, not the first placeholder
  ['reportId', 'reportUpdatePaymentOption', () => cards.reportUpdatePaymentOption()],
])('without %s, %s rejects and yields no runner', async (field, operationId, call) => {
  // Has to return a rejected promise and not throw: an error thrown here would end the test before
  // its first expectation.
  const request = call()
  await expect(request).rejects.toBeInstanceOf(RequiredError)
  await expect(request).rejects.toMatchObject({
    name: 'RequiredError',
    field,
    message: `Required parameter ${field} was null or undefined when calling ${operationId}.`,
  })
})

// Never run: the compiler checks these.
void (() => [
  // @ts-expect-error: an account number is a text
  accounts.getAccountDetails(123),
  // @ts-expect-error: one argument too many
  accounts.getAccountDetails('A', 'B'),
  // @ts-expect-error: the order of the query is not that of the arguments
  pendingOperations.getPendingOperations('USER', 'X1', 20),
  // @ts-expect-error: no such language
  app.menus('FR'),
  // @ts-expect-error: this date is a plain parameter
  accounts.getTermAccountConditions('A', 'P', 'C', 100, new Date(), 90),
  // @ts-expect-error: another operation's body
  users.setPin({ oldPin: '1234', newPin: '4321' }),
  // @ts-expect-error: takes no body
  cards.blockDebitCard('1', { reason: 'lost' }),
  // @ts-expect-error: another group's operation
  accounts.getCards(),
])
