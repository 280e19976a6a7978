/*
 * Compares the operations that ApiClient exports, and the permissions that go with them, with the
 * known size of the back-end's interface. Groups and operations are gathered from the module's
 * exports, so an operation that is added, lost or moved changes a count and fails a test. The
 * numbers must then be changed along with it.
 */
import * as ApiClient from './ApiClient'
import type { Operation, Operations } from './operation'
import { Permissions } from './Permissions'

/**
 * Only exports that are objects count as groups, listed without their ending: `cardsOperations`
 * becomes `cards`.
 */
const groups = Object.entries(ApiClient).flatMap(([name, member]): [string, Operations][] =>
  typeof member === 'object' ? [[name.replace(/Operations$/, ''), member]] : [],
)
const operations = groups.flatMap(([, group]) => Object.values(group))
/**
 * An operation that declares no query adds nothing here.
 */
const query = operations.flatMap(({ query = [] }) => query)

const count = (matches: (operation: Operation) => unknown) => operations.filter(matches).length

/** Counts the operations that go on from another one: by its method, at its path followed by `ending`. */
const sequels = (ending: string) =>
  count(sequel => operations.some(({ method, path }) => method === sequel.method && path + ending === sequel.path))

test("the operations add up to the back-end's interface", () => {
  expect(Object.fromEntries(groups.map(([name, group]) => [name, Object.keys(group).length]))).toEqual({
    accounts: 21,
    app: 10,
    beneficiaries: 8,
    cardless: 11,
    cards: 45,
    checks: 7,
    configCore: 1,
    confirmation: 1,
    custom: 2,
    devices: 3,
    foreignCurrencies: 1,
    frequentOperations: 24,
    login: 3,
    logout: 1,
    movements: 8,
    openAccount: 6,
    patrimony: 1,
    payments: 41,
    pendingOperations: 7,
    savings: 17,
    scheduledPayments: 3,
    system: 2,
    transfers: 28,
    users: 21,
    welcome: 1,
  })
  // The group counts above add up to 273, and so do the four methods. As there are also 273
  // distinct pairs of method and path, no two operations share an endpoint.
  expect({
    endpoints: new Set(operations.map(({ method, path }) => method + path)).size,
    methods: ['POST', 'GET', 'PUT', 'DELETE'].map(name => count(({ method }) => method === name)),
    bodies: count(({ body }) => body),
    withoutSecurity: count(({ security }) => security === 'none'),
    pathParameters: operations.flatMap(({ path }) => path.match(/\{/g) ?? []).length,
    queryParameters: query.length,
    requiredInQuery: query.filter(({ required }) => required).length,
    dates: query.filter(({ rule }) => rule === 'date').length,
    lists: query.filter(({ rule }) => rule === 'list').length,
    confirmations: sequels('/confirm'),
    receipts: sequels('/{reportId}/report'),
  }).toEqual({
    endpoints: 273,
    methods: [105, 99, 41, 28],
    bodies: 159,
    withoutSecurity: 20,
    pathParameters: 128,
    queryParameters: 166,
    requiredInQuery: 86,
    dates: 14,
    lists: 2,
    confirmations: 52,
    receipts: 29,
  })
})

test('every operation has a permission, in the order of the groups but for the monthly statement', () => {
  const last = 'getCardsMonthlyClosingReport'
  const ids = groups.flatMap(([, group]) => Object.keys(group)).filter(id => id !== last)
  // Arrays are compared in order, so a permission in the wrong place fails too. The statement is
  // taken out of its group and expected at the end.
  expect(Object.values(Permissions)).toEqual([...ids, last])
  // The line above compares values only; this one checks a key, whose first letter is a capital.
  expect(Permissions.GetRUPEAccounts).toBe('getRUPEAccounts')
})
