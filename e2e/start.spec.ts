/*
 * Browser tests of the start of the application, from the first request to the slideshow or the
 * login. A start reads the remote configuration, then the bank's startup data, then the pictures,
 * and each test holds, breaks or refuses one of these to see what the customer is told and how to
 * go on. The order of the bank's logged requests shows how far a start came.
 */
import { expectDashboard, goToLogin, shown, submitLogin } from './support/steps.ts'
import { expect, test } from './support/test.ts'

const STARTUP = 'app/configuration/startup'
const ONBOARD = 'app/configuration/information/onboard'

test.describe('on a screen of three pixels to the point', () => {
  // 360 by 640 points at three pixels each make the 1080 by 1920 that the request for pictures
  // must carry.
  test.use({ viewport: { width: 360, height: 640 }, deviceScaleFactor: 3 })

  test("a first start shows the brand, then the bank's pictures in its language, then the login", async ({
    page,
    bank,
  }) => {
    bank.configure({ startup: { defaultLanguage: 'EN' } })
    // Keeps the startup answer back until restore, so the brand and the loader can be observed in
    // between.
    bank.disturb(STARTUP, { hold: true })
    await page.goto('/')
    // A slow bank must not leave the customer before a splash screen that says nothing.
    await expect(page.locator('#splash')).toHaveCount(0)
    await expect(page.getByTestId('brand')).toBeVisible()
    await expect(page.getByTestId('loader')).toBeVisible()
    bank.restore()

    // The pictures move on by themselves, and a slow machine may miss one.
    await expect(page.getByRole('tab', { name: /Page [23] of 3/, selected: true })).toBeVisible()
    // The order matters: the language sent with the last request comes from the startup answer, so
    // the pictures can't be asked for earlier.
    expect(bank.requests().map(({ path, query }) => [path, new URLSearchParams(query).toString()])).toEqual([
      ['remote-config', expect.any(String)],
      [STARTUP, 'coreVersion=1102&channel=INT'],
      [ONBOARD, 'width=1080&height=1920&channel=INT&language=EN'],
    ])

    await page.getByRole('button', { name: 'Login' }).click()
    await expect(shown(page, 'username')).toBeVisible()
    await page.goBack()
    await expect(shown(page, 'slideshow')).toBeVisible()
  })
})

test('an unreadable configuration is told and tried again; later the last one read serves', async ({ page, bank }) => {
  const failure = page.getByRole('alert').filter({ hasText: 'Não foi possível iniciar' })
  // JSON that breaks off in the middle: the text arrives but can't be parsed, and the startup
  // request must not follow.
  bank.configure({ remoteText: '{"api":' })
  await page.goto('/')
  await expect(failure).toBeVisible()
  expect(bank.requests(STARTUP)).toEqual([])

  bank.configure({ remoteText: undefined })
  await page.getByRole('button', { name: 'Tentar novamente' }).click()
  await expect(shown(page, 'slideshow')).toBeVisible()

  // The configuration read a moment ago has to be kept across the reload, as it can't be fetched
  // now.
  bank.disturb('remote-config', { drop: true })
  await page.reload()
  await expect(shown(page, 'slideshow')).toBeVisible()
})

test('an unreachable bank is told, and both a new try and the login lead on', async ({ page, bank }) => {
  const notice = page.getByRole('alert').filter({ hasText: 'Não foi possível contactar o banco.' })
  bank.disturb('app/*', { drop: true })
  await page.goto('/')
  await expect(notice).toBeVisible()
  // The pictures are asked for even though the startup request failed, and only once.
  await expect.poll(() => bank.requests(ONBOARD)).toHaveLength(1)

  bank.restore()
  await page.getByRole('button', { name: 'Tentar novamente' }).click()
  await expect(shown(page, 'slideshow')).toBeVisible()
  await expect(notice).toBeHidden()

  // Only the first startup request after the reload is refused, and the login must work without
  // pressing for a new try.
  bank.disturb(STARTUP, { refuse: { status: 503, code: 2430 }, times: 1 })
  await page.reload()
  await expect(notice).toBeVisible()
  await goToLogin(page)
  await submitLogin(page, 'ana', 'sandbox1')
  await expectDashboard(page)
})

test('an outdated application leads only to the store', async ({ page, context, bank }) => {
  // Set on the context and not on the page, because the store opens in a page of its own.
  await context.route('https://example.com/**', route => route.fulfill({ body: 'store' }))
  bank.configure({ remote: { minVersion: 99_00_00 } })
  await page.goto('/')
  const dialog = page.getByRole('alertdialog', { name: 'Atualização da aplicação' })
  await expect(dialog).toBeVisible()
  // Neither Escape nor the back button may close the dialog; the press on its button below depends
  // on that.
  await page.keyboard.press('Escape')
  await page.goBack()

  const store = context.waitForEvent('page')
  await dialog.getByRole('button', { name: 'Atualizar' }).click()
  await expect(await store).toHaveURL('https://example.com/ios')
  await expect(dialog).toBeVisible()
  // Nothing beyond the configuration was requested, so an outdated application never gets as far
  // as the bank's startup data.
  expect(bank.requests().map(({ path }) => path)).toEqual(['remote-config'])
})
