/*
 * Checks that taps coming too fast do no harm, while quick taps that are meant still count. Most
 * tests measure where a button will be, close its panel again, stop the page's clock, reopen the
 * panel and click the remembered place at a chosen moment. The place has to be measured
 * beforehand, since waiting for a button to settle would spoil the timing. Time then passes only
 * through `runFor`, until `resume` lets the clock go on, so the speed of the machine does not
 * matter.
 */
import type { Locator, Page } from '@playwright/test'
import { expectDashboard, logIn, press, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

/**
 * Gives the centre of a target once it is wholly in view and has stopped moving. A box at 100, 40
 * that is 60 wide and 20 high gives 130, 50. The result is a plain pair of numbers, so it stays
 * usable after the target has gone.
 */
async function middleOf(target: Locator) {
  await expect(target).toBeInViewport({ ratio: 1 })
  await (await target.elementHandle())?.waitForElementState('stable')
  const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 }
  return [x + width / 2, y + height / 2] as const
}

// A test's own clock lags behind the page's, and one that goes back would undo what is still moving.
const now = (page: Page) => page.evaluate(() => Date.now())

/** A little ahead, for the page's clock goes on until it hears of this. */
const stopClock = async (page: Page) => page.clock.pauseAt((await now(page)) + 30_000)

/**
 * Asks what a finger would hit at a place: the topmost element there, or its nearest ancestor with
 * a test id. Something that covers the target is therefore noticed, which a look at the target
 * alone would miss.
 */
const idAt = (page: Page, place: readonly [number, number]) =>
  page.evaluate(
    ([x, y]) => document.elementFromPoint(x, y)?.closest('[data-testid]')?.getAttribute('data-testid'),
    place,
  )

test('a double tap chooses one period, though the row scrolls another one under the finger', async ({ page, bank }) => {
  bank.configure({ startup: { defaultLanguage: 'EN' } })
  await page.setViewportSize({ width: 320, height: 568 })
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
  await press(page, 'widget-transfers')
  await shown(page, 'InputAccountSelection').fill('00412655310001')
  await press(page, 'submit', 'openModal')
  const monthly = shown(page, 'Monthly')
  const place = await middleOf(monthly)
  // A panel takes no touch at first.
  await expect.poll(() => idAt(page, place)).toBe('Monthly')

  // No machine is too slow for a double tap while the time stands still.
  await page.clock.setFixedTime(await now(page))
  // The double tap is made in two halves, because the second must wait until the row has moved
  // `Quarterly` to this place. Only the date is fixed; timers go on, so the row can still move.
  await page.mouse.click(...place)
  await expect.poll(() => idAt(page, place)).toBe('Quarterly')
  // A click count of 2 makes the browser treat this press as the second half of a double click.
  await page.mouse.down({ clickCount: 2 })
  await page.mouse.up({ clickCount: 2 })
  await expect(monthly).toHaveAttribute('aria-pressed', 'true')
})

test('a double tap on "More" opens the drawer, and one beside it only closes it, but a quick press elsewhere counts', async ({
  page,
}) => {
  // Before the session counts its time, which would jump.
  await page.clock.install()
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
  const place = await middleOf(page.getByTestId('tab-More'))
  const accounts = page.getByTestId('tab-Accounts')
  const elsewhere = await middleOf(accounts)

  await stopClock(page)
  await page.mouse.dblclick(...place)
  await expect(page.getByTestId('drawer')).toBeInViewport()
  // Puts half a second of page time between the two double taps, so that the next one is not taken
  // for a part of the first.
  await page.clock.runFor(500)
  await page.mouse.dblclick(...place)
  // It takes presses for as long as it slides over the tabs.
  await expect(page.getByTestId('drawer')).toHaveCount(0)
  // No page time is run before this press. It must count all the same, as it comes down at another
  // place than the last one.
  await page.mouse.dblclick(...elsewhere)
  await expect(accounts).toHaveAttribute('aria-selected', 'true')
})

test('a summary is not confirmed by a finger that comes down elsewhere before anybody can have read it', async ({
  page,
}) => {
  await page.clock.install()
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
  await press(page, 'widget-transfers')
  await shown(page, 'InputAccountSelection').fill('00412870510002')
  await press(page, 'submit')
  await shown(page, 'amount').fill('100')
  await press(page, 'submit', 'submit')
  const place = await middleOf(shown(page, 'confirm'))
  // The first visit to the summary only served to measure the button; the timed one starts from
  // the form again.
  await press(page, 'back')
  await expect(shown(page, 'summary')).toHaveCount(0)

  await stopClock(page)
  await shown(page, 'submit').click()
  await expect(shown(page, 'summary')).toHaveCount(1)
  // At 400 ms a tap on the button's place must be ignored, and another 200 ms show that no dialog
  // follows late. The same tap at 600 ms is taken.
  await page.clock.runFor(400)
  await page.mouse.click(...place)
  await page.clock.runFor(200)
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await page.mouse.click(...place)
  await expect(shown(page, 'coordinate0')).toBeVisible()
})

test('nor is a withdrawal cancelled by one that comes down on the panel which has just opened', async ({
  page,
  bank,
}) => {
  await page.clock.install()
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
  await press(page, 'widget-cardless-withdrawal')
  const row = page
    .getByTestId(/^withdrawal-/)
    .filter({ visible: true })
    .first()
  // The panel is opened once just to measure `cancel`, then closed and opened again under the
  // stopped clock.
  await row.click()
  const place = await middleOf(shown(page, 'cancel'))
  await press(page, 'modalClose')
  await expect(page.getByRole('dialog')).toHaveCount(0)

  await stopClock(page)
  await row.click()
  await expect(page.getByRole('dialog')).toHaveCount(1)
  await page.clock.runFor(400)
  await page.mouse.click(...place)
  // The steps from here on wait for the page, which needs its time to run again.
  await page.clock.resume()
  await press(page, 'modalClose')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  // The proof lies with the bank: had the early tap counted, a DELETE would be among its requests.
  expect(bank.requests().filter(({ method }) => method === 'DELETE')).toEqual([])
})

test('a mere choice is taken as soon as its panel stands still', async ({ page }) => {
  await page.clock.install()
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
  await press(page, 'widget-cardless-withdrawal', 'withdraw', 'cardlessWithdrawal')
  const place = await middleOf(shown(page, 'cardlessWithdrawal-0'))
  // Closes the panel with another choice than the measured one, which is left for the timed tap.
  await press(page, 'cardlessWithdrawal-1')
  await expect(page.getByRole('dialog')).toHaveCount(0)

  await stopClock(page)
  await shown(page, 'cardlessWithdrawal').click()
  await expect(page.getByRole('dialog')).toHaveCount(1)
  // At 250 ms the tap already counts, sooner than the 400 ms at which the tests above expect
  // theirs to be ignored.
  await page.clock.runFor(250)
  await page.mouse.click(...place)
  await page.clock.resume()
  await expect(shown(page, 'cardlessWithdrawal')).toHaveText('10,00')
})
