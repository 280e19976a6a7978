/*
 * Checks the first screen as saved customers see it before they log in: greeting, photo,
 * advertising and balances, and the list in which users are switched and removed. Users are saved
 * by logging in with `save`, and a reload then starts the application with only what the browser
 * has stored. The language isn't configured here, hence the Portuguese texts.
 */
import type { Page } from '@playwright/test'
import { expectDashboard, logIn, settled, shown, submitLogin } from './support/steps.ts'
import { expect, test } from './support/test.ts'

const WELCOME = 'users/welcome'
const photo = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7'

// With all of this known to the bank, a saved login has no setup to go through.
test.beforeEach(({ bank }) => {
  for (const customer of ['ana', 'moinho'] as const) {
    bank.changeCustomer(customer, { pin: '1234', showPreLoginBalance: true, photo })
  }
})

/**
 * The button is sought inside the user's own profile, as each profile has one. The id is the user
 * name followed by 1102.
 */
async function removeUser(page: Page, userId: string, answer: 'Confirmar' | 'Cancelar') {
  await page.getByTestId(`profile-${userId}`).getByTestId('deleteProfile').click()
  await page.getByRole('alertdialog').getByRole('button', { name: answer }).click()
}

test('a saved customer is greeted with advertising and the balances of the moment', async ({ page, bank }) => {
  await logIn(page, 'ana', 'sandbox1', { save: true })
  await expectDashboard(page)
  await page.reload()

  await page.getByRole('dialog', { name: 'Publicidade' }).getByTestId('closeAds').click()
  await expect(shown(page, 'profileCard')).toContainText('Olá Ana')
  await expect(page.getByText('3482,17')).toBeInViewport()
  // The third account is on another page of the balances, so it is looked for in the viewport only
  // after the switch.
  await page.getByRole('tab', { name: 'Página 3 de 3' }).click()
  await expect(page.getByText('845,00USD')).toBeInViewport()

  const [deviceId] = Object.keys(bank.customer('ana').devices)
  // Exactly one request is expected, its parameters in this order and without authorization, since
  // nobody has logged in since the reload.
  expect(bank.requests(WELCOME).map(({ query, authorization }) => [Object.entries(query), authorization])).toEqual([
    [Object.entries({ channel: 'INT', coreVersion: '1102', username: 'ana', deviceId }), undefined],
  ])

  await shown(page, 'login').click()
  await expect(shown(page, 'inputPin0')).toBeVisible()
  // Coming back from the login must not bring up the advertising a second time.
  await page.goBack()
  await expect(shown(page, 'balances')).toBeVisible()
  await expect(page.getByTestId('closeAds')).toBeHidden()
})

test('switching and removing saved users leaves nothing of one under another', async ({ page, bank }) => {
  const home = page.getByTestId('home')
  bank.configure({ ads: [] })
  await logIn(page, 'ana', 'sandbox1', { save: true })
  await expectDashboard(page)
  // Ana loses her photo while the other customer keeps his, so an avatar under her name could only
  // be his.
  bank.changeCustomer('ana', { photo: '' })
  await page.reload()
  await expect(home).toContainText('Conta Ordenado')
  await shown(page, 'showProfiles').click()
  await shown(page, 'newUser').click()
  await submitLogin(page, 'moinho', 'sandbox2', { save: true })
  await expectDashboard(page)
  await page.reload()
  await expect(home).toContainText('Conta Empresa')

  // While the reply is held, whatever is on show beside her name can't come from it, so leftovers
  // of the previous user would be seen.
  bank.disturb(WELCOME, { hold: true })
  await shown(page, 'showProfiles').click()
  await page.getByRole('button', { name: /^Ana Ribeiro/ }).click()
  await expect(home).toContainText('Olá Ana')
  await expect(home).not.toContainText(/Moinho|EUR/)
  await expect(home.getByTestId('avatarImage')).toHaveCount(0)
  bank.restore()
  await expect(home).toContainText('Conta Ordenado')

  await shown(page, 'showProfiles').click()
  await removeUser(page, 'moinho1102', 'Cancelar')
  await removeUser(page, 'ana1102', 'Confirmar')
  // The list demands exactly one profile, which proves both answers: the cancelled removal kept
  // its user, and the confirmed one didn't.
  await expect(page.getByTestId('selectProfile')).toHaveText([/Moinho Novo.*Empresa/])
  await shown(page, 'back').click()
  await expect(home).toContainText('Conta Empresa')
  await expect(home).not.toContainText(/Ana|Ordenado/)

  // Shows that the removal was stored and not just taken off the screen.
  await page.reload()
  await shown(page, 'showProfiles').click()
  await settled(page)
  await expect(page.getByTestId('selectProfile')).toHaveCount(1)
  // Counted before the last user goes: the slideshow must then appear without another such
  // request.
  const starts = bank.requests('remote-config').length
  await removeUser(page, 'moinho1102', 'Confirmar')
  await shown(page, 'back').click()
  await expect(shown(page, 'slideshow')).toBeVisible()
  expect(bank.requests('remote-config')).toHaveLength(starts)
})
