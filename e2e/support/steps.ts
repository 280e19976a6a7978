import { readFile } from 'node:fs/promises'
import type { Locator, Page } from '@playwright/test'
import type { Bank } from '../../sandbox/Bank.ts'
import { expect } from './test.ts'

/** The screens under the top one stay in the page, hidden, and may use the same test id. */
export const shown = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true })

/** Waits until no request holds the screen. The loader takes every key as well as every touch. */
export const settled = (page: Page) => expect(shown(page, 'loader')).toHaveCount(0)

/** Starts the application and opens its login: the new user's form, or the saved customer's password or PIN. */
export async function openLogin(page: Page) {
  await page.goto('/')
  await goToLogin(page)
}

/** The same from the first screen of a running application, as after a logout. */
export async function goToLogin(page: Page) {
  // The onboarding's pictures replace the plain link with a button of their own.
  const home = page.getByTestId('home')
  await home.getByTestId('login').or(home.getByTestId('header')).filter({ visible: true }).click()
  await expect(shown(page, 'password').or(shown(page, 'inputPin0'))).toBeVisible()
  await settled(page)
}

/** Fills in and sends the new user's form, which must be open. */
export async function submitLogin(page: Page, user: string, password: string, { save = false } = {}) {
  await shown(page, 'username').fill(user)
  await shown(page, 'password').fill(password)
  await shown(page, 'anonymous').setChecked(save)
  await shown(page, 'login').click()
}

/**
 * Starts the application and logs in as a new user. Without `save` that leads to the dashboard; with it, to the setup
 * prompt, which `answerSetupPrompt` answers. Expired credentials come before either.
 */
export async function logIn(page: Page, user: string, password: string, { save = false } = {}) {
  await openLogin(page)
  await submitLogin(page, user, password, { save })
}

export async function answerSetupPrompt(page: Page, answer: 'configure' | 'cancel') {
  const name = answer === 'cancel' ? /^Cancel/ : /^Configur/
  await page.getByRole('alertdialog').getByRole('button', { name }).click()
}

export async function typePin(page: Page, pin: string) {
  await shown(page, 'inputPin0').click()
  await page.keyboard.type(pin)
}

export async function expectDashboard(page: Page) {
  await expect(page.getByTestId('dashboard')).toBeVisible()
  await settled(page)
}

/** Presses one after the other, each when no request holds the screen. */
export async function press(page: Page, ...testIDs: string[]) {
  for (const testID of testIDs) {
    await settled(page)
    await shown(page, testID).click()
  }
  await settled(page)
}

/** Through the drawer, by menu ids: the entry's folder, if it has one, and the entry. */
export const openMenuEntry = (page: Page, ...ids: string[]) => press(page, 'tab-More', ...ids.map(id => `menu-${id}`))

/** Answers the open question for the confirmation key without touching a box, as the first one has the focus. */
export async function answerWithKey(page: Page, bank: Bank) {
  await expect(shown(page, 'coordinate0')).toBeFocused()
  await settled(page)
  await page.keyboard.type([...(bank.answers().confirmationKey ?? '')].join(''))
  await expect(shown(page, 'statusResult')).toBeVisible()
  await settled(page)
}

/** From a summary to its status. */
export async function confirmWithKey(page: Page, bank: Bank) {
  await press(page, 'confirm')
  await answerWithKey(page, bank)
}

/** Presses a button that brings a document, and gives the name under which the browser saves it. */
export async function downloadPdf(button: Locator) {
  const coming = button.page().waitForEvent('download')
  await button.click()
  const download = await coming
  expect(await readFile(await download.path(), 'latin1')).toMatch(/^%PDF/)
  return download.suggestedFilename()
}
