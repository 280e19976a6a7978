/*
 * Runs the cheque screens in a browser against the `bank` fixture: ordering lots, cancelling one
 * cheque and cancelling a whole lot. Before each test a login leads to the cheque list, so the
 * tests start from the same rows. What the page shows is then set against the bank's own balance
 * or its recorded requests, so a screen that merely claims success does not pass.
 */
import type { Page } from '@playwright/test'
import { answerWithKey, expectDashboard, logIn, press, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

const FAMILY = '00412870510002'

test.beforeEach(async ({ page, bank }) => {
  bank.configure({ startup: { defaultLanguage: 'EN' }, onboarding: [] })
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
  await press(page, 'tab-More', 'menu-checks')
  await expect(shown(page, 'check-000111')).toBeVisible()
})

/**
 * Only visible rows count, so an assertion with an array compares exactly what is on show, in
 * number and in order.
 */
const rows = (page: Page) => page.getByTestId(/^check-/).filter({ visible: true })
const lock = (page: Page, id: string) => shown(page, `check-${id}`).getByRole('img', { name: 'Blocked' })

async function giveMotive(page: Page, motive: string) {
  await shown(page, 'alertInput').fill(motive)
  await press(page, 'alertAccept')
}

test('cheques are ordered by lots for the account on show, charged, and listed', async ({ page, bank }) => {
  await press(page, 'next')
  await expect(rows(page)).toHaveText([/000103 - 000105/])
  await press(page, 'issueChecks', 'Not to order', 'selectCheckLot2', 'checksBranch', 'checksBranch-1', 'continue')
  await expect(shown(page, 'summary')).toContainText(
    new RegExp(`${FAMILY}.*TYPEN10LOTS2.*Agência do Chiado.*24\\.00.*1\\.00`),
  )
  await press(page, 'confirm')
  await answerWithKey(page, bank)
  await expect(shown(page, 'statusResult')).toHaveText('Checks requestcompleted successfully')
  // The balance is read from the bank, not from the page. Index 1 is the account that `next` moved
  // to.
  expect(bank.customer('ana').accounts[1]?.balance).toBe(12625.4)

  await press(page, 'transactionLeft')
  await expect(shown(page, 'check-000111')).toBeVisible()
  await press(page, 'next')
  // Two lots of ten continue after 000105, giving 106 to 115 and 116 to 125, with the newest on
  // top.
  await expect(rows(page)).toHaveText([/000116 - 000125/, /000106 - 000115/, /000103 - 000105/])
})

test('one cheque of a lot is cancelled and receipted, and the others stay good', async ({ page, bank }) => {
  await press(page, 'check-000111')
  await page.getByRole('button', { name: 'Cancel check 000113' }).click()
  await giveMotive(page, 'Lost')
  await press(page, 'confirm')
  await answerWithKey(page, bank)
  // The wait starts before the press and is awaited after it; begun later, it could miss the
  // download.
  const download = page.waitForEvent('download')
  await press(page, 'share')
  expect((await download).suggestedFilename()).toMatch(/^Check.cancelation\.pdf$/)

  await press(page, 'transactionLeft')
  await expect(lock(page, '000113')).toBeVisible()
  await press(page, 'showBlocked')
  // Cancelling 000113 splits the lot 111 to 115 into 111 to 112 and 114 to 115, and `showBlocked`
  // takes the blocked row itself off the list.
  await expect(rows(page)).toHaveText([/000114 - 000115/, /000111 - 000112/, /000110/])
})

test('a whole lot is cancelled, after a first question was dismissed', async ({ page, bank }) => {
  // With no confirmation types the motive leads straight to the result, with no key to answer.
  bank.changeCustomer('ana', { confirmationTypes: [] })
  await press(page, 'check-000111', 'cancelChecks', 'alertCancel')
  await expect(page.getByRole('alertdialog')).toHaveCount(0)
  await press(page, 'cancelChecks')
  await giveMotive(page, 'Stolen')
  await expect(shown(page, 'statusResult')).toHaveText('Check lot cancelationcompleted successfully')
  // Exactly one request may be there, so the dismissed question must have sent nothing.
  expect(bank.requests('checks/request')).toMatchObject([{ body: { firstCheck: '000111', lastCheck: '000115' } }])

  await press(page, 'transactionLeft')
  await expect(lock(page, '000111')).toBeVisible()
})
