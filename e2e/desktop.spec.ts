/*
 * Checks how the application behaves in a wide desktop window without touch. It must keep to a
 * phone-sized frame in the middle, let Escape close layers from the top down, and leave alone an
 * alert that needs an answer. The last test covers the page's language and where the focus stays
 * after a refused login.
 */
import { answerSetupPrompt, expectDashboard, logIn, settled, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

test.use({ viewport: { width: 1440, height: 900 }, deviceScaleFactor: 1, isMobile: false, hasTouch: false })

test("in a wide window the application, its dialogs and the bank's pictures have a phone's size", async ({
  page,
  bank,
}) => {
  // The frame is centred: (1440 - 390) / 2 = 525 and (900 - 844) / 2 = 28.
  const frame = { x: 525, y: 28, width: 390, height: 844 }
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
  expect(await page.locator('#root').boundingBox()).toEqual(frame)
  // The first request for pictures has to carry the size of the frame, not that of the window.
  // Query values are strings.
  expect(bank.requests('app/configuration/information/onboard')[0]?.query).toMatchObject({
    width: '390',
    height: '844',
  })

  await page.getByTestId('tab-More').click()
  await page.getByTestId('logout').click()
  // Polled, because a single measurement could catch the backdrop before it has its final place.
  await expect.poll(() => page.getByTestId('modalBackdrop').boundingBox()).toEqual(frame)
})

test('Escape closes the dialog over the drawer first, and then the drawer, also after a click beside them', async ({
  page,
}) => {
  // One that is sliding away is still in the page.
  const openDrawer = page.locator('[data-testid=drawer]:not([inert] *)')
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
  await page.getByTestId('tab-More').click()
  await page.getByTestId('logout').click()
  await expect(page.locator('[aria-modal=true]')).toBeVisible()

  // At x = 100 the click lands left of the frame, which begins at 525, so it touches neither the
  // dialog nor the drawer. Escape must still work after it.
  await page.mouse.click(100, 300)
  await page.keyboard.press('Escape')
  await expect(page.getByTestId('alertAccept')).toHaveCount(0)
  // The first Escape may take only the alert; the drawer has to outlast it.
  await expect(openDrawer).toHaveCount(1)
  await page.mouse.click(100, 300)
  await page.keyboard.press('Escape')
  await expect(openDrawer).toHaveCount(0)
})

test('Escape closes the photo chooser, but no alert that needs an answer', async ({ page, bank }) => {
  const dialog = page.getByRole('alertdialog')
  bank.configure({ startup: { defaultLanguage: 'EN' } })
  await logIn(page, 'ana', 'sandbox1', { save: true })
  await expect(dialog).toBeVisible()
  // Answering the prompt in the next step works only if this Escape has left it open.
  await page.keyboard.press('Escape')
  await answerSetupPrompt(page, 'configure')
  await settled(page)

  await page.getByRole('button', { name: 'Upload profile image' }).click()
  await expect(dialog).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(dialog).toHaveCount(0)
})

test("the page has the bank's language, and a wrong password leaves the focus in its field", async ({ page, bank }) => {
  bank.configure({ startup: { defaultLanguage: 'EN' } })
  await logIn(page, 'ana', 'mistyped')
  await expect(shown(page, 'password')).toHaveAttribute('aria-invalid', 'true')
  await expect(shown(page, 'password')).toBeFocused()
  await expect(page.locator('html')).toHaveAttribute('lang', 'en-GB')
})
