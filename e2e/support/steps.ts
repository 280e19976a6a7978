import type { Page } from '@playwright/test'
import type { Bank } from '../../sandbox/Bank.ts'
import { expect } from './test.ts'

/** The screens under the top one stay in the page, hidden, and may use the same test id. */
export const shown = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true })

/** Waits until no request holds the screen. The loader takes every key as well as every touch. */
export const settled = (page: Page) => expect(shown(page, 'loader')).toHaveCount(0)

export async function press(page: Page, ...testIDs: string[]) {
  for (const testID of testIDs) {
    await settled(page)
    await shown(page, testID).click()
  }
}

/** Answers the confirmation that is opening with the positions of the key, and waits for the order's status. */
export async function answerWithKey(page: Page, bank: Bank) {
  await expect(page.getByRole('dialog').locator('input').first()).toBeFocused()
  await page.keyboard.type([...(bank.answers().confirmationKey ?? [])].join(''))
  await expect(shown(page, 'statusResult')).toBeVisible()
}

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
