/*
 * Follows the list of movements from the dashboard to the accounts' tab, through paging, filter,
 * category and receipt, and then through failures to load the accounts. The tests compare two
 * sides: what the page shows, and what `bank` logged as asked for. `bank.disturb` makes the next
 * matching request fail, and its refusal is used up by that one request, so each failure has to be
 * set up anew before the step that meets it.
 */
import { readFile } from 'node:fs/promises'
import type { Page } from '@playwright/test'
import { expectDashboard, logIn, settled, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

const SALARY = 'accounts/00412870510001/movements'
const FAMILY = 'accounts/00412870510002/movements'
/**
 * With `times: 1` the request after the refused one succeeds, which lets a retry in the same test
 * go through.
 */
const refusal = { refuse: { status: 400, code: 2302 }, times: 1 }

const rows = (page: Page) => page.getByTestId(/^movement-/)

/**
 * Sets the scroll position itself instead of turning a wheel. The browser limits `scrollTop` to
 * the largest possible value, so the full height is enough to reach the end. `settled` comes first
 * because rows that arrive later would move that end.
 */
async function scrollToEnd(page: Page) {
  await settled(page)
  await shown(page, 'movements').evaluate(list => {
    list.scrollTop = list.scrollHeight
  })
}

async function openAccounts(page: Page) {
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
  await page.getByTestId('tab-Accounts').click()
  await expect(rows(page).first()).toBeVisible()
  await settled(page)
}

test('the account chosen on the dashboard opens with its movements, which page, filter and reset', async ({
  page,
  bank,
}) => {
  // A function, not a value: `expect.poll` calls it again and so sees requests that were logged in
  // the meantime.
  const queries = () => bank.requests(FAMILY).map(request => request.query)
  // As for two seconds after each turn of a wheel.
  await page.addInitScript('requestIdleCallback = function neverIdle() {}')
  // An init script works in documents that load after it was added, so the login has to follow it.
  await logIn(page, 'ana', 'sandbox1')
  await expect(shown(page, 'account-00412870510001')).toContainText('3482,17')
  await settled(page)
  await shown(page, 'next').click()
  await expect(shown(page, 'middleHeaderAction')).toHaveText('Conta Família')

  await page.getByTestId('tab-Accounts').click()
  await expect(rows(page).filter({ hasText: 'Colégio' }).first()).toBeVisible()
  await expect(shown(page, 'account-00412870510002')).toBeInViewport()
  // The tab must open straight on the chosen account, without first loading the movements of the
  // one before it.
  expect(bank.requests(SALARY)).toEqual([])

  await test.step('the Tab key leads from its slide to the arrow, not through the other accounts', async () => {
    // The dot in `12.650,40` matches whatever character separates the thousands, a no-break space
    // included.
    await page.getByRole('button', { name: /^Conta Família, .* 12.650,40 EUR/ }).focus()
    await page.keyboard.press('Tab')
    await expect(shown(page, 'previous')).toBeFocused()
    await expect(shown(page, 'middleHeaderAction')).toHaveText('Conta Família')
  })

  await test.step('a next page that fails is told, and can be asked for again', async () => {
    bank.disturb(FAMILY, refusal)
    // One scroll may come before the list is ready to ask for more, so the block is repeated. The
    // short timeout makes it scroll again soon instead of waiting long for a button that can't
    // appear yet.
    await expect(async () => {
      await scrollToEnd(page)
      await expect(shown(page, 'retryList')).toBeVisible({ timeout: 500 })
    }).toPass()
    await shown(page, 'retryList').click()
    const second = { limit: '20', offset: 'from-20' }
    // The failed request and its repeat carry the same offset. There being just three queries also
    // shows that the repeated scrolling didn't ask again by itself.
    await expect.poll(queries).toEqual([{ limit: '20' }, second, second])
    await settled(page)
  })

  await test.step('the filter narrows the list, until it is removed', async () => {
    await shown(page, 'search').click()
    await shown(page, 'Débito').click()
    await shown(page, 'advancedSearch').click()
    await shown(page, 'minAmount').fill('0')
    await shown(page, 'maxAmount').fill('4,5')
    await shown(page, 'Filter').click()
    // An empty list would pass this check too, so the next line asks for a row that must be there.
    await expect(rows(page).filter({ hasNotText: 'Comissão' })).toHaveCount(0)
    await expect(rows(page).first()).toContainText('- 4,16')
    // The days are checked by their form alone, as they aren't fixed in the test.
    const day = expect.stringMatching(/^\d{4}-\d\d-\d\d$/)
    const bounds = { initialDate: day, finalDate: day, minAmount: '0', maxAmount: '4.5' }
    // The comma typed in 4,5 reaches the bank as a point, and the minimum of 0 is sent, not
    // dropped as if it were empty. There is no offset: a filtered list starts at its first page.
    await expect.poll(() => queries().at(-1)).toEqual({ limit: '20', ...bounds, transactionType: 'debit' })

    await shown(page, 'resetFilter').click()
    await expect(rows(page).filter({ hasText: 'Colégio' }).first()).toBeVisible()
    await expect.poll(() => queries().at(-1)).toEqual({ limit: '20' })
  })

  await shown(page, 'previous').click()
  await expect(rows(page).filter({ hasText: 'Mercado' }).first()).toBeVisible()
  await expect(rows(page).filter({ hasText: 'Colégio' })).toHaveCount(0)
})

test("a panel's buttons keep clear of the system's lower bar", async ({ page }) => {
  // A CDP session exists in Chromium alone. It simulates a phone whose lower 34 pixels belong to
  // the system.
  const browser = await page.context().newCDPSession(page)
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: 34 } })
  await openAccounts(page)
  await shown(page, 'search').click()
  // The distance from the button's lower edge to the window's, in CSS pixels. It is polled because
  // the panel may still be moving when first measured.
  const end = () => shown(page, 'Filter').evaluate(button => innerHeight - button.getBoundingClientRect().bottom)
  await expect.poll(end).toBeGreaterThan(34)
})

test('a movement takes another category and gives its receipt', async ({ page, bank }) => {
  // The movement is looked up in the bank's data, so no id is written down here. If none fitted,
  // the click below would look for `movement-undefined` and time out.
  const movement = bank.customer('ana').movements['00412870510001']?.find(({ category }) => category?.[1] === 3)
  await openAccounts(page)
  await shown(page, `movement-${movement?.id}`).click()
  await expect(shown(page, 'category')).toHaveText('Supermercado')

  await shown(page, 'category').click()
  await shown(page, 'Casa').click()
  await shown(page, 'Gás').click()
  await expect(shown(page, 'category')).toHaveText('Gás')
  await expect(shown(page, 'category')).toHaveAttribute('aria-expanded', 'false')
  // A single request is expected: choosing "Casa" merely opens its subcategories, and "Gás" is
  // what gets saved.
  expect(bank.requests('movements/categorization').map(request => request.body)).toEqual([
    { accountNumber: '00412870510001', movementId: movement?.id, categoryId: 3, subcategoryId: 15 },
  ])

  // The wait starts together with the click, since a download that began before anyone listened
  // would be missed.
  const [receipt] = await Promise.all([page.waitForEvent('download'), shown(page, 'showReport').click()])
  expect(receipt.suggestedFilename()).toBe(`Mercado do Bairro ${movement?.date}.pdf`)
  // Latin-1 turns every byte into one character, so a binary file can be matched as text. A PDF
  // starts with `%PDF`.
  expect(await readFile(await receipt.path(), 'latin1')).toMatch(/^%PDF/)
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('accounts that cannot be loaded are a failure with a new try, and not "no accounts"', async ({ page, bank }) => {
  // Set before the login, so that the first load of the accounts is the one refused. The shortcuts
  // must show all the same.
  bank.disturb('accounts', refusal)
  await logIn(page, 'ana', 'sandbox1')
  await expect(shown(page, 'widget-transfers')).toBeVisible()
  await shown(page, 'retryList').click()
  await expect(shown(page, 'account-00412870510001')).toBeVisible()
  await settled(page)

  bank.disturb('accounts', refusal)
  await page.getByTestId('tab-Accounts').click()
  await expect(shown(page, 'emptyStateLink')).toBeVisible()
  await shown(page, 'emptyStateLink').click()
  await expect(rows(page).first()).toBeVisible()
  await settled(page)

  await test.step('a dashboard that was on show keeps its shortcuts', async () => {
    bank.disturb('accounts', refusal)
    await page.getByTestId('tab-Dashboard').click()
    // Clicking works only if the dialog has exactly one button, as Playwright refuses an ambiguous
    // locator.
    await page.getByRole('alertdialog').getByRole('button').click()
    await expect(shown(page, 'widget-transfers')).toBeVisible()
    await shown(page, 'retryList').click()
    await expect(shown(page, 'account-00412870510001')).toBeVisible()
  })

  await test.step('a customer without accounts is told so', async () => {
    await settled(page)
    // Changes the bank's own data: the next load succeeds with an empty list, which must read
    // differently from a failed one.
    bank.customer('ana').accounts = []
    await page.getByTestId('tab-Accounts').click()
    await expect(page.getByText('Não existem contas à ordem disponíveis')).toBeVisible()
  })
})
