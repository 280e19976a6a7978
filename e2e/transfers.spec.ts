/*
 * Sends transfers through the browser and checks both the screens and the balances that the bank
 * keeps. Each test enters through `openTransfers`, fills the steps with `enter` and `press`, and
 * mostly ends with the confirmation key. Some make the bank drop its reply to an order it has
 * carried out, to see what the customer is then told. Amounts are typed as digits without a
 * separator, the last two being cents: 12550 is 125.50.
 */
import type { Page } from '@playwright/test'
import type { Bank } from '../sandbox/Bank.ts'
import { demoCredentials, type Username } from '../sandbox/customers.ts'
import { confirmWithKey, expectDashboard, logIn, press, settled, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

/**
 * Ana's first and second accounts, in the order in which `balances` gives them.
 */
const SALARY = '00412870510001'
const FAMILY = '00412870510002'
const IBAN = 'PT50009800015566778800188'

// Logging in is left to the tests, since some change the customer first and one logs in as a
// company.
test.beforeEach(({ bank }) => bank.configure({ startup: { defaultLanguage: 'EN' }, onboarding: [] }))

/**
 * A string has to match the whole text of an element, so an amount isn't found inside a longer
 * sentence. For a regular expression `exact` changes nothing.
 */
const text = (page: Page, wanted: string | RegExp) => page.getByText(wanted, { exact: true }).filter({ visible: true })
/**
 * Read from the bank and not from the screen, so it also tells what happened to an order whose
 * reply was lost.
 */
const balances = (bank: Bank, user: Username = 'ana') => bank.customer(user).accounts.map(({ balance }) => balance)

async function openTransfers(page: Page, user: Username = 'ana') {
  await logIn(page, user, demoCredentials[user].password)
  await expectDashboard(page)
  await page.getByTestId('dashboard').getByText('Transfer', { exact: true }).click()
  await expect(shown(page, 'accountBanner')).toBeVisible()
  await settled(page)
}

/**
 * The field is awaited first: between two steps there may be no loader yet, and `settled` alone
 * would pass on the old screen. `button` names what sends the step, where that isn't `submit`.
 */
async function enter(page: Page, testID: string, value: string, button = 'submit') {
  await expect(shown(page, testID)).toBeVisible()
  await settled(page)
  await shown(page, testID).fill(value)
  await press(page, button)
}

test('money goes to an own account, is receipted, and shows among the movements', async ({ page, bank }) => {
  await openTransfers(page)
  await press(page, 'InputAccountSelection', 'selectCreditAccount', `account-${FAMILY}`, 'submit')
  await enter(page, 'amount', '12550')
  await press(page, 'optional')
  await enter(page, 'originDescription', 'For the holidays')
  await expect(shown(page, 'summary')).toContainText('125.50')
  await confirmWithKey(page, bank)

  await expect(shown(page, 'statusResult')).toContainText('Morv bank transfer')
  // 125.50 has moved from the first account to the second: 3482.17 becomes 3356.67, and 12650.40
  // becomes 12775.90.
  expect(balances(bank)).toEqual([3356.67, 12775.9, 845])
  // Listening starts before the press, or a quick download could go by unnoticed.
  const download = page.waitForEvent('download')
  await press(page, 'share')
  expect((await download).suggestedFilename()).toMatch(/^\d{9}\.pdf$/)

  await press(page, 'transactionRight')
  await expect(text(page, 'For the holidays')).toBeVisible()
})

test('after a lost reply the form shows what the account holds now, and its movements are those on show', async ({
  page,
  bank,
}) => {
  await openTransfers(page)
  await press(page, 'accountBanner', `account-${FAMILY}`)
  await enter(page, 'InputAccountSelection', SALARY)
  await enter(page, 'amount', '12550')
  await press(page, 'submit', 'confirm')
  // Set only when the question for the key is open, so that its single use is left for the request
  // that the key sends.
  bank.disturb('transfers/*', { dropReply: true, times: 1 })
  // `confirmWithKey` won't do here, as it waits for a `statusResult`, and this order ends in
  // `retry`.
  await page.keyboard.type([...(bank.answers().confirmationKey ?? [])].join(''))
  await expect(shown(page, 'retry')).toBeVisible()

  await press(page, 'modalClose', 'back', 'back', 'back')
  // The order did take effect: 12,650.40 - 125.50 = 12,524.90. A form that kept its old figure
  // would fail here.
  await expect(shown(page, 'accountBanner')).toContainText(/Conta Família.*12,524\.90/)
  await expect(shown(page, 'InputAccountSelection')).toHaveValue(SALARY)
  // The steps still hold their values, so sending them unchanged makes a second transfer of
  // 125.50.
  await press(page, 'submit', 'submit', 'submit')
  await confirmWithKey(page, bank)
  await press(page, 'transactionRight')
  // The balance after the second transfer, 12,524.90 - 125.50.
  await expect(text(page, '12,399.40')).toBeInViewport()
})

test('an amount that is changed after the summary gets its own commission', async ({ page, bank }) => {
  await openTransfers(page)
  await press(page, 'beneficiaries', 'beneficiary-5', 'addBeneficiary', 'submit')
  await enter(page, 'amount', '10000')
  await expect(shown(page, 'beneficiaryName')).toHaveValue('Tiago Nunes')
  await press(page, 'motive', 'motive-1')
  await enter(page, 'beneficiaryAddress', 'Rua do Sol, 8', 'continue')
  await expect(text(page, '1.04 EUR')).toBeVisible()

  // Back over the beneficiary's step to the amount, whose new value must bring a new commission
  // while address and motive stay.
  await press(page, 'back', 'back')
  await shown(page, 'amount').fill('200000')
  await settled(page)
  await page.keyboard.press('Enter')
  await press(page, 'continue')
  await expect(text(page, '4.16 EUR')).toBeVisible()
  await expect(shown(page, 'summary')).toContainText(/2,000\.00.*Rua do Sol, 8.*Rent/)
  await confirmWithKey(page, bank)
  // 3482.17 - 2000.00 - 4.16 = 1478.01, so the commission charged is the one shown last.
  expect(balances(bank)[0]).toBe(1478.01)

  await press(page, 'transactionLeft')
  await expect(shown(page, 'InputAccountSelection')).toHaveValue('')
})

test('a recurring transfer is scheduled, saved, and used again', async ({ page, bank }) => {
  await openTransfers(page)
  await enter(page, 'InputAccountSelection', '00412655310001')
  await press(page, 'openModal', 'Monthly')
  await page.getByRole('dialog').getByRole('button', { name: 'Schedule', exact: true }).click()
  await enter(page, 'amount', '12000')
  // Both steps have a `submit`. Without this wait the next press could hit that of the amount
  // again.
  await expect(shown(page, 'optional')).toBeVisible()
  await press(page, 'submit')
  await expect(shown(page, 'summary')).toContainText(/Monthly.*The first transfer.*0\.50 EUR.*Marta Figueiredo/)
  await confirmWithKey(page, bank)

  await expect(shown(page, 'statusResult')).toContainText('scheduled successfully')
  // Scheduling moves no money yet, so the balance is untouched.
  expect(balances(bank)[0]).toBe(3482.17)
  expect(bank.customer('ana').scheduledTransfers.at(-1)).toMatchObject({ amount: 120, isRecurringTransfer: true })

  await press(page, 'bookmark')
  await page.getByPlaceholder('Transfer name').fill('Music lessons')
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(shown(page, 'bookmark')).toContainText('Saved')

  await press(page, 'transactionLeft', 'openSavedTransfers')
  await text(page, 'Music lessons').click()
  await press(page, 'reuse')
  // Account and amount come from the saved transfer, as nothing has been typed since `reuse`.
  await expect(shown(page, 'InputAccountSelection')).toHaveValue('00412655310001')
  await expect(shown(page, 'cancelBeneficiary')).toBeVisible()
  await press(page, 'submit')
  await expect(shown(page, 'amount')).toHaveValue('120.00')
})

test('an urgent transfer that the balance does not cover is refused', async ({ page, bank }) => {
  await openTransfers(page)
  await enter(page, 'InputAccountSelection', IBAN)
  await press(page, 'isUrgent')
  // 3,480.00 alone would still leave 2.17 of the 3,482.17, so the refusal depends on the
  // transfer's cost being counted too.
  await enter(page, 'amount', '348000')
  await shown(page, 'beneficiaryName').fill('Tiago Nunes')
  await enter(page, 'beneficiaryAddress', 'Rua do Sol, 8', 'continue')

  await expect(text(page, "The account's balance is too low.")).toBeVisible()
  await expect(shown(page, 'share')).toBeHidden()
  expect(balances(bank)[0]).toBe(3482.17)
})

test("a company's large transfer waits for a further signature", async ({ page, bank }) => {
  // Leaves the key as the one way to confirm, which is what `confirmWithKey` answers.
  bank.changeCustomer('moinho', { confirmationTypes: ['confirmationKey'] })
  await openTransfers(page, 'moinho')
  await enter(page, 'InputAccountSelection', SALARY)
  await enter(page, 'amount', '800000')
  await expect(shown(page, 'optional')).toBeVisible()
  await press(page, 'submit')
  await confirmWithKey(page, bank)

  await expect(shown(page, 'statusResult')).toContainText(/pending/i)
  expect(bank.customer('moinho').pendingTransfers.at(-1)).toMatchObject({ amount: 8000, destinationAccount: SALARY })
  // Neither the company's account nor the receiving one has changed while the signature is
  // awaited.
  expect([balances(bank, 'moinho')[0], balances(bank)[0]]).toEqual([184920.55, 3482.17])
})

test('a transfer that was lost with the connection is not forgotten with the session', async ({
  page,
  context,
  bank,
}) => {
  await openTransfers(page)
  await press(page, 'InputAccountSelection', 'selectCreditAccount', `account-${FAMILY}`, 'submit')
  await enter(page, 'amount', '12550')
  await press(page, 'submit', 'confirm')
  bank.disturb('transfers/*', { dropReply: true })
  // The keys go to whatever has the focus, so the first box must have it before they are typed.
  await expect(shown(page, 'coordinate0')).toBeFocused()
  await page.keyboard.type([...(bank.answers().confirmationKey ?? [])].join(''))
  await expect(shown(page, 'retry')).toBeVisible()

  // Losing the network while `retry` is open ends the session and leads back to the first screen.
  // The notice about the order has to outlive that.
  await context.setOffline(true)
  await expect(page.getByRole('alertdialog')).toBeVisible()
  await context.setOffline(false)
  await expect(page.getByTestId('home')).toBeVisible()
  // The dialog that told of the lost network may still be fading out beside it.
  await expect(page.getByRole('alertdialog', { name: 'An unexpected issue' })).toContainText(
    'check whether it took effect',
  )
})

test('the alert that an order may have arrived stays above the dialog of a lost network', async ({
  page,
  context,
  bank,
}) => {
  // With no way of confirming, the order leaves with the last `submit`, and no key is asked for.
  bank.changeCustomer('ana', { confirmationTypes: [] })
  await openTransfers(page)
  await press(page, 'InputAccountSelection', 'selectCreditAccount', `account-${FAMILY}`, 'submit')
  await enter(page, 'amount', '12550')
  bank.disturb('transfers/*', { dropReply: true })
  await shown(page, 'submit').click()
  const warning = page.getByRole('alertdialog').filter({ hasText: 'may have reached the bank' })
  await expect(warning).toBeVisible()
  await context.setOffline(true)
  await expect(page.getByRole('alertdialog')).toHaveCount(2)
  // Playwright clicks only what can receive the pointer, so this fails if the other dialog covers
  // the warning.
  await warning.getByRole('button').click()
  await expect(warning).toHaveCount(0)
})
