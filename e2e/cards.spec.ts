/*
 * Finds cards in the list and takes them through their states: a new daily limit, blocking,
 * unblocking, activation and cancellation. `chooseCard` selects a card and `openDetails` goes on
 * to its details, where the operations start. Each operation ends in `answerConfirmation`, after
 * which the test returns to the details to read the new state. That state is where the next
 * operation begins, so the steps depend on their order.
 */
import type { Page } from '@playwright/test'
import type { Bank } from '../sandbox/Bank.ts'
import { answerWithKey, downloadPdf, expectDashboard, logIn, openMenuEntry, settled, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

const DEBIT = '4100101'
const NEW_DEBIT = '4100102'
const CREDIT = '4100201'

const text = (page: Page, content: string | RegExp) =>
  page.getByText(content, { exact: true }).filter({ visible: true })
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
/**
 * Asks for role and test id together, because an element with the same id that isn't a button must
 * not be clicked.
 */
const card = (page: Page, number: string) => page.getByRole('button').and(page.getByTestId(`card-${number}`))
const movements = (page: Page) => page.getByRole('button').and(page.getByTestId(/^movement-/))

/**
 * A card has to be chosen before a click on it opens the details. `tab-CardsAll` is no longer
 * selected once the choice has taken effect.
 */
async function chooseCard(page: Page, number: string) {
  await card(page, number).click()
  await expect(page.getByTestId('tab-CardsAll')).toHaveAttribute('aria-selected', 'false')
  await settled(page)
}

async function openDetails(page: Page, number: string) {
  await chooseCard(page, number)
  await card(page, number).click()
  await expect(text(page, 'Titular')).toBeVisible()
}

/**
 * Waits for the success text, so callers may leave the status page at once.
 */
async function answerConfirmation(page: Page, bank: Bank) {
  await answerWithKey(page, bank)
  await expect(text(page, /Solicitação submetida com sucesso/)).toBeVisible()
}

test.beforeEach(async ({ page, bank }) => {
  bank.configure({ ads: [] })
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
  await openMenuEntry(page, 'FOLDER42', 'cards')
})

test('a card is found, and shows its movements page by page, its details and its monthly closing', async ({
  page,
  bank,
}) => {
  await expect(card(page, DEBIT)).toBeVisible()
  await shown(page, 'search').fill('OURO')
  // The debit card disappears, while the credit card stays and can be chosen next.
  await expect(card(page, DEBIT)).toBeHidden()
  await chooseCard(page, CREDIT)

  // Scrolls until the second page is asked for. `at(1)` is undefined as long as there was a single
  // request, which fails the check and starts another round.
  await expect(async () => {
    await movements(page).last().scrollIntoViewIfNeeded()
    expect(bank.requests(`cards/${CREDIT}/movements`).at(1)?.query).toMatchObject({ limit: '20', offset: 'from-20' })
  }).toPass()
  await movements(page).last().click()
  await expect(text(page, 'MONTANTE')).toBeVisible()
  await shown(page, 'modalClose').click()

  await card(page, CREDIT).click()
  await expect(text(page, '14.9%')).toBeVisible()
  await expect(page.getByTestId('tab-More')).toBeHidden()
  expect(await downloadPdf(shown(page, 'monthlyReport'))).toBe(`${CREDIT}.pdf`)
  await shown(page, 'leftHeaderAction').click()
  // Back in the list, the tab of the chosen card's kind is still selected.
  await expect(page.getByTestId('tab-Cardscredit')).toHaveAttribute('aria-selected', 'true')
})

test('a debit card gets a new daily limit, is blocked, stays so, and is unblocked', async ({ page, bank }) => {
  await openDetails(page, DEBIT)
  await button(page, 'Opções').click()
  await shown(page, 'change-daily-limit').click()
  await shown(page, 'newLimit').fill('250,50')
  await shown(page, 'submit').click()
  // The new limit is shown for confirmation first, and again in the details once the order is
  // through.
  await expect(text(page, '250,50')).toBeVisible()
  await shown(page, 'confirm').click()
  await answerConfirmation(page, bank)
  await shown(page, 'transactionLeft').click()
  await expect(text(page, '250,50')).toBeVisible()

  // Both turns start from the details, and the second needs the card that the first one blocked.
  for (const [operation, state] of [
    ['block', 'Bloqueado'],
    ['unblock', 'Ativo'],
  ] as const) {
    await button(page, 'Opções').click()
    await shown(page, operation).click()
    await shown(page, 'confirm').click()
    await answerConfirmation(page, bank)
    // The browser's own back must lead from the status to the details, with the new state already
    // there.
    await page.goBack()
    await expect(text(page, 'Titular')).toBeVisible()
    await expect(text(page, state)).toBeVisible()
  }
})

test('a new card is activated with a receipt, and cancelled for good', async ({ page, bank }) => {
  await openDetails(page, NEW_DEBIT)
  await button(page, 'Ativar cartão').click()
  await button(page, 'Confirmar').click()
  await answerConfirmation(page, bank)
  expect(await downloadPdf(shown(page, 'share'))).toBe(`${NEW_DEBIT}.pdf`)
  await shown(page, 'transactionLeft').click()
  await expect(text(page, 'Ativo')).toBeVisible()

  await button(page, 'Cancelar cartão').click()
  await button(page, 'Confirmar').click()
  await answerConfirmation(page, bank)
  await shown(page, 'transactionLeft').click()
  await expect(text(page, 'Cancelado')).toBeVisible()
  // A cancelled card offers no options at all, so nothing can bring it back from here.
  await expect(shown(page, 'options')).toHaveCount(0)
})
