/*
 * Pays services, phone accounts and taxes as a logged-in customer, and follows each payment from
 * form to summary, confirmation and receipt. Before each test the customer is logged in on the
 * dashboard, and open then goes to one entry of the payments folder. The checks tie three things
 * together: what the form shows, the body the bank received, and the balance or movements
 * afterwards. The expected balances therefore depend on the exact amounts paid earlier in the same
 * test.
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

const SALARY = '00412870510001'
const STATE_REFERENCE = '60012345678901234567'

const amount = (page: Page) => page.getByRole('textbox', { name: 'Montante' })
/**
 * Covers the whole log of the test, so a second payment is compared together with the first.
 */
const bodies = (bank: Bank, path: string) => bank.requests(path).map(({ body }) => body)

async function open(page: Page, entry: string) {
  await openMenuEntry(page, 'FOLDER35', entry)
  await expect(shown(page, 'accountBanner')).toBeVisible()
  // The form is used only once the account is shown and its requests are done.
  await settled(page)
}

async function confirm(page: Page, bank: Bank) {
  await confirmWithKey(page, bank)
  await expect(shown(page, 'statusResult')).toContainText('com sucesso')
}

test.beforeEach(async ({ page, bank }) => {
  bank.configure({ ads: [] })
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
})

test('a service is found, paid, receipted, saved and paid again, and shows among the movements', async ({
  page,
  bank,
}) => {
  await open(page, 'service-payments')
  await press(page, 'search', 'Telecom')
  await shown(page, 'search').fill('horiz')
  await expect(page.getByTestId(/^entity-/).filter({ visible: true })).toHaveCount(1)
  await press(page, 'entity-20174', 'product', 'product-1')
  await shown(page, 'reference').fill('123456789')
  await press(page, 'submit')
  // The amount comes with the chosen product; nobody types it.
  await expect(amount(page)).toHaveValue('24,90')
  await press(page, 'submit')
  // The pattern also fixes the order of the details, and \s accepts a non-breaking space before
  // the currency.
  await expect(shown(page, 'summary')).toContainText(/TV Horizonte.*101 - Pacote Família.*123456789.*24,90\sEUR/)
  await confirm(page, bank)
  expect(await downloadPdf(shown(page, 'share'))).toMatch(/^\d{8}\.pdf$/)
  await press(page, 'bookmark')
  await page.getByTestId('alertInput').fill('Televisão')
  await page.getByTestId('alertAccept').click()
  await expect(shown(page, 'bookmark')).toBeDisabled()
  await settled(page)

  await page.goBack()
  await expect(shown(page, 'entityId')).toHaveValue('')
  // After the first 24,90 the balance is 3 457,27; the second payment brings it to 3 432,37, which
  // is checked below. The space between the thousands is optional in the pattern.
  await expect(shown(page, 'accountBanner')).toContainText(/3\s?457,27/)
  await press(page, 'frequent')
  await page.getByText('Televisão', { exact: true }).click()
  await press(page, 'reuse')
  await expect(shown(page, 'product')).toContainText('Pacote Família')
  await press(page, 'submit')
  await expect(amount(page)).toHaveValue('24,90')
  await press(page, 'submit')
  await confirm(page, bank)
  // A payment made from a saved one does not offer to be saved again.
  await expect(shown(page, 'bookmark')).toHaveCount(0)

  const body = { account: SALARY, entity: '20174', amount: 24.9, reference: '123456789', product: '101' }
  expect(bodies(bank, 'payments/services')).toEqual([body, body])
  await press(page, 'transactionRight')
  await expect(shown(page, `account-${SALARY}`)).toContainText(/3\s?432,37/)
  await expect(page.getByText('Pagamento TV Horizonte').filter({ visible: true })).toHaveCount(2)
})

test('a phone account is paid from its tab, which keeps the amount over a step back and opens anew', async ({
  page,
  bank,
}) => {
  await open(page, 'angola-payments')
  await page.getByTestId('tab-PhoneAccountPayments').click()
  await press(page, 'entity-60201')
  await shown(page, 'reference').fill('912345678')
  // The last submit is taken because more than one can match here.
  await page.getByTestId('submit').last().click()
  // Digits fill the amount from the cents up: 50001 means 500,01 and is refused as out of range,
  // while 3250 becomes 32,50 and is sent as 32.50.
  await amount(page).fill('50001')
  await press(page, 'submit')
  await expect(page.getByRole('alert')).toHaveText('Tem de estar dentro do intervalo')
  await amount(page).fill('3250')
  await page.goBack()
  await expect(shown(page, 'reference')).toHaveValue('912345678')
  await page.getByTestId('submit').last().click()
  await expect(amount(page)).toHaveValue('32,50')
  await press(page, 'submit')
  await confirm(page, bank)
  expect(bodies(bank, 'payments/charge-phone-account')).toEqual([
    { account: SALARY, entity: '60201', amount: '32.50', reference: '912345678' },
  ])

  await press(page, 'transactionLeft')
  await expect(page.getByTestId('tab-PhoneAccountPayments')).toHaveAttribute('aria-selected', 'true')
  await expect(shown(page, 'reference')).toBeInViewport()
  await expect(shown(page, 'reference')).toHaveValue('')
})

test('a tax is transferred with its charges, and one beyond the balance is refused', async ({ page, bank }) => {
  await open(page, 'taxes-payments')
  await press(page, 'isTransfer')
  // Types 21 digits one by one; the field keeps 20, so the added 9 must be missing from the
  // request below.
  await shown(page, 'reference').pressSequentially(`${STATE_REFERENCE}9`)
  await press(page, 'account', 'account-1')
  await shown(page, 'taxIdNumber').fill('234567890')
  await press(page, 'continue')
  await amount(page).fill('14020')
  await press(page, 'submit', 'optional')
  await shown(page, 'description').fill('Direitos de importação')
  await press(page, 'submit')
  await expect(shown(page, 'summary')).toContainText(
    /140,20\sEUR.*Receitas Aduaneiras.*0,52\sEUR.*Direitos de importação/,
  )
  await test.step('on a narrow phone, whose layout knows no words, no number breaks', async () => {
    await page.setViewportSize({ width: 320, height: 568 })
    // Lets every element shrink below the width of its words, so numbers have to stay whole
    // without help from the layout.
    await page.addStyleTag({ content: '* { min-width: 0 !important }' })
    expect(await spoiltTexts(page)).toEqual([])
  })
  await confirm(page, bank)
  expect(await downloadPdf(shown(page, 'share'))).toMatch(/^\d{9}\.pdf$/)
  expect(bodies(bank, `transfers/${SALARY}/taxes`)).toMatchObject([{ reference: STATE_REFERENCE, amount: '140.20' }])

  await press(page, 'transactionLeft')
  // The transfer took 140,20 and its charge of 0,52, so 140,72 has left the account.
  await expect(shown(page, 'accountBanner')).toContainText(/3\s?341,45/)
  await shown(page, 'reference').fill(STATE_REFERENCE)
  await press(page, 'continue')
  // 4 000,00 is more than the 3 341,45 that remain, so the bank's refusal is shown and there is no
  // receipt to share.
  await amount(page).fill('400000')
  await press(page, 'submit')
  await expect(page.getByText('O saldo da conta é insuficiente.')).toBeVisible()
  await expect(shown(page, 'share')).toHaveCount(0)

  await settled(page)
  // Back leads from the refusal to the amount, where 40,00 goes through without entering the
  // reference again.
  await page.goBack()
  await amount(page).fill('4000')
  await shown(page, 'submit').click()
  await confirm(page, bank)
  await expect(shown(page, 'statusResult')).toContainText('Pagamento de impostos')
})
