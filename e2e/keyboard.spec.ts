/*
 * Checks that the application can be used from the keyboard: where the focus goes when a dialog
 * opens and closes, which dialogs Escape may close, and that Enter is not lost between two steps.
 * Focus is asserted before and after each dialog, because keys typed blindly go to whatever
 * element has it.
 */
import { demoCredentials } from '../sandbox/customers.ts'
import { expectDashboard, logIn, press, settled, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

test('by the keyboard alone, a destination is chosen and a refused key typed again', async ({ page, bank }) => {
  await logIn(page, 'ana', demoCredentials.ana.password)
  await expectDashboard(page)
  await press(page, 'widget-transfers')
  const destination = shown(page, 'InputAccountSelection')
  await destination.focus()
  // Tab moves from the field to the control beside it, and Enter there opens the panel of
  // accounts.
  await page.keyboard.press('Tab')
  await page.keyboard.press('Enter')
  const panel = page.getByRole('dialog')
  await panel.getByTestId('account-00412870510002').press('Enter')
  await expect(destination).toHaveValue('00412870510002')
  await expect(destination).toBeFocused()

  await press(page, 'submit')
  // Typed without choosing a field, so the amount must have the focus as soon as its step appears.
  await page.keyboard.type('1000')
  await press(page, 'submit', 'submit')
  await shown(page, 'confirm').press('Enter')
  await expect(shown(page, 'coordinate0')).toBeFocused()
  await settled(page)
  const key = [...(bank.answers().confirmationKey ?? '')]
  // Each digit goes up by one and 9 becomes 0, which gives a wrong key of the right length.
  await page.keyboard.type(key.map(digit => (Number(digit) + 1) % 10).join(''))
  await expect(shown(page, 'retry')).toBeVisible()
  await expect(panel).toBeFocused()
  await page.keyboard.press('Escape')
  // Closing the dialog has to return the focus to the button that opened it.
  await expect(shown(page, 'confirm')).toBeFocused()
})

test('Escape closes one dialog at a time, and none that must stay', async ({ page }) => {
  await logIn(page, 'ana', demoCredentials.ana.password)
  await expectDashboard(page)
  await press(page, 'tab-ScheduledPayment')
  const search = page.getByRole('button', { name: 'Pesquisa' })
  await search.click()
  await press(page, 'Grupo de contas')
  await shown(page, 'groups').press('Enter')
  await expect(page.getByRole('dialog')).toHaveCount(2)
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toHaveCount(1)
  // Only the upper dialog has closed, and the focus is back on the control in the lower one.
  await expect(shown(page, 'groups')).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(search).toBeFocused()

  await page.context().setOffline(true)
  await expect(page.locator('dialog:modal')).toBeVisible()
  await page.keyboard.press('Escape')
  // Pressed twice, since a browser may let a second Escape close a dialog that withstood the
  // first.
  await page.keyboard.press('Escape')
  await expect(page.locator('dialog:modal')).toBeVisible()
})

test('Enter sends each amount, however soon it follows the one before', async ({ page }) => {
  await logIn(page, 'ana', demoCredentials.ana.password)
  await page.getByRole('button', { name: 'Poupanças por objectivos' }).click()
  await page.getByRole('button', { name: 'Nova poupança' }).click()
  await shown(page, 'savingsName').fill('Barco')
  await press(page, 'submit')
  // Nothing waits between the two steps. If the second Enter were dropped, the summary would not
  // appear.
  for (const field of ['amount', 'initialAmount']) {
    await shown(page, field).fill('100')
    await page.keyboard.press('Enter')
  }
  await expect(shown(page, 'summary')).toBeVisible()
})
