/*
 * Follows a customer whose password or confirmation key has expired from the login, through the
 * forced change, to the dashboard or out of the session. `logInExpired` prepares the customer and
 * reaches the form, `change` fills and sends it, and `answer` types what the bank expects for a
 * confirmation step. The three run in that order, and each leaves it to its caller to check the
 * outcome. Refusals, held requests, failed downloads and ended sessions are put in between, and
 * the bank's records show what was really sent.
 */
import type { Page } from '@playwright/test'
import type { Bank } from '../sandbox/Bank.ts'
import type { Customer } from '../sandbox/customers.ts'
import { answerSetupPrompt, expectDashboard, goToLogin, logIn, settled, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

const PASSWORD = 'users/settings/password'
const CONFIRM = `${PASSWORD}/confirm`

test.beforeEach(({ bank }) => bank.configure({ startup: { defaultLanguage: 'EN' }, onboarding: [] }))

/**
 * The customer has to be changed before the login, which is where the expiry shows. `customer` is
 * spread last, so a test can switch the expired password off and expire the key instead.
 */
async function logInExpired(page: Page, bank: Bank, customer: Partial<Customer>, { save = false } = {}) {
  bank.changeCustomer('ana', { passwordExpired: true, ...customer })
  await logIn(page, 'ana', 'sandbox1', { save })
  await expect(page.getByRole('heading', { name: /has expired/ })).toBeVisible()
  await settled(page)
}

/**
 * Sends the form with Enter from its last field and returns without waiting for a result. Both new
 * fields get the same value, so a mismatch never occurs here.
 */
async function change(page: Page, oldValue = 'sandbox1', newValue = 'renewed1') {
  await shown(page, 'oldValue').fill(oldValue)
  await shown(page, 'newValue').fill(newValue)
  await shown(page, 'repeatNewValue').fill(newValue)
  await settled(page)
  await shown(page, 'repeatNewValue').press('Enter')
}

/**
 * The key and the card share the same first box, so only the title tells these two steps apart.
 */
const steps = {
  confirmationKey: { title: 'Confirmation key', firstBox: 'coordinate0' },
  coordinatesCard: { title: 'Coordinate card', firstBox: 'coordinate0' },
  otp: { title: 'Security code', firstBox: 'inputPin0' },
}

/** Types the answer of a step without touching a box, as its first one has the focus. */
async function answer(page: Page, bank: Bank, step: keyof typeof steps, { wrong = false } = {}) {
  // Names match loosely by default: without `exact`, "Confirmation key" would also be found in
  // "Your confirmation key has expired".
  await expect(page.getByRole('heading', { name: steps[step].title, exact: true })).toBeVisible()
  await expect(shown(page, steps[step].firstBox)).toBeFocused()
  // The bank may not have an answer ready when the step appears, as with a code that is still
  // being sent.
  await expect.poll(() => bank.answers()[step]).toBeDefined()
  await settled(page)
  const right = [...(bank.answers()[step] ?? '')]
  // A wrong answer raises each digit by one and turns 9 into 0, so 290 becomes 301. It has the
  // right length but is wrong in every box.
  await page.keyboard.type(right.map(digit => (wrong ? (Number(digit) + 1) % 10 : digit)).join(''))
}

for (const type of ['confirmationKey', 'coordinatesCard', 'otp', 'validationOnly'] as const) {
  test(`an expired password is changed with ${type} alone`, async ({ page, bank }) => {
    await logInExpired(page, bank, { confirmationTypes: [type] })
    await change(page)
    // `validationOnly` has no step to answer, so the change goes through at once.
    if (type !== 'validationOnly') await answer(page, bank, type)

    await expectDashboard(page)
    expect(bank.customer('ana').password).toBe('renewed1')
    expect(bank.requests(CONFIRM)).toHaveLength(1)
    expect(bank.requests('otp')).toHaveLength(type === 'otp' ? 1 : 0)
  })
}

test('an expired key: a refusal empties the form, a question of the bank leaves it as typed', async ({
  page,
  bank,
}) => {
  await logInExpired(page, bank, { passwordExpired: false, confirmationKeyExpired: true })
  const refusal = page.getByText('The current value is wrong.').filter({ visible: true })
  // `change` fills the form anew each time, so the empty field after the second guess shows that a
  // repeated refusal clears it too.
  for (const guess of ['0000000', '1111111']) {
    await change(page, guess, '2468024')
    await expect(refusal).toBeVisible()
    await expect(shown(page, 'newValue')).toHaveValue('')
  }

  // With the right key the bank asks for a confirmation. Closing that dialog is no refusal, so the
  // typed values stay.
  await change(page, '1234567', '2468024')
  await shown(page, 'modalClose').click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(shown(page, 'newValue')).toHaveValue('2468024')
  await expect(page.getByRole('alert')).toBeHidden()

  // The form is sent again without any typing, which works only because its values were kept.
  await shown(page, 'confirm').click()
  await answer(page, bank, 'confirmationKey')
  await expectDashboard(page)
  expect(bank.customer('ana').confirmationKey).toBe('2468024')
})

test('both expired: every step in turn, first wrong, then right, and one offer of the setup', async ({
  page,
  bank,
}) => {
  const asked = ['confirmationKey', 'coordinatesCard', 'otp'] as const
  const customer = { confirmationKeyExpired: true, confirmationTypes: [...asked, 'validationOnly' as const] }
  await logInExpired(page, bank, customer, { save: true })
  await change(page)
  // Only the card is answered wrongly, yet the code is still asked for; the refusal comes after
  // the last step, and a retry starts again from the first.
  for (const step of asked) await answer(page, bank, step, { wrong: step === 'coordinatesCard' })
  await expect(page.getByRole('dialog')).toContainText('Invalid authentication credentials')
  await shown(page, 'retry').click()
  for (const step of asked) await answer(page, bank, step)

  await expect(page.getByRole('heading', { name: 'Your confirmation key has expired' })).toBeVisible()
  await expect(page.getByRole('alert')).toBeHidden()
  await change(page, '1234567', '2468024')
  for (const step of asked) await answer(page, bank, step)

  await answerSetupPrompt(page, 'cancel')
  await expectDashboard(page)
  await expect(page.getByRole('alertdialog')).toBeHidden()
  expect(bank.customer('ana')).toMatchObject({ password: 'renewed1', confirmationKey: '2468024' })
  // A code is typed in three rounds, but only two are requested, so one code has to serve two
  // rounds.
  expect(bank.requests('otp')).toHaveLength(2)
})

test('a code that was refused, or has run out while the phone slept, is asked for again', async ({ page, bank }) => {
  await page.clock.install()
  await logInExpired(page, bank, { confirmationTypes: ['otp'] })
  // Refuses just the first request for a code; the next one goes through.
  bank.disturb('otp', { refuse: { code: 2310 }, times: 1 })
  await change(page)
  await expect(page.getByText('The code could not be sent.')).toBeVisible()
  await shown(page, 'requestOTP').click()
  await expect(shown(page, 'requestOTP')).toBeDisabled()
  await expect.poll(() => bank.answers().otp).toBeDefined()
  await settled(page)

  // The bank and the page keep separate clocks, so both are moved by the same 121 seconds.
  // `fastForward` fires due timers at most once, as on a phone that wakes up, where `runFor` would
  // play through all of them.
  bank.passTime(121_000)
  await page.clock.fastForward(121_000)
  await expect(page.getByText('The code has expired. Request a new one.')).toBeVisible()
  // Types the code that has run out; the retry that follows shows that it was not accepted.
  await answer(page, bank, 'otp')
  await shown(page, 'retry').click()

  await shown(page, 'requestOTP').click()
  // Three requests: the refused one, the one that ran out and the new one.
  await expect.poll(() => bank.requests('otp')).toHaveLength(3)
  await answer(page, bank, 'otp')
  await expectDashboard(page)
})

test('a held change and a held answer go out once, whatever is pressed meanwhile', async ({ page, bank }) => {
  await logInExpired(page, bank, {})
  // The pattern also covers the confirmation path, which begins with the same text.
  bank.disturb(`${PASSWORD}*`, { hold: true })
  await change(page)
  // Waits until the held request has reached the bank; only then do further presses test for a
  // second one.
  await expect.poll(() => bank.requests(PASSWORD)).toHaveLength(1)
  await page.keyboard.press('Enter')
  // A real click would wait for the button to become clickable, so the event is sent to it
  // directly.
  await shown(page, 'confirm').dispatchEvent('click')
  bank.restore()

  bank.disturb(CONFIRM, { hold: true })
  await answer(page, bank, 'confirmationKey')
  await expect.poll(() => bank.requests(CONFIRM)).toHaveLength(1)
  // Editing, sending, closing and going back are all tried while the answer is held, and the step
  // must still be on show afterwards.
  for (const key of ['Backspace', '1', '2', 'Enter', 'Escape']) await page.keyboard.press(key)
  await shown(page, 'modalClose').dispatchEvent('click')
  await page.goBack()
  await expect(shown(page, 'coordinate0')).toBeVisible()
  bank.restore()

  await expectDashboard(page)
  expect([PASSWORD, CONFIRM, 'logout'].map(path => bank.requests(path).length)).toEqual([1, 1, 0])
})

test('a selector that fails to download costs one attempt, not the application', async ({ page, bank }) => {
  // Aborts the first two downloads that match; later ones go through.
  await page.route(/ConfirmationsSelector/, route => route.abort(), { times: 2 })
  await logInExpired(page, bank, {})
  await change(page)
  await page.getByRole('alertdialog').getByRole('button').click()

  // The form is still filled in after the alert, so pressing `confirm` is enough for the second
  // attempt.
  await shown(page, 'confirm').click()
  await answer(page, bank, 'confirmationKey')
  await expectDashboard(page)
})

const waysBack = {
  arrow: (page: Page) => shown(page, 'back').click(),
  button: (page: Page) => page.goBack(),
}

for (const [way, goBack] of Object.entries(waysBack)) {
  test(`leaving half-way by the back ${way} ends the session`, async ({ page, bank }) => {
    // Without confirmation types the password is changed at once, and the test stops half-way, at
    // the expired key.
    await logInExpired(page, bank, { confirmationKeyExpired: true, confirmationTypes: [] })
    await change(page)
    await expect(page.getByRole('heading', { name: 'Your confirmation key has expired' })).toBeVisible()
    await settled(page)

    await goBack(page)
    await expect(page.getByTestId('home')).toBeVisible()
    // The page may show the home screen before the logout has reached the bank, hence the polling.
    await expect.poll(() => bank.state.sessions.size).toBe(0)
    expect(bank.requests('logout')).toHaveLength(1)
  })
}

test('a session that the bank has ended is told of, and the login is open again', async ({ page, bank }) => {
  await logInExpired(page, bank, {})
  await change(page)
  await expect(shown(page, 'coordinate0')).toBeVisible()
  // The session ends while the confirmation step is open, so the answer is the first thing sent
  // without one.
  bank.endSessions()
  await answer(page, bank, 'confirmationKey')

  await expect(page.getByRole('alertdialog')).toContainText('Session expired')
  await expect(page.getByTestId('modalClose')).toHaveCount(0)
  await page.getByRole('alertdialog').getByRole('button').click()
  await goToLogin(page)
  await expect(page.getByRole('alert')).toBeHidden()
})
