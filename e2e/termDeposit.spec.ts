/*
 * Drives the opening of a term deposit in the browser, from the menu to the receipt, and compares
 * the screens with what the test's own bank holds afterwards. The hook leaves a logged-in customer
 * at the choice of a product, from where the tests go through amount, days, document and key. They
 * share no state, as each gets a fresh bank.
 */
import type { Page } from '@playwright/test'
import { demoCredentials } from '../sandbox/customers.ts'
import {
  confirmWithKey,
  downloadPdf,
  expectDashboard,
  logIn,
  openMenuEntry,
  press,
  settled,
  shown,
} from './support/steps.ts'
import { expect, test } from './support/test.ts'

// The bank is configured before `logIn` opens the page, so the application already starts with
// these settings.
test.beforeEach(async ({ page, bank }) => {
  bank.configure({ startup: { defaultLanguage: 'EN' }, onboarding: [] })
  await logIn(page, 'ana', demoCredentials.ana.password)
  await expectDashboard(page)
  await openMenuEntry(page, 'FOLDER50', 'request-savings-account')
})

/**
 * The press waits for the loader before and after its click, so the next step can follow at once.
 */
async function submit(page: Page, field: string, text: string) {
  await shown(page, field).fill(text)
  await press(page, 'submit')
}

/**
 * The button must be disabled first: that shows that opening the document is what unlocks it.
 */
async function acceptDocument(page: Page, name: string) {
  await press(page, 'termsAndConditions')
  await expect(shown(page, 'continue')).toBeDisabled()
  expect(await downloadPdf(shown(page, 'openFIN'))).toBe(`ITF - ${name}.pdf`)
  await press(page, 'continue')
}

test('a deposit is opened in four steps, and then stands among the term accounts', async ({ page, bank }) => {
  await shown(page, 'product').last().click()
  await press(page, 'chooseSavingsComponent')
  await shown(page, 'amount').fill('99.99')
  // A bare key press doesn't wait as `press` does, and the loader would swallow it.
  await settled(page)
  await page.keyboard.press('Enter')
  await expect(page.getByText(/or equal to 100/)).toBeVisible()
  await submit(page, 'amount', '1500.00')
  await press(page, 'optional', 'selectInterestCurrentAccount', 'account-00412870510002')
  await submit(page, 'days', '380')
  await acceptDocument(page, 'Flexible Deposit')
  await expect(shown(page, 'summary')).toContainText(/Conta Ordenado.*Conta Família \*0002.*500.*380.*1\.5%/)

  await confirmWithKey(page, bank)
  expect(await downloadPdf(shown(page, 'share'))).toBe('00412870540003.pdf')
  const { accounts, termAccounts, movements } = bank.customer('ana')
  // The first account pays: 3482.17 - 1500 = 1982.17. The customer starts with two term accounts,
  // so the new one has index 2.
  expect([accounts[0]?.balance, termAccounts[2]?.balance]).toEqual([1982.17, 1500])
  expect(movements['00412870510001']?.[0]).toMatchObject({
    amount: -1500,
    description: 'Constituição de Depósito Flexível',
  })

  await press(page, 'transactionRight', 'page2')
  await expect(page.getByText('Flexible Deposit').filter({ visible: true }).first()).toBeInViewport()
})

test('a deposit that the account does not cover is refused, and the next starts empty', async ({ page, bank }) => {
  await shown(page, 'product').first().click()
  await press(page, 'page1', 'chooseSavingsComponent')
  await submit(page, 'amount', '9000.00')
  // Sends the step of the days as it stands.
  await press(page, 'submit')
  await acceptDocument(page, '1-Year Deposit')
  await expect(page.getByText("The account's balance is too low.")).toBeVisible()
  expect(bank.customer('ana').termAccounts).toHaveLength(2)

  await press(page, 'transactionLeft')
  await shown(page, 'product').first().click()
  await press(page, 'chooseSavingsComponent')
  // Looks for a digit of the refused 9000.00, so the field may still show a zero.
  await expect(shown(page, 'amount')).not.toHaveValue(/9/)
})
