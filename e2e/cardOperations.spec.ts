/*
 * Carries out the operations that a card's options offer, from form to confirmation to status
 * page. `openDetails` and `start` lead to a form, and `confirm` or `finish` ends the order;
 * `finish` also returns to the card's details, from where the next `start` can follow. Figures
 * carry over from one operation to the next within a test. The last tests hold back or drop
 * replies of the bank, to check that an order isn't repeated and that outdated figures aren't
 * shown.
 */
import type { Page } from '@playwright/test'
import type { Bank } from '../sandbox/Bank.ts'
import { spoiltTexts } from './support/largeText.ts'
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

const CREDIT = '4100201'
const PREPAID = '4100301'

/**
 * `exact` has an effect on strings alone. A regular expression decides by its own anchors, so
 * `/^82,17/` also accepts a currency after the amount.
 */
const text = (page: Page, content: string | RegExp) =>
  page.getByText(content, { exact: true }).filter({ visible: true })
const recharges = (page: Page) => page.getByTestId(/^recharge-D/).filter({ visible: true })

/**
 * The first click chooses the card and the second opens its details. `tab-CardsAll` losing its
 * selection shows that the first has taken effect. The locator needs both role and test id, so an
 * element that has the id but isn't a button doesn't count.
 */
async function openDetails(page: Page, number: string) {
  const card = page.getByRole('button').and(page.getByTestId(`card-${number}`))
  await card.click()
  await expect(page.getByTestId('tab-CardsAll')).toHaveAttribute('aria-selected', 'false')
  await settled(page)
  await card.click()
  await expect(text(page, 'Titular')).toBeVisible()
}

async function start(page: Page, operation: string) {
  await page.getByRole('button', { name: 'Opções' }).click()
  await press(page, operation)
}

/**
 * For forms whose second step needs no input. Waiting for "2/3" keeps the second press from
 * landing on the first step.
 */
async function submitBothSteps(page: Page) {
  await press(page, 'submit')
  await expect(text(page, '2/3')).toBeVisible()
  await press(page, 'submit')
}

/**
 * Ends at the status page. Orders without a receipt call this directly instead of `finish`.
 */
async function confirm(page: Page, bank: Bank) {
  await confirmWithKey(page, bank)
  await expect(text(page, /Solicitação submetida com sucesso/)).toBeVisible()
}

/** Confirms, takes the receipt, and returns to the card's details. */
async function finish(page: Page, bank: Bank, number: string) {
  await confirm(page, bank)
  expect(await downloadPdf(shown(page, 'share'))).toBe(`${number}.pdf`)
  await press(page, 'transactionLeft')
}

test.beforeEach(async ({ page, bank }) => {
  bank.configure({ ads: [] })
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
  await openMenuEntry(page, 'FOLDER42', 'cards')
})

test('a recharge leaves the account and shows on the card, and one that is not covered is refused', async ({
  page,
  bank,
}) => {
  await openDetails(page, PREPAID)
  await start(page, 'recharge')
  await shown(page, 'amount').fill('82,17')
  await press(page, 'submit', 'optional')
  await shown(page, 'description').fill('Viagem a Faro')
  await press(page, 'submit')
  await finish(page, bank, PREPAID)
  await expect(text(page, /^82,17/)).toBeVisible()

  await start(page, 'previous-recharges')
  // The row runs description and amount together, and shows the typed "Faro" with a small letter.
  await expect(recharges(page).first()).toContainText('Viagem a faro82,17')
  await press(page, 'back', 'recharge')
  // 3 482,17 - 82,17 = 3 400,00, the most that could still be recharged.
  await expect(shown(page, 'accountBanner')).toContainText(/3.?400,00/)
  // One cent more than the account holds.
  await shown(page, 'amount').fill('3400,01')
  await submitBothSteps(page)
  await expect(text(page, 'O saldo da conta é insuficiente.')).toBeVisible()
})

test('a recharge is scheduled, changed and cancelled', async ({ page, bank }) => {
  // Starts from a status page: the left button returns to the card's details, whose options lead
  // to the schedules.
  async function toSchedules() {
    await press(page, 'transactionLeft')
    await start(page, 'scheduled-recharges')
  }

  await openDetails(page, PREPAID)
  await start(page, 'recharge')
  await press(page, 'openModal', 'Semanal', 'scheduleTransfer')
  await shown(page, 'amount').fill('20,00')
  await submitBothSteps(page)
  await confirm(page, bank)
  // A scheduled recharge has no receipt to share, hence `confirm` and not `finish`.
  await expect(shown(page, 'share')).toHaveCount(0)

  await toSchedules()
  // A list of patterns fixes number and order: the new plan comes first and the older one last.
  // The steps below rely on this when they edit `last()` and delete `first()`.
  await expect(recharges(page)).toHaveText([/20,00/, /75,00/])
  await recharges(page).last().getByTestId('editRecharge').click()
  // On a small phone the calendar unfolds below the page's end.
  await page.setViewportSize({ width: 320, height: 568 })
  await press(page, 'endDate')
  await expect(shown(page, 'day-2027-07-15')).toBeInViewport()
  await press(page, 'Trimestral', 'submit')
  await expect(shown(page, 'summary')).toContainText(/\(00412870510001\).*75,00.*Trimestral/)
  await confirm(page, bank)

  await toSchedules()
  await expect(recharges(page).last()).toContainText('15/01/2027')
  await recharges(page).first().getByTestId('deleteRecharge').click()
  await confirm(page, bank)
  await toSchedules()
  await expect(recharges(page)).toHaveText([/75,00/])
})

test("a plan's amount stays whole beside a long description on a narrow phone, whose layout knows no words", async ({
  page,
  bank,
}) => {
  await page.setViewportSize({ width: 320, height: 568 })
  // By default a flex item doesn't shrink below its content. Taking that minimum away reproduces a
  // layout that would let the amount be squeezed. The style lasts as long as the document isn't
  // loaded again.
  await page.addStyleTag({ content: '* { min-width: 0 !important }' })
  const plans = bank.customer('ana').cards.flatMap(card => (card.type === 'prePaid' ? card.schedules : []))
  for (const plan of plans) {
    // The plans are changed in place in the bank's data, before the page that reads them is
    // opened.
    Object.assign(plan, { amount: 123_456_789.12, description: 'Mesada para os estudos da Rita em Coimbra' })
  }
  await openDetails(page, PREPAID)
  await start(page, 'scheduled-recharges')
  await recharges(page).first().getByTestId('deleteRecharge').click()
  // Playwright reduces white space before it compares strings, so the plain spaces here also match
  // no-break ones.
  await expect(shown(page, 'summary')).toContainText('123 456 789,12')
  expect(await spoiltTexts(page)).toEqual([])
})

test('a credit card gets another limit and another payment option', async ({ page, bank }) => {
  await openDetails(page, CREDIT)
  await start(page, 'limit')
  await shown(page, 'newLimit').fill('5000,00')
  await press(page, 'submit')
  await finish(page, bank, CREDIT)
  await expect(text(page, /^5.?000,00/)).toBeVisible()

  await start(page, 'payment-option')
  // Option 2 is the 50% that the details show afterwards.
  await press(page, 'paymentPercentage', 'paymentPercentage-2', 'submit')
  await finish(page, bank, CREDIT)
  await expect(text(page, '50%')).toBeVisible()
})

test('a cash advance reaches the account, and a payment clears the card', async ({ page, bank }) => {
  await openDetails(page, CREDIT)
  await start(page, 'cash-advance')
  await shown(page, 'amount').fill('100,00')
  await submitBothSteps(page)
  await confirm(page, bank)
  await expect(text(page, '4,00 EUR')).toBeVisible()

  await press(page, 'transactionLeft')
  await start(page, 'payment')
  // 3 482,17 + 100,00: the account receives the whole advance, and the 4,00 above isn't taken from
  // it.
  await expect(shown(page, 'accountBanner')).toContainText(/3.?582,17/)
  // Far more than the card owes, which was 435,48 before the advance. The card still ends at 0,00.
  await shown(page, 'amount').fill('2500,00')
  await press(page, 'submit')
  await finish(page, bank, CREDIT)
  await expect(text(page, /^0,00/)).toBeVisible()
})

test('an order whose confirmation is still loading is not asked for again by Enter', async ({ page, bank }) => {
  // Holds back the script of the confirmation until `code.resolve()`, which opens a gap: the bank
  // has answered, but there is nothing yet to type the key into. The route has to stand before the
  // script is first asked for.
  const code = Promise.withResolvers<void>()
  await page.route(/ConfirmationsSelector/, async route => {
    await code.promise
    await route.continue()
  })
  await openDetails(page, '4100101')
  await start(page, 'block')
  await settled(page)
  const order = shown(page, 'confirm')
  // `hold` keeps the bank's reply waiting until `restore`, so the disabled button can be observed.
  bank.disturb('cards/debit/*', { hold: true })
  await order.press('Enter')
  await expect(order).toBeDisabled()
  bank.restore()
  // The reply is in and the button can be pressed again, while the confirmation is still loading.
  // The second Enter falls into this gap.
  await expect(order).toBeEnabled()
  // By now, the application's own loader has faded, and only that of the confirmation stands.
  await page.waitForTimeout(500)
  await order.press('Enter')
  code.resolve()
  await expect(shown(page, 'coordinate0')).toBeFocused()
  // Both presses together led to a single order.
  expect(bank.requests('cards/debit/4100101/block')).toHaveLength(1)
})

test('a card whose blocking got no reply is not offered to be blocked again', async ({ page, bank }) => {
  await openDetails(page, '4100101')
  await start(page, 'block')
  await press(page, 'confirm')
  // Set after `confirm` was pressed, because the one reply to be lost is that to the key typed
  // next. The bank carries the order out all the same, as "unblock" at the end shows.
  bank.disturb('cards/debit/*', { dropReply: true, times: 1 })
  // Typed here and not through `confirm`, which waits for a success text that can't come.
  await page.keyboard.type([...(bank.answers().confirmationKey ?? [])].join(''))
  await expect(shown(page, 'retry')).toBeVisible()
  await press(page, 'modalClose')
  // With the retry closed, the page must go by the card's new state and not offer the same order
  // again.
  await expect(text(page, 'Este cartão já não permite esta operação')).toBeVisible()
  await press(page, 'back')
  await expect(shown(page, 'block')).toHaveCount(0)
  await expect(shown(page, 'unblock')).toBeVisible()
})

test("a card's summary no longer says what was used before an order that got no reply", async ({ page, bank }) => {
  await openDetails(page, CREDIT)
  await start(page, 'payment')
  await shown(page, 'amount').fill('100,00')
  await press(page, 'submit')
  const summary = shown(page, 'summary')
  // 435,48 - 100,00 = 335,48.
  await expect(summary).toContainText('SALDO UTILIZADO435,48PAGO100,00SALDO POR PAGAR335,48')
  await press(page, 'confirm')
  bank.disturb('cards/credit/*', { dropReply: true, times: 1 })
  await page.keyboard.type([...(bank.answers().confirmationKey ?? [])].join(''))
  await expect(shown(page, 'retry')).toBeVisible()
  await press(page, 'modalClose')
  // Without a reply nobody knows whether the 100,00 has been counted, so the balance before and
  // the one after both give way to a dash. The amount entered is still certain.
  await expect(summary).toContainText('SALDO UTILIZADO-PAGO100,00SALDO POR PAGAR-')
})
