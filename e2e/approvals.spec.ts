/*
 * Lets the customer `moinho` decide on operations that wait for approval: several at once, one
 * rejected, and one approved from its panel. Each test starts with five of them listed. It then
 * checks the outcome in up to three places: the status page, the list that remains, and the
 * balances or requests held by `bank`.
 */
import type { Page } from '@playwright/test'
import { answerWithKey, expectDashboard, logIn, press, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

/**
 * `SALT` is the one of the three that can't be paid.
 */
const [FISH, TINS, SALT] = ['714673301', '714673302', '714673303']

test.beforeEach(async ({ page, bank }) => {
  // Pages too short to be scrolled.
  bank.configure({ startup: { defaultLanguage: 'EN' }, onboarding: [], remote: { paginationLimit: 3 } })
  // With the key as the single confirmation type, the tests can answer with `answerWithKey`.
  bank.changeCustomer('moinho', { confirmationTypes: ['confirmationKey'] })
  await logIn(page, 'moinho', 'sandbox2')
  await expectDashboard(page)
  await press(page, 'tab-More', 'menu-pending-operations')
  await expect(rows(page)).toHaveCount(5)
})

/**
 * Used by `beforeEach` above, which is fine because that callback runs after the whole module has
 * been evaluated.
 */
const rows = (page: Page) => page.getByTestId(/^operation-/).filter({ visible: true })

test('several are approved at once: those with funds are paid, and the other says why not', async ({ page, bank }) => {
  await press(page, 'showSelect', `select-${FISH}`, `select-${TINS}`, `select-${SALT}`, 'approvePendingOperations')
  await answerWithKey(page, bank)
  await expect(shown(page, 'statusResult')).toContainText('(2 of 3)')
  await press(page, 'section0')
  await expect(page.getByText("The account's balance is too low.")).toBeVisible()
  // The first account had 184 920.55, as the next test reads it, and is down by 18 706.10.
  expect(bank.customer('moinho').accounts.map(({ balance }) => balance)).toEqual([166_214.45, -2310.8])

  await press(page, 'transactionLeft')
  // Five less the two that were paid. The refused one stays and can be decided on again.
  await expect(rows(page)).toHaveCount(3)
  await expect(shown(page, `operation-${SALT}`)).toBeVisible()
})

test('one is read and rejected, and no money moves', async ({ page, bank }) => {
  await press(page, `operation-${TINS}`, 'collapseHeader')
  await expect(page.getByText('Latoaria Moderna')).toBeVisible()
  await press(page, 'rejectPendingOperations')
  await answerWithKey(page, bank)
  await expect(shown(page, 'statusResult')).toHaveText('Pending operation cancelationcompleted successfully')
  // The rejected operation leaves the list, yet the balance is what it was.
  expect(bank.customer('moinho').accounts[0]?.balance).toBe(184_920.55)

  await press(page, 'transactionLeft')
  await expect(rows(page)).toHaveCount(4)
  await expect(shown(page, `operation-${TINS}`)).toHaveCount(0)
})

test('one is approved from its panel, and closing a panel decides nothing', async ({ page, bank }) => {
  await press(page, `operation-${FISH}`, 'modalClose')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await press(page, `operation-${TINS}`, 'approvePendingOperations')
  await answerWithKey(page, bank)
  await expect(shown(page, 'statusResult')).toContainText('(1 of 1)')
  // A single approval uses the bulk path with a list of one. `FISH`, whose panel was closed,
  // appears in no request.
  expect(bank.requests('operations/pending/bulk').map(({ body }) => body)).toEqual([{ ids: [TINS] }])
})
