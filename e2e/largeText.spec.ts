/*
 * Looks for texts that are spoilt on a screen 320 pixels wide, with long amounts and labels at the
 * usual size and with enlarged text in two languages. The tests put the awkward values into the
 * bank or its responses first, then walk through the screens and call `expectWhole` on each. The
 * data has to be in place before the screen that shows it is loaded.
 */
import type { Page } from '@playwright/test'
import { enlargeText, spoiltTexts } from './support/largeText.ts'
import { expectDashboard, logIn, openLogin, openMenuEntry, press, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

test.use({ viewport: { width: 320, height: 568 } })

/**
 * The test id only tells when the screen is there and names it in a failure; `spoiltTexts` is
 * given the whole page. It is polled until it finds nothing, so a layout still in motion has time
 * to settle.
 */
const expectWhole = async (page: Page, testID: string) => {
  await expect(shown(page, testID).first()).toBeVisible()
  await expect.poll(() => spoiltTexts(page), testID).toEqual([])
}

test('at the usual text size, too, a batch shows each amount and its whole type, from thousands to hundreds of millions', async ({
  page,
  bank,
}) => {
  for (const [place, transfer] of bank.customer('moinho').pendingTransfers.entries()) {
    // The first five transfers get amounts from 98 765.43 to 987 654 321, so each length is tried
    // in the same list. Any further one gets 0.
    transfer.amount = [98_765.43, 987_654.32, 9_876_543.21, 98_765_432.1, 987_654_321][place] ?? 0
  }
  // Lets the request go to the bank and swaps two labels in its response for longer ones, keeping
  // the status and the headers.
  await page.route(/operations\/pending\?/, async route => {
    const response = await route.fetch()
    const body = (await response.text())
      .replaceAll('Transferência nacional', 'PAGAMENTO DE SERVIÇOS AO ESTADO')
      .replaceAll('Transferência urgente', 'TRANSFERÊNCIA INTERNACIONAL')
    await route.fulfill({ response, body })
  })
  await logIn(page, 'moinho', 'sandbox2')
  await expectDashboard(page)
  await openMenuEntry(page, 'pending-operations')
  await press(page, 'showSelect')
  // Shows that the swapped label has reached the page before the layout is judged.
  await expect(shown(page, 'select-714673301')).toContainText('PAGAMENTO DE SERVIÇOS AO ESTADO')
  await expectWhole(page, 'select-714673301')
})

for (const [language, weekly] of [
  ['PT', 'Semanal'],
  ['EN', 'Weekly'],
] as const) {
  test(`the largest text leaves what a customer decides by whole on the narrowest phone, in ${language}`, async ({
    page,
    bank,
  }) => {
    bank.configure({ startup: { defaultLanguage: language }, onboarding: [] })
    // Gives one movement a long negative amount before anybody logs in. Without movements `latest`
    // is undefined and nothing changes.
    const [latest] = bank.customer('ana').movements['00412870510001'] ?? []
    if (latest) latest.amount = -880_000.33
    // Enlarged before the first screen opens, so that the login is checked with it as well.
    await enlargeText(page)
    await openLogin(page)
    await expectWhole(page, 'exchangeRates')

    await logIn(page, 'moinho', 'sandbox2')
    await expectDashboard(page)
    await openMenuEntry(page, 'pending-operations')
    await expectWhole(page, 'operation-714673301')
    await press(page, 'showSelect')
    await expectWhole(page, 'select-714673301')

    // A second login on the same page: the first customer served for the pending operations, this
    // one for cards and savings.
    await logIn(page, 'ana', 'sandbox1')
    await expectDashboard(page)
    await openMenuEntry(page, 'FOLDER42', 'cards')
    await expectWhole(page, 'card-4100101')
    await openMenuEntry(page, 'FOLDER50', 'goal-savings')
    await expectWhole(page, 'saving-1')
    await openMenuEntry(page, 'personal-finances')
    await expectWhole(page, 'chartCenter')

    await openMenuEntry(page, 'FOLDER42', 'cards')
    // Both conditions must hold for the same element: it is a button and it is the one on show
    // with this test id.
    const card = page.getByRole('button').and(shown(page, 'card-4100301'))
    await card.click()
    await card.click()
    // The pattern covers both languages, whereas the label of the weekly period comes from the
    // loop.
    await page.getByRole('button', { name: /^(Opções|Options)$/ }).click()
    await press(page, 'recharge', 'accountBanner')
    await expectWhole(page, 'account-00412870510002')
    await press(page, 'account-00412870510002', 'openModal', weekly, 'scheduleTransfer')
    await shown(page, 'amount').fill('2000')
    await press(page, 'submit')
    await expectWhole(page, 'optional')
  })
}
