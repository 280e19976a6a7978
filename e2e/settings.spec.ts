/*
 * Browser tests of the settings: contacts and notices, the photo, password, confirmation key and
 * PIN, the quick balance and the saved users. Most changes run from a form through a confirmation
 * by key to a status page, which confirmByKey covers. The tests compare what the screens show with
 * the requests the bank received, listed by changes, and several reload the page to see what holds
 * at the next start.
 */
import type { Page } from '@playwright/test'
import type { Bank } from '../sandbox/Bank.ts'
import {
  answerSetupPrompt,
  answerWithKey,
  expectDashboard,
  goToLogin,
  logIn,
  press,
  settled,
  shown,
  submitLogin,
  typePin,
} from './support/steps.ts'
import { expect, test } from './support/test.ts'

test.beforeEach(({ bank }) => bank.configure({ startup: { defaultLanguage: 'EN' }, onboarding: [], ads: [] }))

/**
 * Lists the changes sent, in order, as pairs such as "PUT details" and the body. Reads are left
 * out, and so are the requests ending in /confirm, which complete a change already listed.
 */
const changes = (bank: Bank) =>
  bank
    .requests()
    .filter(({ method, path }) => method !== 'GET' && path.startsWith('users/settings') && !path.endsWith('/confirm'))
    .map(({ method, path, body }) => [`${method} ${path.replace('users/settings/', '')}`, body])

async function fill(page: Page, texts: Record<string, string>) {
  for (const [testID, text] of Object.entries(texts)) await shown(page, testID).fill(text)
}

/**
 * Logs in with the user saved on the device, turns down the setup offered after that, and presses
 * its way from the settings menu to the page wanted.
 */
async function openSettings(page: Page, ...way: string[]) {
  await logIn(page, 'ana', 'sandbox1', { save: true })
  await answerSetupPrompt(page, 'cancel')
  await expectDashboard(page)
  await press(page, 'tab-More', 'settings', ...way)
}

async function confirmByKey(page: Page, bank: Bank) {
  await answerWithKey(page, bank)
  await expect(shown(page, 'statusResult')).toContainText('success')
  // A failure text could contain "success" as well, so the word "not" is ruled out. The word
  // boundaries keep "notifications" from matching.
  await expect(shown(page, 'statusResult')).not.toContainText(/\bnot\b/)
  await settled(page)
}

test('contacts and notices change one at a time, through summary, confirmation and status', async ({ page, bank }) => {
  // Takes one change from its summary to the status page and back to the profile, where the next
  // change can start.
  async function confirm(summary: string) {
    await expect(shown(page, 'summary')).toContainText(summary)
    await press(page, 'confirm')
    await confirmByKey(page, bank)
    await page.goBack()
    await expect(shown(page, 'profilePhoto')).toBeVisible()
  }
  // Long on purpose: the summary must show the whole address, and in the profile it must not push
  // the row's icon out of view.
  const email = 'ana.sofia.das.amendoeiras.ribeiro.da.nova.morada.de.correio@example.com'
  await openSettings(page, 'profile', 'SettingsProfileEmail')
  await expect(shown(page, 'email')).toBeFocused()
  // The line break at the end is the Enter key, which sends the form.
  await page.keyboard.type(`${email}\n`)
  await expect(shown(page, 'summary').getByText(email)).toBeInViewport({ ratio: 1 })
  await confirm(email)
  await expect(shown(page, 'SettingsProfileEmail')).toContainText(email)
  await expect(shown(page, 'SettingsProfileEmail').locator('svg')).toBeInViewport()

  await press(page, 'SettingsProfilePhone', 'country')
  await page.getByRole('radio', { name: '+44 (United Kingdom)' }).click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await fill(page, { phone: '123456789' })
  await press(page, 'submit')
  // The same number appears in three forms: "44 123456789" in the summary, with a blank in front
  // in the request, and "+44 123 456 789" in the profile.
  await confirm('44 123456789')
  await expect(shown(page, 'SettingsProfilePhone')).toContainText('+44 123 456 789')

  await press(page, 'SettingsProfileObservations')
  // The field takes 20 characters, so "Call in the morning," is kept and " please" is dropped,
  // while the closing Enter still sends the form.
  await shown(page, 'observations').pressSequentially('Call in the morning, please\n')
  await confirm('Call in the morning,')

  const sms = page.getByRole('switch', { name: 'SMS notifications' })
  await sms.click()
  await confirm('Yes')
  await expect(sms).toBeChecked()

  // Each change sends only its own field, so that it can't overwrite the others.
  expect(changes(bank)).toEqual([
    ['PUT details', { email }],
    ['PUT details', { phone: ' 44 123456789' }],
    ['PUT details', { observations: 'Call in the morning,' }],
    ['PUT details', { receivesSMS: true }],
  ])
  await press(page, 'back')
  await expectDashboard(page)
})

test('a photo is kept once the bank has it', async ({ page, bank }) => {
  const photo = shown(page, 'profilePhoto').locator('img')
  async function pick() {
    await press(page, 'openPicker')
    // Listening starts before the button is pressed, because the chooser may open at once.
    const chooser = page.waitForEvent('filechooser')
    await page.getByRole('button', { name: 'Choose from gallery' }).click()
    await (await chooser).setFiles('sandbox/pictures/cards.pt.jpg')
  }
  await openSettings(page, 'profile', 'openPicker')
  await expect(page.getByRole('alertdialog')).toBeVisible()
  await settled(page)
  // Back closes only the picker; the profile stays open beneath it, as the next pick relies on
  // that.
  await page.goBack()
  await expect(page.getByRole('alertdialog')).toHaveCount(0)

  // Refused once only, so the first pick leaves no photo behind and the same pick succeeds the
  // second time.
  bank.disturb('users/settings/photo', { refuse: { code: 2306 }, times: 1 })
  await pick()
  await page.getByRole('alertdialog').getByRole('button').click()
  await expect(photo).toHaveCount(0)

  await pick()
  await expect(photo).toHaveAttribute('src', /^data:image\/png/)
  // The picture goes in as a JPEG and is shown as PNG data; the bank must hold exactly the string
  // on show.
  await expect.poll(() => bank.customer('ana').photo).toBe(await photo.getAttribute('src'))

  await press(page, 'openPicker')
  await page.getByRole('button', { name: 'Delete' }).click()
  await expect(photo).toHaveCount(0)
  await expect.poll(() => bank.customer('ana').photo).toBe('')
})

test('the new password, key and PIN hold at the next start', async ({ page, bank }) => {
  await openSettings(page, 'auth', 'SettingsAuthenticationPassword')
  await fill(page, { oldPassword: 'sandbox1', password: 'renewed1', newPassword: 'renewed1' })
  await press(page, 'confirm')
  await confirmByKey(page, bank)

  await press(page, 'transactionLeft', 'SettingsAuthenticationConfirmation')
  await fill(page, { oldConfirmation: '1234567', confirmation: '2468024', newConfirmation: '2468024' })
  await press(page, 'confirm')
  await confirmByKey(page, bank)

  // The PIN is asked for several times in a row, so each entry waits for its own question.
  // Otherwise the digits could land in the step before.
  async function enter(question: RegExp, pin: string) {
    await expect(page.getByText(question).filter({ visible: true })).toBeVisible()
    await typePin(page, pin)
  }
  await press(page, 'transactionLeft', 'SettingsAuthenticationPin', 'active')
  await enter(/the new PIN/, '2580')
  await enter(/again to confirm/, '2580')
  await press(page, 'transactionLeft', 'SettingsAuthenticationPin', 'SettingsAuthenticationPinChange')
  await enter(/the current PIN/, '2580')
  await enter(/the new PIN/, '1470')
  await enter(/again to confirm/, '1470')
  // Who closes the confirmation finds the last step ready for another try.
  await press(page, 'modalClose')
  await expect(page.getByRole('dialog')).toBeHidden()
  // The fields are empty again, but the current PIN and the new one are remembered, so only the
  // repetition has to be typed.
  await expect(shown(page, 'inputPin0')).toHaveValue('')
  await typePin(page, '1470')
  await confirmByKey(page, bank)

  // The PIN change appears twice: once for the confirmation that was closed and once for the new
  // try. Both name 2580 as the old PIN, as the first attempt had not taken effect.
  expect(changes(bank)).toEqual([
    ['PUT password', { oldPassword: 'sandbox1', newPassword: 'renewed1' }],
    ['PUT confirmation-key', { oldConfirmationKey: '1234567', newConfirmationKey: '2468024' }],
    ['POST pin', { pin: '2580' }],
    ['PUT pin', { oldPin: '2580', newPin: '1470' }],
    ['PUT pin', { oldPin: '2580', newPin: '1470' }],
  ])

  // Stands for the next start of the application: the PIN that now counts is 1470.
  await page.reload()
  await goToLogin(page)
  await typePin(page, '1470')
  await expectDashboard(page)
  // The PIN is on, so pressing the switch turns it off. The login after the logout then asks for a
  // password, which must be the renewed one.
  await press(page, 'tab-More', 'settings', 'auth', 'SettingsAuthenticationPin', 'active')
  await expect(shown(page, 'active')).not.toBeChecked()
  await press(page, 'back', 'back', 'tab-More', 'logout', 'alertAccept')

  await goToLogin(page)
  await fill(page, { password: 'renewed1' })
  await press(page, 'login')
  await expectDashboard(page)
})

test('the quick balance is switched on and another user removed, for the next start too', async ({ page, bank }) => {
  // Two users have to be saved on the device, so that ana can remove the other one.
  await logIn(page, 'moinho', 'sandbox2', { save: true })
  await answerSetupPrompt(page, 'cancel')
  await expectDashboard(page)
  await press(page, 'tab-More', 'logout', 'alertAccept', 'showProfiles', 'newUser')
  await submitLogin(page, 'ana', 'sandbox1', { save: true })
  await answerSetupPrompt(page, 'cancel')
  await expectDashboard(page)

  await press(page, 'tab-More', 'settings', 'users', 'deleteProfile')
  await page.getByRole('alertdialog').getByRole('button', { name: 'Confirm' }).click()
  // The list leaves out the user who is logged in, so it is empty although ana's profile remains,
  // as the next lines show.
  await expect(page.getByText('No more users to show')).toBeVisible()
  await press(page, 'back', 'profile')
  await expect(page.getByRole('button', { name: /^Email/ })).toBeVisible()

  await press(page, 'back', 'accounts', 'active')
  await expect.poll(() => changes(bank)).toEqual([['PUT balance', { showPreLoginBalance: true }]])
  await settled(page)
  await expect(shown(page, 'active')).toBeChecked()

  await page.reload()
  await expect(shown(page, 'profileCard')).toContainText('Ana')
  // Nobody has logged in since the reload, so this is the balance shown before login. The pattern
  // accepts both 3,482.17 and 3482,17.
  await expect(
    page
      .getByTestId('home')
      .getByText(/3,?482[.,]17/)
      .first(),
  ).toBeVisible()
})
