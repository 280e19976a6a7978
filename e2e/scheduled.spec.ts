/*
 * Browser tests of transfers and payments that are still to come, seen by a private customer and
 * by a company. They go through the lists per kind of transfer, cancel one entry with a
 * confirmation key, and page, filter and open the agenda. Rows are found through rowsOf, whose
 * locators look the page up afresh at each use, so one constant serves before and after a list
 * changes. The bank's request log shows when another page of the agenda was fetched.
 */
import type { Page } from '@playwright/test'
import { demoCredentials, type Username } from '../sandbox/customers.ts'
import { expectDashboard, logIn, press, settled, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

test.beforeEach(({ bank }) => bank.configure({ startup: { defaultLanguage: 'EN' }, onboarding: [] }))

async function enterAs(page: Page, user: Username) {
  await logIn(page, user, demoCredentials[user].password)
  await expectDashboard(page)
}

/**
 * Matches test ids by prefix and only inside the given list, so rows of another tab don't count.
 */
const rowsOf = (page: Page, list: string) => page.getByTestId(list).getByTestId(/^(scheduledTransfer|maturity)-/)

async function scrollTo(page: Page, list: string, wanted: string | RegExp) {
  // Scrolls 600 pixels and looks again until the wanted row is there, since it need not be in the
  // page before the list comes near it. The limit of 200 ms keeps a miss short, so that the next
  // scroll follows soon.
  await expect(async () => {
    await page.getByTestId(list).evaluate(element => element.scrollBy(0, 600))
    await expect(rowsOf(page, list).filter({ hasText: wanted })).not.toHaveCount(0, { timeout: 200 })
  }).toPass()
}

test('a scheduled transfer is cancelled and receipted, and its tab and account stay', async ({ page, bank }) => {
  await enterAs(page, 'ana')
  await press(page, 'tab-More', 'menu-FOLDER28', 'menu-scheduled-transfers')
  await expect(rowsOf(page, 'scheduledTransfers-internal')).toHaveCount(2)
  await press(page, 'tab-national')
  const national = rowsOf(page, 'scheduledTransfers-national')
  // An array demands exactly as many rows as it has entries, so this also says that there is just
  // one.
  await expect(national).toHaveText([/Prenda de anos.*Tiago Nunes75\.00/])
  await page
    .getByRole('button', { name: /Conta Ordenado/ })
    .last()
    .click()
  await press(page, 'account-00412870510002')
  await expect(national).toHaveText([/Visita de estudo/])

  await press(page, 'scheduledTransfer-71400005', 'cancelScheduledTransfer')
  await expect(shown(page, 'summary')).toContainText(/71400005.*Colégio das Amendoeiras.*240\.00/)
  await press(page, 'confirm')
  // The key is typed on the keyboard and not into a named field, so the digits would be lost if
  // focus had not yet arrived.
  await expect(page.getByRole('dialog').locator('input').first()).toBeFocused()
  await page.keyboard.type([...(bank.answers().confirmationKey ?? [])].join(''))
  await expect(shown(page, 'statusResult')).toContainText('success')
  const download = page.waitForEvent('download')
  await press(page, 'share')
  expect((await download).suggestedFilename()).toBe('71400005.pdf')

  // Going back must land on the same tab and the second account, whose only national transfer has
  // just been cancelled.
  await page.goBack()
  await expect(shown(page, 'scheduledTransfers-national')).toHaveText('There are no scheduled transfers')
  await expect(page.getByTestId('scheduledTransfers-national')).toBeInViewport()
  expect(bank.customer('ana').scheduledTransfers).toHaveLength(4)
})

test('a company looks through its scheduled transfers from the transfer form', async ({ page }) => {
  await enterAs(page, 'moinho')
  await press(page, 'widget-transfers', 'schedules', 'tab-national')
  await scrollTo(page, 'scheduledTransfers-national', 'lote 26')
  // Checked only once rows are on show, because a count of zero would also hold for a list still
  // loading.
  await expect(page.getByTestId('deletescheduledTransfer')).toHaveCount(0)
  await press(page, 'closeSearch')
  await expect(shown(page, 'InputAccountSelection')).toBeVisible()
})

test('the agenda is paged, filtered by group, and shown by day', async ({ page, bank }) => {
  await enterAs(page, 'ana')
  await press(page, 'tab-ScheduledPayment')
  const rows = rowsOf(page, 'agenda')
  await expect(rows.first()).toBeVisible()
  expect(bank.requests('scheduled-payments')).toHaveLength(1)
  // Kept to compare with the calendar below, which should open on the day of the first payment
  // due.
  const firstDue = await rows.first().textContent()
  // The second page is asked for by scrolling; before it, one request was enough to fill the list.
  await expect(async () => {
    await page.getByTestId('agenda').evaluate(list => list.scrollBy(0, 600))
    expect(bank.requests('scheduled-payments')).toHaveLength(2)
  }).toPass()

  await settled(page)
  await page.getByRole('button', { name: 'Search' }).click()
  await press(page, 'Account group', 'groups', 'groups-1', 'Filter')
  // The filter must drop a payment of another group and keep one of the chosen group, which the
  // next line opens.
  await expect(rows.filter({ hasText: 'Luz do Tejo' })).toHaveCount(0)
  await rows.filter({ hasText: 'Seguro de saúde' }).first().click()
  await expect(page.getByRole('dialog')).toContainText(/-38\.40.*Collection0\.50Due date/)
  await press(page, 'modalClose', 'resetFilter')

  await page.getByRole('button', { name: 'Calendar of payments due' }).click()
  await expect(rowsOf(page, 'agendaOfDay').first()).toHaveText(firstDue ?? '')
  await settled(page)
  await page.goBack()
  await expect(rows.first()).toBeVisible()
})
