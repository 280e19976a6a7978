/*
 * Checks that the figures on the position and the personal finances screens agree with each other.
 * Both tests enter through the menu of the dashboard and read amounts as the customer sees them.
 * They also walk back through the history, which has to undo one view at a time.
 */
import type { Page } from '@playwright/test'
import { expectDashboard, logIn, settled, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

async function open(page: Page, entry: string) {
  await expectDashboard(page)
  await page.getByTestId('tab-More').click()
  await page.getByTestId(`menu-${entry}`).click()
}

/**
 * Keeps digits, the minus sign and the comma, then makes the comma a decimal point: "-99 366,25*"
 * gives -99366.25. Labels and spaces fall away, so "Total2 075,00" gives 2075.
 */
const amountIn = (text: string) => Number(text.replace(/[^-\d,]/g, '').replace(',', '.'))

test("the position adds up the customer's accounts, after a failure too", async ({ page, bank }) => {
  // Fails only the first request, so the link in the empty state can load the position.
  bank.disturb('patrimony/*', { refuse: { status: 400, code: 2310 }, times: 1 })
  await logIn(page, 'ana', 'sandbox1')
  await open(page, 'patrimony')
  await expect(page.getByText('Posição integrada não se encontra disponível')).toBeVisible()
  await shown(page, 'emptyStateLink').click()

  await expect(page.getByTestId(/^tab-Integrated/)).toHaveText(['TOTAL', 'ATIVOS', 'PASSIVOS'])
  await expect(page.getByTestId('total-liabilities')).toContainText(/-99\s366,25\*/)
  await expect(page.getByRole('img', { name: /Ativos 28\s?%, Passivos 72\s?%/ })).toBeVisible()

  await page.getByTestId('tab-IntegratedAssets').click()
  const deposits = page.getByTestId('group-assets.Depósitos a prazo')
  await expect(deposits).toContainText(/20\s000,00\*/)
  // The group starts closed, and its accounts are not in the page until it is pressed.
  await expect(page.getByText('Poupança Flexível')).toHaveCount(0)
  await deposits.click()
  await expect(page.getByText('Poupança Flexível')).toBeInViewport()

  // The chosen tab is a step of the history: the first step back returns to the totals, the second
  // to the dashboard.
  await page.goBack()
  await expect(page.getByTestId('total-assets')).toBeInViewport()
  await page.goBack()
  await expectDashboard(page)
})

test("a month's categories, its total and the history agree", async ({ page }) => {
  await logIn(page, 'ana', 'sandbox1')
  await open(page, 'personal-finances')
  const center = page.getByTestId('chartCenter')
  await expect(center).toContainText('Total')
  // The latest month has no next one; the button appears after a step back.
  await expect(shown(page, 'next')).toHaveCount(0)
  await shown(page, 'previous').click()
  await expect(shown(page, 'next')).toBeVisible()
  await expect(page.getByTestId('category-home')).toBeVisible()
  await settled(page)

  // `allInnerTexts` does not wait, so the categories must have settled by now. Their sum is
  // compared with `toBeCloseTo`, as adding decimal fractions can leave a tiny error.
  const amounts = (await page.getByTestId(/^category-/).allInnerTexts()).map(amountIn)
  await expect
    .poll(async () => amountIn(await center.innerText()))
    .toBeCloseTo(amounts.reduce((sum, amount) => sum + amount))

  await page.getByTestId('slice-0').click()
  await expect(center).not.toContainText('Total')
  await center.click()
  const months = page.getByTestId(/^month-/)
  await expect(months).toHaveCount(6)
  // The history lists six months, and the one before the latest is at index 4. Its amount must be
  // that of the first category, whose slice was pressed.
  expect(amountIn(await months.nth(4).innerText())).toBe(amounts[0])
  await settled(page)
  await page.goBack()
  await expect(months).toHaveCount(0)

  await page.getByTestId('option').click()
  await expect(center).toContainText(/Total2\s?075,00/)
  // Narrowing to one account brings the total from 2 075,00 down to 350,00.
  await shown(page, 'accountBanner').click()
  await shown(page, 'account-00412870510002').click()
  await expect(center).toContainText('Total350,00')
})
