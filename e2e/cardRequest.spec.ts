/*
 * Requests new cards from the catalogue: a credit card with its own account, limit, delivery and
 * payment option, and a prepaid one with what the form offers. Both go from product to form to
 * summary to key. The outcome is checked in the bank's data or its request log as well as on the
 * page.
 */
import { answerWithKey, expectDashboard, logIn, press, settled, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

const FAMILY = '00412870510002'

test.beforeEach(async ({ page, bank }) => {
  bank.configure({ startup: { defaultLanguage: 'EN' }, onboarding: [] })
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
  await press(page, 'tab-More', 'menu-FOLDER42', 'menu-request-card')
  await expect(shown(page, 'product-DEB_CLASSIC-DEBIT')).toBeVisible()
})

test('a credit card is requested for another account, and waits among the cards', async ({ page, bank }) => {
  await press(page, 'tab-Cardscredit', 'product-CRED_GOLD-CREDIT')
  await press(page, 'requestCardSubscription', 'accountBanner', `account-${FAMILY}`)
  // Digits count as cents: 1 500,00, which the summary shows as 1500 and the bank stores as the
  // limit.
  await shown(page, 'amount').fill('150000')
  await press(page, 'submit', 'delivery', 'delivery-1', 'payment', 'payment-2')
  await press(page, 'submit')
  // The pattern demands the choices in this order, each somewhere after the one before.
  await expect(shown(page, 'summary')).toContainText(new RegExp(`${FAMILY}.*1500.*Ana Ribeiro.*Agência do Chiado.*50%`))
  await press(page, 'confirm')
  await answerWithKey(page, bank)

  await expect(page.getByText('Temporary card number')).toBeVisible()
  // The bank adds a new card at the end of its list, inactive at first. `toMatchObject` ignores
  // the fields not named.
  expect(bank.customer('ana').cards.at(-1)).toMatchObject({ accountNumber: FAMILY, limit: 1500, state: 'inactive' })
  await press(page, 'transactionRight')
  await expect(page.getByRole('heading', { name: 'Cards', exact: true })).toBeVisible()
})

test('back from a requested prepaid card leads to the catalogue, not into the form', async ({ page, bank }) => {
  await press(page, 'tab-CardsprePaid', 'product-PRE_TRAVEL-PREPAID', 'requestCardSubscription')
  await press(page, 'submit')
  await press(page, 'confirm')
  await answerWithKey(page, bank)
  await expect(shown(page, 'share')).toBeVisible()
  await settled(page)

  await page.goBack()
  await expect(shown(page, 'product-DEB_CLASSIC-DEBIT')).toBeVisible()
  // The prepaid card is ordered through the `debit` path too. One request means that going back
  // didn't order it again.
  expect(bank.requests('cards/debit/request')).toHaveLength(1)
})
