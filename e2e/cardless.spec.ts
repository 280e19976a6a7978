/*
 * Orders, reopens and cancels withdrawals without a card, and checks how the code that belongs to
 * them is shown or refused. Each test starts on the list of the first card, with three
 * withdrawals. The key is typed by `typeKey`, as the next page may be a code, a status or a
 * refusal. One test stops the page's clock to look at the moment when a dialog and the
 * confirmation overlap.
 */
import type { Page } from '@playwright/test'
import type { Bank } from '../sandbox/Bank.ts'
import { expectDashboard, logIn, press, settled, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

const rows = (page: Page) => page.getByTestId(/^withdrawal-/).filter({ visible: true })

/** What follows these confirmations is not always a status. */
async function typeKey(page: Page, bank: Bank) {
  // `keyboard.type` goes to whatever has the focus, so the first field must have it before the
  // typing starts.
  await expect(shown(page, 'coordinate0')).toBeFocused()
  await page.keyboard.type([...(bank.answers().confirmationKey ?? [])].join(''))
}

test.beforeEach(async ({ page, bank }) => {
  bank.configure({ startup: { defaultLanguage: 'EN' }, onboarding: [] })
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
  await press(page, 'widget-cardless-withdrawal')
  await expect(rows(page)).toHaveCount(3)
})

test('a withdrawal is ordered, shows its code again, and is cancelled', async ({ page, bank }) => {
  await press(page, 'page1')
  await expect(page.getByText('There are no withdrawals')).toBeVisible()
  // The form starts at 20.00, and option 0 changes it to the 10 that the order is checked for.
  await press(page, 'withdraw', 'cardlessWithdrawal', 'cardlessWithdrawal-0')
  await press(page, 'continue')
  await shown(page, 'alertInput').fill('042')
  await press(page, 'alertAccept')
  await typeKey(page, bank)

  await expect(shown(page, 'withdrawalCode')).toBeVisible()
  // The bank puts the newest withdrawal first.
  const [order] = bank.customer('ana').withdrawals
  expect(order).toMatchObject({ cardNumber: '4100301', amount: 10, status: 'active' })
  // Allows a space between any two characters: 1234 would match "12 34" as well as "1234". If
  // there were no code, the pattern would be a hyphen and the check would fail.
  const code = new RegExp([...(order?.oneTimeCode ?? '-')].join(' ?'))
  await expect(shown(page, 'withdrawalCode')).toHaveText(code)

  await test.step('back leads to an empty form, and from there to the same card', async () => {
    await settled(page)
    await page.goBack()
    await expect(shown(page, 'cardlessWithdrawal')).toHaveText('20.00')
    await press(page, 'back')
    // A list of one pattern also demands that there is just one row.
    await expect(rows(page)).toHaveText([/Expires.*10\.00/])
  })

  await press(page, `withdrawal-${order?.requestId}`)
  await press(page, 'requestCardCode')
  await typeKey(page, bank)
  await expect(shown(page, 'withdrawalCode')).toHaveText(code)
  // Listening starts before the press, so that a quick download isn't missed.
  const download = page.waitForEvent('download')
  await press(page, 'share')
  expect((await download).suggestedFilename()).toBe('Withdraw.pdf')

  await press(page, 'cancel')
  await typeKey(page, bank)
  await expect(shown(page, 'statusResult')).toContainText('completed successfully')
  await press(page, 'transactionLeft')
  await expect(rows(page)).toHaveText([/Cancelled/])
  await press(page, 'page0')
  // The withdrawals of the other card are untouched.
  await expect(rows(page)).toHaveCount(3)
})

test('a dialog that is still closing leaves the focus with the confirmation', async ({ page }) => {
  await press(page, 'withdraw', 'continue')
  await shown(page, 'alertInput').fill('042')
  // Once the dialog has come to rest: no animation ends while the time stands still.
  await shown(page, 'alertAccept').click({ trial: true })
  const now = Date.now()
  // `Date` now gives the same time at each call while timers go on running, so an animation that
  // measures its progress by the clock can't finish.
  await page.clock.setFixedTime(now)
  await shown(page, 'alertAccept').click()
  await expect(shown(page, 'coordinate0')).toBeFocused()
  // Proves that the case is really met: the dialog is still there while the confirmation has the
  // focus.
  await expect(page.getByTestId('alertAccept')).toBeAttached()

  // A second later the animation can end. The dialog's removal must not pull the focus away.
  await page.clock.setFixedTime(now + 1000)
  await expect(page.getByTestId('alertAccept')).not.toBeAttached()
  await settled(page)
  await expect(shown(page, 'coordinate0')).toBeFocused()
})

test('a code that the bank refuses is told once, before the confirmation or after it', async ({ page, bank }) => {
  const refuse = { code: 2310, coreMessages: ['Not today'] }
  const row = `withdrawal-${bank.customer('ana').withdrawals[0]?.requestId}`

  // Refused once, before any key is asked for. The second attempt passes this step and is refused
  // at `confirm` instead.
  bank.disturb('cardless/recover', { refuse, times: 1 })
  await press(page, row, 'requestCardCode')
  await expect(page.getByRole('alertdialog')).toContainText('Not today')
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click()

  bank.disturb('cardless/recover/confirm', { refuse })
  await press(page, row, 'requestCardCode')
  await typeKey(page, bank)
  // After the key, the reason stands on the page itself, so a dialog that repeats it would be one
  // too many.
  await expect(page.getByText('Not today')).toHaveCount(1)
  await expect(page.getByRole('alertdialog')).toHaveCount(0)
})
