/*
 * Drives the pages of single accounts in a browser: a current account, term deposits and a credit.
 * A login as `ana` precedes each test, which then works through test ids and visible texts. What
 * the screen can't prove, such as how often an order was sent, is read from the request log of
 * `bank`. Within a test the steps build on each other's balances, so they can't be reordered.
 */
import type { Page } from '@playwright/test'
import { confirmWithKey, downloadPdf, expectDashboard, logIn, openMenuEntry, settled, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

const SALARY = '00412870510001'
const FAMILY = '00412870510002'
const DEPOSIT = '00412870540001'
const MORTGAGE = '00412870530001'

/**
 * Hidden elements are left out, so a copy of the text that isn't on show neither meets a check nor
 * makes a locator ambiguous.
 */
const text = (page: Page, content: string | RegExp) => page.getByText(content).filter({ visible: true })
/**
 * Without `exact`, Playwright would take a part of a heading, in either case of letters, for a
 * match.
 */
const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })

test.beforeEach(async ({ page, bank }) => {
  bank.configure({ ads: [] })
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
})

test('a current account shows its balances and chart, gives its documents and takes a new name', async ({
  page,
  bank,
}) => {
  await page.getByTestId('tab-Accounts').click()
  await shown(page, 'leftHeaderAction').click()
  // `\s?` accepts "3 482,17" and "3482,17", with a no-break space too, and the anchors keep out
  // longer texts. The same balance has to stand in three places.
  await expect(text(page, /^3\s?482,17$/)).toHaveCount(3)
  await expect(page.getByTestId('tab-Accounts')).toBeHidden()
  await shown(page, 'chartMonthBalance').click()
  // One button for each month of the history, which is asked for as `last/6` below.
  await expect(shown(page, 'LineChart').getByRole('button')).toHaveCount(6)
  expect(await downloadPdf(page.getByRole('button', { name: 'Partilhar' }))).toBe(`${SALARY}.pdf`)

  await page.getByTestId('tab-OrderAccountsDetailsInfo').click()
  // A Portuguese IBAN: PT50 and 21 more digits.
  await expect(text(page, /^PT50\d{21}$/)).toBeInViewport()
  expect(await downloadPdf(page.getByRole('button', { name: 'Partilhar' }))).toBe(`${SALARY}.pdf`)
  await shown(page, 'customize').click()
  await page.getByTestId('alertInput').fill('Dia a dia')
  await page.getByTestId('alertAccept').click()
  await expect(title(page, 'Dia a dia')).toBeVisible()

  // Shortens the account's own path, so that `accounts/00412870510001/iban/report` reads
  // `~/iban/report`.
  const asked = bank.requests().map(({ method, path }) => `${method} ${path.replace(`accounts/${SALARY}`, '~')}`)
  // Requests for movements and those outside this account are dropped, and the rest must match in
  // number and order. A second `GET ~` would fail here: the new title is already on show by now,
  // so it appeared without the account being read again.
  expect(asked.filter(request => /~(?!\/movements)/.test(request))).toEqual([
    'GET ~/balance-history/last/6',
    'GET ~',
    'GET ~/report',
    'GET ~/iban/report',
    'PUT ~',
  ])

  await shown(page, 'leftHeaderAction').click()
  await expect(page.getByTestId('tab-Accounts')).toBeVisible()
  await expect(title(page, 'Dia a dia')).toBeVisible()
})

test('a deposit is reinforced once, and back on the status leads to the list', async ({ page, bank }) => {
  await openMenuEntry(page, 'FOLDER50', 'term-accounts')
  await shown(page, 'reinforce').click()
  await shown(page, 'accountBanner').click()
  await shown(page, `account-${FAMILY}`).click()
  // The field takes digits as cents: 25050 becomes 250,50.
  await shown(page, 'amount').fill('25050')
  await shown(page, 'submit').click()
  await expect(shown(page, 'summary')).toContainText(new RegExp(`Conta Família.*${DEPOSIT}.*250,50`))
  await confirmWithKey(page, bank)
  await expect(shown(page, 'statusResult')).toContainText('com sucesso')
  await settled(page)

  await page.goBack()
  // 5 000,00 and the 250,50 just added.
  await expect(shown(page, `account-${DEPOSIT}`)).toContainText(/5\s?250,50/)
  // Going back from the status must not have sent the order a second time.
  expect(bank.requests(`accounts/${DEPOSIT}/term/reinforce/confirm`)).toHaveLength(1)
  await shown(page, 'reinforce').click()
  await expect(shown(page, 'amount')).toBeFocused()
  await expect(shown(page, 'amount')).toHaveValue('')
  await shown(page, 'accountBanner').click()
  // The money came from this account: 12 650,40 - 250,50 = 12 399,90.
  await expect(shown(page, `account-${FAMILY}`)).toContainText(/12\s399,90/)
})

test('a deposit is mobilised in part and then in full, which closes it', async ({ page, bank }) => {
  await openMenuEntry(page, 'FOLDER50', 'term-accounts')
  await shown(page, 'mobilize').click()
  // 1 000,00 of the 5 000,00, which leaves the deposit open.
  await shown(page, 'amount').fill('100000')
  await shown(page, 'submit').click()
  await confirmWithKey(page, bank)
  await expect(text(page, 'Juros creditados')).toBeVisible()

  await shown(page, 'transactionLeft').click()
  await shown(page, 'mobilization').click()
  // The second form already holds what is left, 5 000,00 - 1 000,00, and is submitted unchanged to
  // take out everything.
  await expect(shown(page, 'amount')).toHaveValue(/^4\s?000,00$/)
  await shown(page, 'submit').click()
  await confirmWithKey(page, bank)
  await shown(page, 'transactionRight').click()

  await expect(title(page, 'Depósito a 3 anos')).toBeVisible()
  await expect(shown(page, 'mobilize')).toHaveCount(0)
  await shown(page, 'leftHeaderAction').click()
  await expect(text(page, 'Depósito de Taxa Fixa')).toBeVisible()
})

test("a reinforcement that the account doesn't cover is refused with the bank's reason", async ({ page }) => {
  await openMenuEntry(page, 'FOLDER50', 'term-accounts')
  await shown(page, 'reinforce').click()
  // 4 000,00 is more than the 3 482,17 of the salary account. No other account is chosen here,
  // since the family account would cover it.
  await shown(page, 'amount').fill('400000')
  await shown(page, 'submit').click()
  await expect(text(page, 'O saldo da conta é insuficiente.')).toBeVisible()
  await settled(page)
  await page.goBack()
  // After a refusal, back leads to the form with its amount kept, whereas after a success it leads
  // to the list.
  await expect(shown(page, 'amount')).toHaveValue(/^4\s?000,00$/)
})

test('a credit lists its coming payments and gives its plan', async ({ page }) => {
  await openMenuEntry(page, 'FOLDER23', 'credit-accounts')
  await expect(shown(page, 'creditMovement')).toHaveCount(6)
  await shown(page, `account-${MORTGAGE}`).click()
  await expect(text(page, 'Habitação Própria')).toBeVisible()
  expect(await downloadPdf(page.getByRole('button', { name: 'Plano financeiro' }))).toBe(`${MORTGAGE}.pdf`)
})
