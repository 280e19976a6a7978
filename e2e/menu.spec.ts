/*
 * Logs in and walks through the private area: dashboard widgets, drawer, tab bar and back button.
 * What a customer is offered depends on the permissions and menus the bank returns, so the tests
 * hold, refuse or drop those requests to see the screen in between. Locators go by test id where
 * one exact element is meant, and by role or text where the test is about what a program reading
 * the page would find.
 */
import type { Page } from '@playwright/test'
import { goToLogin, logIn, settled, submitLogin } from './support/steps.ts'
import { expect, test } from './support/test.ts'

const widgets = (page: Page) => page.getByTestId(/^widget-/)
const rows = (page: Page) => page.getByTestId(/^menu-/)
// Screens may have tabs of their own.
const mainTabs = (page: Page) => page.getByRole('tablist').filter({ has: page.getByTestId('tab-More') })
const selectedTab = (page: Page) => mainTabs(page).getByRole('tab', { selected: true })
const drawer = (page: Page) => page.getByTestId('drawer')
const title = (page: Page, text: string) => page.getByRole('heading', { name: text, exact: true })

test('each customer is offered what they may use, and nothing of the one before', async ({ page, bank }) => {
  await logIn(page, 'ana', 'sandbox1')
  await expect(page.getByTestId('dashboard')).toContainText('Conta Ordenado')
  // An array makes toHaveText check the number and the order as well, so an extra widget fails the
  // test.
  await expect(widgets(page)).toHaveText([
    /Transferir/,
    /serviços/,
    /cartões/,
    /objectivos.*Novo/,
    /Levantamento/,
    /Cheques/,
  ])
  await page.getByTestId('tab-More').click()
  await page.getByTestId('menu-FOLDER23').click()
  await expect(rows(page)).toContainText(['Contas à ordem', 'Contas de Crédito', 'Finanças Pessoais'])
  await expect(page.getByTestId('menu-pending-operations')).toHaveCount(0)
  await page.getByTestId('logout').click()
  await page.getByTestId('alertAccept').click()

  // Held before the second customer logs in, so the dashboard opens while the permissions are
  // still unknown. Any widget seen then would be left over from the first customer.
  bank.disturb('users/permissions', { hold: true })
  await goToLogin(page)
  await submitLogin(page, 'moinho', 'sandbox2')
  await expect(page.getByTestId('dashboard')).toContainText('Conta Empresa')
  await expect(widgets(page)).toHaveCount(0)

  bank.restore()
  await expect(widgets(page)).toHaveText([/Transferir/, /serviços/, /Pendentes/, /cartões/, /objectivos/, /Cheques/])
  await page.getByTestId('tab-More').click()
  await expect(drawer(page)).toContainText('Moinho')
  await page.getByTestId('menu-FOLDER23').click()
  await expect(rows(page)).toContainText(['Contas à ordem', 'Operações Pendentes'])
  await expect(page.getByTestId(/^menu-(credit-accounts|personal-finances)$/)).toHaveCount(0)
})

test('the drawer, the tabs and the back button lead through the private area', async ({ page }) => {
  await logIn(page, 'ana', 'sandbox1')

  await test.step('"More" opens the drawer and selects nothing; back closes it', async () => {
    await page.getByTestId('tab-Accounts').click()
    await page.getByTestId('tab-More').click()
    await expect(drawer(page)).toBeInViewport()
    // Back must only close the drawer; the tab chosen before, "Contas", is still the selected one.
    await page.goBack()
    await expect(drawer(page)).toHaveCount(0)
    await expect(selectedTab(page)).toHaveText('Contas')
  })

  await test.step('an entry opens its screen above the tab bar, and is marked the next time', async () => {
    await page.getByTestId('tab-More').click()
    await page.getByTestId('menu-FOLDER28').click()
    await page.getByTestId('menu-scheduled-transfers').click()
    await expect(title(page, 'Transferências Agendadas')).toBeVisible()
    await expect(selectedTab(page)).toHaveText('Mais')
    await page.getByTestId('tab-More').click()
    // The drawer stays open at the end of this step, and the next step starts by clicking an entry
    // in it.
    await expect(page.getByTestId('menu-scheduled-transfers')).toHaveAttribute('aria-current', 'page')
  })

  await test.step('the exchange rates are the private ones', async () => {
    await page.getByTestId('menu-exchange-rate').click()
    await expect(title(page, 'Consulta de Câmbios')).toBeVisible()
    await expect(page.getByTestId('rate-USD')).toBeVisible()
    await settled(page)
    await expect(selectedTab(page)).toHaveText('Mais')
  })

  await test.step('back leads to the dashboard, and there asks before it logs out', async () => {
    await page.goBack()
    await expect(selectedTab(page)).toHaveText('Início')
    await page.getByTestId('widget-service-payments').click()
    // The back button waits for a screen's requests, as every touch does.
    await expect(page.getByTestId('entity-10611')).toBeVisible()
    await settled(page)
    // The wait starts before going back, as the answer could otherwise arrive before anyone
    // listens for it. It is awaited further down, so that the next back finds the dashboard with
    // its requests done.
    const accounts = page.waitForResponse(/accounts\?type=current/)
    await page.goBack()
    await expect(selectedTab(page)).toHaveText('Início')

    await accounts
    await settled(page)
    await page.goBack()
    await page.getByTestId('alertAccept').click()
    await expect(page.getByTestId('home')).toBeVisible()
  })
})

test('menus that fail to load are offered again until they come', async ({ page, bank }) => {
  // The two failures differ in length: the permissions are refused once, while the menus are
  // dropped until restore is called.
  bank.disturb('users/permissions', { refuse: { status: 500 }, times: 1 })
  bank.disturb('app/menus', { drop: true })
  await logIn(page, 'ana', 'sandbox1')
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click()
  // Menus are not requested while the permissions are missing. Dropped requests do appear in the
  // log, as the two counted below show, so an empty list means none was sent.
  expect(bank.requests('app/menus')).toEqual([])

  // This retry gets the permissions, as their one refusal is spent, and then asks for the menus,
  // which are still dropped. That leaves the second retry, in the drawer, to be tried after the
  // restore.
  await page.getByTestId('dashboardRetry').click()
  // The web front-end's menu lies at the same address.
  await expect.poll(() => bank.requests('app/menus')).toHaveLength(2)
  await page.getByTestId('tab-More').click()
  bank.restore()
  await page.getByTestId('drawerRetry').click()

  await expect(page.getByTestId('menu-checks')).toBeVisible()
  await expect(widgets(page)).toHaveCount(6)
  await expect(page.getByTestId(/Retry$/)).toHaveCount(0)
  // Both retries must use the session already open, not log in again.
  expect(bank.requests('login/password')).toHaveLength(1)
})

test('what is closed, covered or beside the screen has no second of a button for a program to find', async ({
  page,
}) => {
  // A click fails when its locator matches more than one element. A covered screen or a closed
  // drawer that still offered a button of the same name would therefore stop the test here.
  const press = (name: string) => page.getByRole('button', { name }).click()
  await logIn(page, 'ana', 'sandbox1')
  await page.getByText('Cheques').click()
  await expect(title(page, 'Cheques')).toBeVisible()
  await page.getByRole('tab', { name: 'Mais' }).click()
  await press('Posição Financeira')
  const total = page.getByText('Outros')
  await expect(total).toBeVisible()
  await page.getByRole('tab', { name: 'Ativos' }).click()
  await expect(total).toBeHidden()
  // Returns to a tab whose dashboard was covered by the Cheques screen earlier; the button must
  // again be found exactly once.
  await page.getByRole('tab', { name: 'Início' }).click()
  await press('Cheques')
  await expect(title(page, 'Cheques')).toBeVisible()
})
