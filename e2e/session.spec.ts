/*
 * Browser tests of how a session lives and ends: by idleness, in the background, at the bank,
 * through a lost connection and by logout. The page runs on a clock that the tests move forward,
 * so an hour passes at once, while the sandbox bank records heartbeats, logouts and open sessions.
 * Whatever ends the session, the customer must arrive at the home page with no dialog and no
 * dashboard left.
 */
import type { Page } from '@playwright/test'
import { goToLogin, logIn, settled, submitLogin } from './support/steps.ts'
import { expect, test } from './support/test.ts'

const MINUTE = 60_000

const expiredAlert = (page: Page) => page.getByRole('alertdialog', { name: 'Sessão Expirada' })

async function expectLoggedOut(page: Page) {
  // Waiting for the home page comes first, because the two counts of zero would also pass on a
  // page that shows nothing yet.
  await expect(page.getByTestId('home')).toBeVisible()
  await expect(page.getByRole('alertdialog')).toHaveCount(0)
  await expect(page.getByTestId('dashboard')).toHaveCount(0)
}

async function acknowledgeExpiry(page: Page) {
  await expect(expiredAlert(page)).toBeVisible()
  // The customer's name must be gone while the alert is still open, not only after it is answered.
  await expect(page.getByText('Ana Ribeiro')).toHaveCount(0)
  await expiredAlert(page).getByRole('button').click()
  await expectLoggedOut(page)
}

test.beforeEach(async ({ page, bank }) => {
  // So long that the time which a test really takes doesn't count.
  bank.changeCustomer('ana', { sessionTimeout: 60 * MINUTE })
  // Installed before the page is opened, so that the application's timers are set on the clock
  // that the tests control.
  await page.clock.install()
  await logIn(page, 'ana', 'sandbox1')
  await expect(page.getByTestId('widget-checks')).toBeVisible()
  await settled(page)
})

test('the session is kept alive while the customer is there, and ends when they are not', async ({ page, bank }) => {
  const signsOfLife = [() => page.getByTestId('tab-Accounts').click(), () => page.keyboard.press('Tab')]
  // Two signs of life, twice each, make four rounds of 30 minutes. That is 120 minutes in all,
  // double the timeout, and each round must add exactly one heartbeat.
  for (const [earlier, signOfLife] of [...signsOfLife, ...signsOfLife].entries()) {
    await signOfLife()
    await page.clock.fastForward(30 * MINUTE)
    await expect.poll(() => bank.requests('system/keep-alive')).toHaveLength(earlier + 1)
  }

  // Moving the mouse doesn't count as a sign of life. The last real one was 30 minutes ago, so 20
  // more make 50 and the session holds, and a further 10 reach the timeout of 60.
  await page.mouse.move(100, 100)
  await page.clock.fastForward(20 * MINUTE)
  await expect(page.getByTestId('tab-More')).toBeVisible()
  await page.clock.fastForward(10 * MINUTE)
  await acknowledgeExpiry(page)

  expect(bank.requests('system/keep-alive')).toHaveLength(4)
  await expect.poll(() => bank.state.sessions.size).toBe(0)
})

test('after a time in the background the clock decides, and no question stays open', async ({ page, bank }) => {
  const turn = (state: DocumentVisibilityState) =>
    page.evaluate(value => {
      // Replaces the state that the browser reports, as the page never really goes to the
      // background. Without configurable, the second call could not redefine the property.
      Object.defineProperty(document, 'visibilityState', { configurable: true, value })
      document.dispatchEvent(new Event('visibilitychange'))
    }, state)
  await page.goBack()
  await expect(page.getByTestId('alertAccept')).toBeVisible()

  await turn('hidden')
  // This moves the date without firing any timer, so only the return to the page can notice that
  // 90 minutes exceed the 60 allowed.
  await page.clock.setSystemTime(Date.now() + 90 * MINUTE)
  await turn('visible')
  await acknowledgeExpiry(page)
  expect(bank.requests('system/keep-alive')).toEqual([])
})

test('a session that the bank has ended is noticed at the next heartbeat', async ({ page, bank }) => {
  bank.endSessions()
  // A press shows that the customer is there, so a heartbeat falls due, and its refusal reveals
  // the ended session.
  await page.getByTestId('tab-More').click()
  await page.clock.fastForward(30 * MINUTE)
  await acknowledgeExpiry(page)
  // One logout is still sent, but without the token that is no longer valid.
  await expect.poll(() => bank.requests('logout').map(request => request.authorization)).toEqual([undefined])

  await goToLogin(page)
  await submitLogin(page, 'ana', 'sandbox1')
  await expect(page.getByTestId('widget-checks')).toBeVisible()
})

test('a session does not outlive a lost connection', async ({ page, context, bank }) => {
  await context.setOffline(true)
  await expect(page.getByRole('alertdialog')).toBeVisible()
  await context.setOffline(false)
  await expectLoggedOut(page)
  await expect.poll(() => bank.state.sessions.size).toBe(0)
})

test('logout asks first, leaves before the bank answers, and offers no way back in', async ({ page, bank }) => {
  const tokens = [...bank.state.sessions.keys()]
  await page.getByTestId('tab-More').click()
  await page.getByTestId('logout').click()
  await page.getByTestId('alertCancel').click()
  expect(bank.requests('logout')).toEqual([])

  // With the bank's answer held back, reaching the home page proves that the application doesn't
  // wait for it.
  bank.disturb('logout', { hold: true })
  await page.getByTestId('logout').click()
  await page.getByTestId('alertAccept').click()
  await expectLoggedOut(page)
  await expect.poll(() => bank.requests('logout').map(request => request.authorization)).toEqual(tokens)
  bank.restore()

  await page.goBack()
  // Twice the timeout passes without a heartbeat or an expiry alert, so no timer has outlived the
  // logout.
  await page.clock.fastForward(120 * MINUTE)
  await expectLoggedOut(page)
  expect(bank.requests('system/keep-alive')).toEqual([])
})
