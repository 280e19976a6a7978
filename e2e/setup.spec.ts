/*
 * Browser tests of the setup offered after a first login with a saved user: photo, quick balance
 * and PIN, in that order. They cover the full course, the ways to pass it, refusals by the bank,
 * an ended session, the back button and a reload. Each test starts at the setup prompt, and many
 * finish with logInAgain, which shows that the customer can still get in. The bank's request log
 * tells what was really sent.
 */
import type { Page } from '@playwright/test'
import type { Bank } from '../sandbox/Bank.ts'
import { answerSetupPrompt, expectDashboard, goToLogin, logIn, settled, shown, typePin } from './support/steps.ts'
import { expect, test } from './support/test.ts'

const photo = 'sandbox/pictures/cards.pt.jpg'

const dialog = (page: Page, name: string) => page.getByRole('alertdialog', { name })
const acknowledge = (page: Page, name: string) => dialog(page, name).getByRole('button', { name: 'OK' }).click()
/**
 * Counts reads as well as changes, so an empty list means that no settings request was made at
 * all.
 */
const settingsSent = (bank: Bank) => bank.requests().filter(request => request.path.startsWith('users/settings'))

// On the photo step the header's action comes first, and the carousel's button second.
const next = (page: Page, step: string) => page.getByTestId(step).getByTestId('next').first().click()
const turnPage = (page: Page) => page.getByTestId('profileSetup').getByTestId('next').last().click()

async function logOut(page: Page) {
  await page.getByTestId('tab-More').click()
  await page.getByTestId('logout').click()
  await page.getByTestId('alertAccept').click()
}

/**
 * Fills in only the password, because the user was saved at the first login. It therefore also
 * shows that no PIN is asked for.
 */
async function logInAgain(page: Page) {
  await goToLogin(page)
  await shown(page, 'password').fill('sandbox1')
  await shown(page, 'login').click()
  await expectDashboard(page)
}

async function confirmPin(page: Page, pin: string) {
  await expect(page.getByRole('heading', { name: 'Confirmar PIN' })).toBeVisible()
  // After a wrong repetition the same step is shown again, so typing waits until it is ready for
  // new digits.
  await settled(page)
  await typePin(page, pin)
}

test.beforeEach(async ({ page, bank }) => {
  // So long that the time which a test really takes doesn't count.
  bank.changeCustomer('ana', { sessionTimeout: 3_600_000 })
  bank.configure({ ads: [] })
  await logIn(page, 'ana', 'sandbox1', { save: true })
})

test('after the whole setup the customer is greeted with photo and balances, and logs in by PIN', async ({
  page,
  bank,
}) => {
  await answerSetupPrompt(page, 'configure')
  await turnPage(page)
  await turnPage(page)
  await shown(page, 'openPicker').click()
  // The wait has to exist before the press that opens the chooser, or the event could be missed.
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: 'Escolher da galeria' }).click()
  await (await chooser).setFiles(photo)
  // The picked photo comes before the pictures on offer, and is the one on show.
  const picked = page.getByTestId('avatars').locator('[aria-hidden=true] ~ * img').first()
  await expect(picked).toHaveAttribute('src', /^data:image\/png/)
  await expect(picked).toBeInViewport({ ratio: 1 })
  // The JPEG has been turned into PNG data by now. The string is kept to compare with the request
  // to the bank and with the profile card after logout.
  const image = await picked.getAttribute('src')
  await next(page, 'profileSetup')

  await shown(page, 'activateQuickBalances').click()
  await acknowledge(page, 'Os saldos rápidos estão ativos')

  await settled(page)
  await typePin(page, '2580')
  // Both slips use the digits of 2580 in another order, so the order must count too. The first
  // entry stays remembered, and the customer needs to repeat only the confirmation.
  for (const slip of ['2508', '2850']) {
    await confirmPin(page, slip)
    await expect(page.getByText('Estes campos não coincidem')).toBeVisible()
  }
  await confirmPin(page, '2580')
  await expectDashboard(page)

  // One request per step, in the order of the steps. The single PIN request shows that the two
  // slips were never sent.
  expect(settingsSent(bank).map(({ method, path, body }) => [method, path, body])).toEqual([
    ['PUT', 'users/settings/photo', { photo: image }],
    ['PUT', 'users/settings/balance', { showPreLoginBalance: true }],
    ['POST', 'users/settings/pin', { pin: '2580' }],
  ])
  await expect.poll(() => bank.requests('devices')).toHaveLength(2)

  await logOut(page)
  // The quick balance, visible without a login, is what the second step switched on.
  await expect(page.getByTestId('home').getByText('3482,17').first()).toBeVisible()
  await expect(shown(page, 'profileCard').locator('img')).toHaveAttribute('src', String(image))
  await goToLogin(page)
  await typePin(page, '2580')
  await expectDashboard(page)
})

/**
 * The keys become the beginnings of the test titles, and each function has to lead from the setup
 * prompt to the dashboard.
 */
const waysPast = {
  'a refused prompt': (page: Page) => answerSetupPrompt(page, 'cancel'),
  async 'skipping every step'(page: Page) {
    await answerSetupPrompt(page, 'configure')
    // Each step has its own button to move on. Pressed with nothing chosen or entered, it sends
    // nothing.
    for (const step of ['profileSetup', 'quickBalanceSetup', 'setupPin']) await next(page, step)
  },
}

for (const [name, pass] of Object.entries(waysPast)) {
  test(`${name} changes nothing at the bank, and the setup is not offered again`, async ({ page, bank }) => {
    await pass(page)
    await expectDashboard(page)
    await logOut(page)
    await logInAgain(page)

    // The dashboard is already open here, so the setup prompt has had its chance to appear.
    await expect(page.getByRole('alertdialog')).toHaveCount(0)
    expect(settingsSent(bank)).toEqual([])
  })
}

test('what the bank refuses is told, does not count, and can be passed', async ({ page, bank }) => {
  // The pattern covers photo, balance and PIN, and without a number of times the refusal lasts for
  // the whole test.
  bank.disturb('users/settings/*', { refuse: { code: 2306 } })
  await answerSetupPrompt(page, 'configure')

  // Turning one page selects a picture on offer, so moving on now tries to save it. Without the
  // turn the step would just be skipped.
  await turnPage(page)
  await next(page, 'profileSetup')
  await expect(page.getByText('Não foi possível guardar a imagem')).toBeVisible()
  await shown(page, 'skipImage').click()

  await shown(page, 'activateQuickBalances').click()
  await acknowledge(page, 'Ocorreu um problema inesperado')
  await next(page, 'quickBalanceSetup')

  await typePin(page, '2580')
  await confirmPin(page, '2580')
  await expect(page.getByTestId('setupPin').getByRole('alert')).toHaveText('Não foi possível concluir a operação')
  await next(page, 'setupPin')
  await expectDashboard(page)

  await logOut(page)
  // A login by password works, so the refused PIN has not been taken up on the device either.
  await logInAgain(page)
})

test('a session that the bank has ended is told once, and the customer can log in again', async ({ page, bank }) => {
  await answerSetupPrompt(page, 'configure')
  await next(page, 'profileSetup')
  // Ended between two steps, so the next request is the one that finds out.
  bank.endSessions()
  await shown(page, 'activateQuickBalances').click()
  await acknowledge(page, 'Sessão Expirada')

  // The alert must not come back once it is acknowledged, even though the setup was cut short.
  await expect(page.getByRole('alertdialog')).toHaveCount(0)
  await logInAgain(page)
})

test('the back button offers to log out, and leaves no session behind', async ({ page, bank }) => {
  await answerSetupPrompt(page, 'configure')
  await next(page, 'profileSetup')
  await expect(page.getByTestId('quickBalanceSetup')).toBeVisible()
  // The step has to be at rest before going back, which then opens the question whether to log
  // out.
  await settled(page)
  await page.goBack()
  await page.getByTestId('alertAccept').click()

  await expect.poll(() => bank.state.sessions.size).toBe(0)
  await logInAgain(page)
})

test('a reload in the middle keeps what was done, and asks for a login', async ({ page }) => {
  await answerSetupPrompt(page, 'configure')
  await next(page, 'profileSetup')
  await shown(page, 'activateQuickBalances').click()
  await acknowledge(page, 'Os saldos rápidos estão ativos')
  // Only two digits of the PIN are entered. The reload must discard them and leave the password as
  // the way in, while the quick balance switched on before is kept.
  await typePin(page, '25')
  await page.reload()

  await expect(page.getByTestId('home').getByText('3482,17').first()).toBeVisible()
  await logInAgain(page)
})
