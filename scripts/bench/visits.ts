import type { Browser, BrowserContext, Page } from '@playwright/test'
import { answerSetupPrompt, expectDashboard, logIn, press, settled, shown } from '../../e2e/support/steps.ts'
import { Bank } from '../../sandbox/Bank.ts'
import { serve } from '../../sandbox/server.ts'

type Stored = Awaited<ReturnType<BrowserContext['storageState']>>

/** How long a customer looks at a screen before pressing anything. A faster press would count as a double tap's. */
const GLANCE = 500

/** Serves an export beside a bank of its own. No visit finds anything cached, nor anything stored unless it is given. */
export async function open(browser: Browser, site: string) {
  const bank = new Bank()
  // Advertising would cover what is to be pressed.
  bank.configure({ ads: [] })
  const { url, close } = await serve(bank, { site })

  async function visit<Result>(look: (page: Page) => Promise<Result>, storageState?: Stored) {
    const page = await browser.newPage({ baseURL: url, viewport: { width: 390, height: 844 }, storageState })
    page.on('pageerror', console.error)
    const result = await look(page)
    await page.close()
    return result
  }
  return { bank, visit, close }
}

/** Gives what the phone of a customer who has logged in once has stored. */
export async function saveCustomer(page: Page) {
  await logIn(page, 'ana', 'sandbox1', { save: true })
  await page.getByRole('alertdialog').waitFor()
  await page.waitForTimeout(GLANCE)
  await answerSetupPrompt(page, 'cancel')
  await expectDashboard(page)
  return page.context().storageState()
}

/** Runs in the page: once a new element with that test id is drawn, sets a mark of that name and says so. */
function markWhenDrawn(testID: string) {
  const find = () => [...document.querySelectorAll(`[data-testid="${testID}"]`)]
  const before = find()
  performance.clearMarks(testID)
  const observer = new MutationObserver(() => {
    if (find().every(element => before.includes(element))) return
    observer.disconnect()
    // A timer that is set in a frame's callback fires once that frame is drawn.
    requestAnimationFrame(() => setTimeout(() => console.debug(performance.mark(testID).name)))
  })
  observer.observe(document, { childList: true, subtree: true })
}

/** Listens rather than asks: a question would load the test runner's own script into the start that is being timed. */
const untilDrawn = (page: Page, testID: string) => page.waitForEvent('console', message => message.text() === testID)

const timeOfMark = (page: Page, mark: string) =>
  page.evaluate(name => performance.getEntriesByName(name).at(-1)?.startTime ?? Number.NaN, mark)

export async function timeToHome(page: Page) {
  await page.addInitScript(markWhenDrawn, 'home')
  await Promise.all([untilDrawn(page, 'home'), page.goto('/')])
  return timeOfMark(page, 'home')
}

/** From the release of `control` until `awaited` is drawn; both are test ids. */
export async function timeOfPress(page: Page, control: string, awaited: string) {
  await settled(page)
  await page.waitForTimeout(GLANCE)
  await page.evaluate(markWhenDrawn, awaited)
  await page.evaluate(() =>
    addEventListener('pointerup', () => performance.mark('released'), { capture: true, once: true }),
  )
  await Promise.all([untilDrawn(page, awaited), shown(page, control).click()])
  return (await timeOfMark(page, awaited)) - (await timeOfMark(page, 'released'))
}

/** By name: what is pressed on the dashboard, and something of the first frame that the feature itself draws. */
export const features = {
  transfers: ['widget-transfers', 'schedules'],
  payments: ['widget-service-payments', 'accountBanner'],
  cards: ['widget-cards', 'cover'],
  'goal savings': ['widget-goal-savings', 'savingsTotal'],
  'cardless withdrawals': ['widget-cardless-withdrawal', 'withdrawals'],
  cheques: ['widget-checks', 'parallaxForeground'],
  accounts: ['tab-Accounts', 'parallaxForeground'],
  agenda: ['tab-ScheduledPayment', 'cover'],
} as const

/** Logs in and opens each feature for the first time. Gives the times by its name. */
export async function timesToFeatures(page: Page) {
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
  const times: Record<string, number> = {}
  for (const [name, [control, awaited]] of Object.entries(features)) {
    times[name] = await timeOfPress(page, control, awaited)
    await press(page, 'tab-Dashboard')
  }
  return times
}
