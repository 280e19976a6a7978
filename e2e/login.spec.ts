/*
 * Signs customers in through the browser and checks each login twice: by what the screen shows and
 * by the requests the sandbox bank recorded. The tests steer the bank first, by holding or
 * refusing a path, then act on the page, then read the bank's log. The log holds everything since
 * the test began, so the helpers cut it at the last login before comparing. Requests may still
 * arrive after the dashboard is visible, which is why most comparisons of routes are polled.
 */
import type { Page } from '@playwright/test'
import type { Bank } from '../sandbox/Bank.ts'
import {
  answerSetupPrompt,
  expectDashboard,
  logIn,
  openLogin,
  settled,
  shown,
  submitLogin,
  typePin,
} from './support/steps.ts'
import { expect, test } from './support/test.ts'

/**
 * The order counts, because the lists are compared with toEqual. The menus stand here twice
 * because two requests go to the same path, so one missing or one too many fails the comparison.
 */
const access = ['GET app/configuration/sensitive', 'GET users/permissions', 'GET app/menus', 'GET app/menus']
/**
 * Any string passes as deviceId, but toEqual still refuses a body with a further field, such as a
 * pin next to the password.
 */
const common = { username: 'ana', deviceId: expect.any(String), language: 'PT', channel: 'INT', coreVersion: '1102' }

/** The last login and what followed it. */
function sinceLogin(bank: Bank) {
  const requests = bank.requests()
  // Needs a login in the log: without one findLastIndex gives -1, and slice(-1) would return just
  // the last request of whatever kind.
  return requests.slice(requests.findLastIndex(({ path }) => path.startsWith('login/')))
}

/** Without the accounts, which the dashboard asks for beside the others. */
const routes = (bank: Bank) =>
  sinceLogin(bank)
    .map(({ method, path }) => `${method} ${path}`)
    .filter(route => route !== 'GET accounts')
/**
 * Hidden alerts are left out, so toBeHidden passes both when the alert is gone and when it is
 * merely out of sight.
 */
const message = (page: Page) => page.getByRole('alert').filter({ visible: true })

async function saveAna(page: Page) {
  await logIn(page, 'ana', 'sandbox1', { save: true })
  await answerSetupPrompt(page, 'cancel')
  await expectDashboard(page)
}

// Runs before the hook of the PIN group below, so that group's logins get the same configuration.
test.beforeEach(({ bank }) => bank.configure({ ads: [] }))

test('a customer who is not saved gets in, and leaves nothing on the device', async ({ page, bank }) => {
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)

  await expect.poll(() => routes(bank)).toEqual(['POST login/password', ...access])
  const [login, ...later] = sinceLogin(bank)
  expect(login?.body).toEqual({ ...common, password: 'sandbox1' })
  expect(login?.authorization).toBeUndefined()
  // The Set reduces the later requests to their distinct authorizations. They must equal the
  // bank's session keys, so a request sent without one would add undefined and fail. The accounts
  // request is checked too, as sinceLogin does not filter it out.
  expect([...new Set(later.map(request => request.authorization))]).toEqual([...bank.state.sessions.keys()])

  await openLogin(page)
  await expect(shown(page, 'username')).toBeEmpty()
})

test('a saved customer registers the device, and from then on gives only the password', async ({ page, bank }) => {
  await logIn(page, 'ana', 'sandbox1', { save: true })
  await expect(page.getByRole('alertdialog')).toContainText('Configuração inicial')
  await expect(page.getByTestId('password')).toHaveValue('')
  await answerSetupPrompt(page, 'cancel')
  await expectDashboard(page)

  // The registrations wait for the key store, so they run beside the other requests.
  await expect
    .poll(() => routes(bank).filter(route => route !== 'PUT devices'))
    .toEqual(['POST login/password', ...access])
  // The deviceId comes from the login's own body, so both registrations must name the very device
  // that logged in.
  const device = { deviceId: sinceLogin(bank)[0]?.body.deviceId, publicKey: expect.stringContaining('PUBLIC KEY') }
  await expect.poll(() => bank.requests('devices').map(({ body }) => body)).toEqual([device, device])

  await openLogin(page)
  await expect(shown(page, 'profileCard')).toContainText('Olá Ana')
  await shown(page, 'password').fill('sandbox1')
  await page.keyboard.press('Enter')
  await expectDashboard(page)
  // Unlike above, PUT devices is not filtered out here: a new registration among these requests
  // would keep the list from matching.
  await expect.poll(() => routes(bank)).toEqual(['POST login/password', ...access])
})

test('a refusal is told under the password, and the next try works', async ({ page, bank }) => {
  await openLogin(page)
  await submitLogin(page, 'ana', 'wrong')
  await expect(message(page)).toHaveText('Utilizador ou palavra-passe incorretos.')
  await expect(shown(page, 'password')).toHaveValue('')
  expect(routes(bank)).toEqual(['POST login/password'])

  // The old message has to vanish on typing, before anything is sent. Otherwise the check after
  // the next refusal could pass on a message left from the previous one. Enter goes to the
  // password field because fill leaves the focus there.
  async function tryAgain() {
    await settled(page)
    await shown(page, 'password').fill('sandbox1')
    await expect(message(page)).toBeHidden()
    await page.keyboard.press('Enter')
  }

  // With times: 1 the refusal is used up by the next login, so no restore is needed before the
  // following try.
  bank.disturb('login/password', { times: 1, refuse: { status: 503, code: 2430 } })
  await tryAgain()
  await expect(message(page)).toHaveText('Serviço indisponível. Tente mais tarde')
  await expect(page.getByRole('alertdialog')).toBeHidden()

  // The three messages go to three places: "Bloqueado" into the alert, "Ligue-nos" behind the
  // error link, and "E77" is not shown there.
  bank.disturb('login/password', { times: 1, refuse: { code: 2304, coreMessages: ['Bloqueado', 'Ligue-nos', 'E77'] } })
  await tryAgain()
  await shown(page, 'errorLink').click()
  await expect(page.getByText('Ligue-nos')).toBeVisible()
  await expect(page.getByText('E77')).toBeHidden()
  await shown(page, 'transactionLeft').click()
  await expect(message(page)).toHaveText('Bloqueado')

  await tryAgain()
  await expectDashboard(page)
})

test('a slow bank gets the login once, however often it is sent', async ({ page, bank }) => {
  await openLogin(page)
  // The hold must be in place before the first click, so that the double click and the later Enter
  // all fall while the first login is unanswered.
  bank.disturb('login/password', { hold: true })
  await shown(page, 'username').fill('ana')
  await shown(page, 'password').fill('sandbox1')
  await shown(page, 'login').dblclick()
  await expect(page.getByTestId('loader')).toBeVisible()
  await shown(page, 'password').press('Enter')

  bank.restore()
  await answerSetupPrompt(page, 'cancel')
  await expectDashboard(page)
  expect(bank.requests('login/password')).toHaveLength(1)
})

test('a user who is saved for one database is added again for another', async ({ page, bank }) => {
  await saveAna(page)
  await page.reload()
  await shown(page, 'showProfiles').click()
  await shown(page, 'newUser').click()
  await submitLogin(page, 'ana', 'sandbox1', { save: true })
  await expect(message(page)).toHaveText('Este utilizador já foi adicionado')

  await shown(page, 'database').click()
  await page.getByRole('radio', { name: 'Porto - 9994' }).click()
  await expect(message(page)).toBeHidden()
  await expect
    .poll(() => bank.requests('app/configuration/startup').at(-1)?.query)
    .toEqual({ coreVersion: '9994', channel: 'INT', language: 'PT' })
  await settled(page)

  // Nothing is typed again: the form kept its entries through the refusal and the change of
  // database.
  await shown(page, 'password').press('Enter')
  await answerSetupPrompt(page, 'cancel')
  await expectDashboard(page)
  // Two logins for three submissions: the duplicate was refused without asking the bank.
  expect(bank.requests('login/password').map(({ body }) => body.coreVersion)).toEqual(['1102', '9994'])
})

test.describe('a customer with a PIN', () => {
  test.beforeEach(async ({ page, bank }) => {
    // The PIN is set before the customer logs in and is saved; openLogin then leads to the PIN
    // screen, where both tests start.
    bank.changeCustomer('ana', { pin: '2468' })
    await saveAna(page)
    await openLogin(page)
  })

  test('types it again after a wrong one', async ({ page, bank }) => {
    await typePin(page, '1111')
    await expect(message(page)).toHaveText('O PIN está incorreto.')
    await expect(shown(page, 'inputPin0')).toBeFocused()

    bank.disturb('login/pin', { hold: true })
    // Relies on the focus checked above. The first four digits, 2468, send the login; 99 arrives
    // while it is held and must neither change the PIN nor send another.
    await page.keyboard.type('246899')
    bank.restore()
    await expectDashboard(page)
    expect(bank.requests('login/pin').map(({ body }) => body)).toEqual([
      { ...common, pin: '1111' },
      { ...common, pin: '2468' },
    ])
    await expect.poll(() => routes(bank)).toEqual(['POST login/pin', ...access])
  })

  test('falls back on the password, and neither screen keeps what the other was told', async ({ page }) => {
    // Three digits are one short of a PIN, so nothing is sent and the boxes stay half filled,
    // which the return to this screen must undo.
    await typePin(page, '246')
    await shown(page, 'alternativeLogin').click()
    await shown(page, 'password').fill('wrong')
    await expect(page.getByTestId('inputPin0')).toHaveCount(0)
    await settled(page)
    await page.keyboard.press('Enter')
    await expect(message(page)).toBeVisible()
    await settled(page)

    await page.goBack()
    await expect(shown(page, 'inputPin0')).toHaveValue('')
    await expect(message(page)).toBeHidden()

    await shown(page, 'alternativeLogin').click()
    await shown(page, 'password').fill('sandbox1')
    await settled(page)
    await page.keyboard.press('Enter')
    await expectDashboard(page)
  })
})
