/*
 * Browser tests of savings goals: setting one up, moving money in, across and out, changing or
 * suspending the plan, and finishing. Most of a test is a list of test ids handed to walk, which
 * presses or fills them in turn, while leaveResult checks the outcome and returns to the goals.
 * Account balances are read from the sandbox bank itself, so a screen that merely claims success
 * would not be enough.
 */
import type { Page } from '@playwright/test'
import type { Bank } from '../sandbox/Bank.ts'
import { demoCredentials, type Username } from '../sandbox/customers.ts'
import { confirmWithKey, expectDashboard, logIn, settled, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

// The texts matched below are English, so the bank must name that language before a test opens the
// page.
test.beforeEach(({ bank }) => bank.configure({ startup: { defaultLanguage: 'EN' }, onboarding: [] }))

const balances = (bank: Bank, user: Username = 'ana') => bank.customer(user).accounts.map(({ balance }) => balance)

/** Presses each test id, and types where one is followed by "=" and a text. */
async function walk(page: Page, ...steps: string[]) {
  for (const step of steps) {
    // "amount=100" splits into a test id and a text to fill in, while "submit" leaves text
    // undefined and is pressed. Only the first two pieces are used, so a text can't itself contain
    // "=".
    const [testID = '', text] = step.split('=')
    await expect(shown(page, testID)).toBeVisible()
    await settled(page)
    await (text === undefined ? shown(page, testID).click() : shown(page, testID).fill(text))
  }
}

async function openSavings(page: Page, user: Username = 'ana') {
  await logIn(page, user, demoCredentials[user].password)
  await expectDashboard(page)
  await page.getByTestId('dashboard').getByText('Goal Savings', { exact: true }).click()
}

/**
 * The title becomes part of a regular expression, so characters such as brackets or dots in it
 * would act as a pattern.
 */
async function leaveResult(page: Page, title: string) {
  await expect(shown(page, 'statusResult')).toContainText(new RegExp(`${title}.*success`))
  await walk(page, 'transactionLeft')
}

test('a first goal is set up with its terms, an account and a plan', async ({ page, bank }) => {
  // Leaves the confirmation key as the only type, which is what confirmWithKey answers further
  // down.
  bank.changeCustomer('moinho', { confirmationTypes: ['confirmationKey'] })
  await openSavings(page, 'moinho')
  await walk(page, 'emptyStateLink', 'continue')
  // The wait starts before the press, or a quick download could be over before anyone listens.
  const download = page.waitForEvent('download')
  await walk(page, 'openFIN')
  expect((await download).suggestedFilename()).toBe('00739104410001.pdf')

  await walk(page, 'hasReadContent', 'continue', 'savingsName=New van', 'Automatic', 'submit', 'amount=1000', 'submit')
  // With 200 paid in at once towards 1000, 800 remain to be saved, so a weekly 901 is refused.
  await walk(page, 'initialAmount=200', 'submit', 'weekly', 'selectAmount', 'amount=901')
  await expect(page.getByRole('alertdialog')).toContainText('less or equal to 800')
  await walk(page, 'amount=150', 'alertAccept', 'continue')
  // The remaining 800 make five transfers of 150 and a last one of 50.
  await expect(shown(page, 'summary')).toContainText(/Monday.*150.*LAST TRANSFER50/)
  await confirmWithKey(page, bank)
  await leaveResult(page, 'Savings creation')

  // Neighbouring elements are read without a space between them: the name, 200 saved, the target
  // of 1,000, then the plan.
  await expect(shown(page, 'saving-1')).toContainText('New van2001,000150.00 per week')
  expect(balances(bank, 'moinho')[0]).toBe(184720.55)
})

test('money goes into a goal, on to another, and back to an account with its cents', async ({ page, bank }) => {
  await openSavings(page)
  await walk(page, 'saving-1', 'reinforce', 'continue', 'amount=100', 'submit')
  await confirmWithKey(page, bank)
  await leaveResult(page, 'Savings reinforcement')
  await expect(shown(page, 'savingsTotal')).toHaveText('1,670.75')

  await walk(page, 'saving-1', 'mobilize', 'savings', 'continue', 'savingsBanner', 'choice-3', 'mobilization')
  await expect(shown(page, 'amount')).toHaveValue('950.75')
  // Between two goals the confirm button is enough; paying out to an account further down asks for
  // the key.
  await walk(page, 'submit', 'confirm')
  await leaveResult(page, 'Savings mobilization')
  await expect(shown(page, 'saving-3')).toContainText('Congratulations')

  await walk(page, 'saving-3', 'finish', 'continue', 'accountBanner', 'account-00412870510002', 'submit')
  await confirmWithKey(page, bank)
  await leaveResult(page, 'Savings mobilization')
  await walk(page, 'saving-1', 'finish', 'confirm')
  await leaveResult(page, 'Savings finished')

  // Of the 1,670.75 held before, 600 stay in the one goal left, so 1,070.75 have gone out. The
  // first account is down from 3482.17 by the 100 paid in.
  await expect(shown(page, 'savingsTotal')).toHaveText('600')
  await expect(page.getByTestId(/^saving-/)).toHaveCount(1)
  expect(balances(bank)).toEqual([3382.17, 13721.15, 845])
})

test('a plan is changed and suspended, and a lost reply is not walked back into', async ({ page, bank }) => {
  await openSavings(page)
  // The first submit passes a step unchanged, the second sends the new target of 1,800, and the
  // rest moves the plan to day 12.
  await walk(
    page,
    'saving-2',
    'edit',
    'submit',
    'amount=1800',
    'submit',
    'day-12',
    'selectDate',
    'schedule',
    'continue',
    'confirm',
  )
  await leaveResult(page, 'Savings changes')
  await expect(shown(page, 'saving-2')).toContainText(/6001,800.* per month/)

  // The bank carries out the suspension and only its reply is lost, so the app can't report a
  // success. Going back must then lead to the goals, not to the summary, where the same order
  // could be sent again.
  bank.disturb('savings/status', { dropReply: true })
  await walk(page, 'saving-2', 'suspendReactivate')
  await expect(shown(page, 'summary')).toContainText('DAY OF THE MONTH12')
  await walk(page, 'confirm')
  await expect(shown(page, 'statusResult')).toContainText(/Savings suspension.*before/)
  await page.goBack()
  await expect(shown(page, 'saving-2')).toContainText('Suspended')
})

test('on a small screen another rhythm shows the plan from its top', async ({ page }) => {
  await openSavings(page)
  // Goal 2 has a monthly plan, so weekly is chosen first to make the later press on monthly a real
  // change.
  await walk(page, 'saving-2', 'edit', 'submit', 'submit', 'weekly')
  await page.setViewportSize({ width: 320, height: 400 })
  const name = page.getByText('Férias nos Açores').filter({ visible: true })
  // Brings the pill to the top edge, which pushes the goal's name out of view; without that the
  // last check would prove nothing.
  await shown(page, 'monthly').evaluate(pill => pill.scrollIntoView())
  await expect(name).not.toBeInViewport()
  await walk(page, 'monthly')
  await expect(name).toBeInViewport()
})
