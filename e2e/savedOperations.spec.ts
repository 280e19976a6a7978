/*
 * Browser tests for operations that ana has saved: a transfer is deleted and another reused, and a
 * saved payment is made once more. Each test starts on the dashboard, works through the screens,
 * and then reads the sandbox bank's own data to see that the action arrived there.
 */
import { confirmWithKey, expectDashboard, logIn, openMenuEntry, press, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

test.beforeEach(async ({ page, bank }) => {
  bank.configure({ ads: [] })
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
})

test('a saved transfer is deleted after a question, and another fills in the form', async ({ page, bank }) => {
  await openMenuEntry(page, 'FOLDER28', 'transfers-frequent-operations')
  await expect(shown(page, 'frequentOperation-1')).toContainText(/Aulas de música.*Marta Figueiredo.*120,00/)
  await shown(page, 'deleteFrequentOperation').last().click()
  await press(page, 'alertAccept')
  await expect(shown(page, 'frequentOperation-2')).toHaveCount(0)
  // The last delete button on show belonged to operation 2; the other transfer and the saved
  // payments must survive.
  expect(bank.customer('ana').savedOperations.map(({ id }) => id)).toEqual(['1', '3', '4'])

  await press(page, 'frequentOperation-1')
  await press(page, 'reuse')
  await expect(shown(page, 'InputAccountSelection')).toHaveValue('00412655310001')
})

test('a saved payment is paid again, and not offered for saving', async ({ page, bank }) => {
  await openMenuEntry(page, 'FOLDER35', 'payments-frequent-operations')
  await expect(shown(page, 'frequentOperation-3')).toContainText(/Eletricidade.*EUR.*Luz do Tejo.*62,40/)
  await press(page, 'frequentOperation-3', 'reuse')
  await expect(shown(page, 'reference')).toHaveValue('481203377')
  await press(page, 'submit')
  await expect(page.getByRole('textbox', { name: 'Montante' })).toHaveValue('62,40')
  await press(page, 'submit')
  await confirmWithKey(page, bank)
  // The opening 3482.17 less the 62.40 just paid.
  expect(bank.customer('ana').accounts[0]?.balance).toBe(3419.77)
  await expect(shown(page, 'bookmark')).toHaveCount(0)
})
