import type { Page } from '@playwright/test'
import { expectDashboard, logIn, settled, shown } from '../../e2e/support/steps.ts'
import type { Bank } from '../../sandbox/Bank.ts'
import { timeOfPress } from './visits.ts'

export const MOVEMENTS = 5000
export const SLOWDOWN = 4

/** Repeats the movements of the first account, with their places in the list as ids. */
export function lengthenHistory(bank: Bank) {
  const { accounts, movements } = bank.customer('ana')
  const number = accounts[0]?.number ?? ''
  const year = movements[number] ?? []
  movements[number] = Array.from({ length: Math.ceil(MOVEMENTS / year.length) }, () => year)
    .flat()
    .slice(0, MOVEMENTS)
    .map((movement, place) => ({ ...movement, id: String(place + 1) }))
}

/** Runs in the page: scrolls as a hard fling would, until the row of that place is mounted. */
async function scrollTo(list: HTMLElement, place: number) {
  const pointsPerFrame = 120
  const frames: number[] = []
  let rows = 0
  let last = await new Promise(requestAnimationFrame)
  while (!list.querySelector(`[data-testid="movement-${place}"]`)) {
    list.scrollTop += pointsPerFrame
    const time = await new Promise(requestAnimationFrame)
    frames.push(time - last)
    last = time
    rows = Math.max(rows, list.querySelectorAll('[data-testid^="movement-"]').length)
  }
  return { frames, rows }
}

/** Gives for each tenth of the list its frames' durations, the most rows mounted, and the heap at its end. */
export async function pageThrough(page: Page, bank: Bank, slowdown: number) {
  lengthenHistory(bank)
  // No finger touches the screen, which would otherwise end the session.
  bank.changeCustomer('ana', { sessionTimeout: 3_600_000 })
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
  await timeOfPress(page, 'tab-Accounts', 'movement-1')
  await settled(page)

  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  const tenths = []
  for (let tenth = 1; tenth <= 10; tenth++) {
    const scrolled = await shown(page, 'movements').evaluate(scrollTo, (tenth * MOVEMENTS) / 10)
    await devTools.send('HeapProfiler.collectGarbage')
    tenths.push({ ...scrolled, heap: (await devTools.send('Runtime.getHeapUsage')).usedSize })
  }
  return tenths
}
