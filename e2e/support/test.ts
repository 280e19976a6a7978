import { existsSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { test as base, expect } from '@playwright/test'
import { Bank } from '../../sandbox/Bank.ts'
import { serve } from '../../sandbox/server.ts'

export const site = resolve(process.env.WEB_EXPORT ?? 'dist/web')

// The browser's own line about a request that was refused or cut, which no page can prevent.
const FAILED_REQUEST = /^Failed to load resource/

// The bank's samples are relative to today, so every run starts at the same moment, far from midnight.
const clockAhead = Date.parse('2026-12-26T12:00Z') - Date.now()

/** Sets the clock of a page, or of the tests and their bank. It keeps running, and timers are left alone. */
function shiftClock(milliseconds: number) {
  const { now } = Date
  Date.now = () => now() + milliseconds
  globalThis.Date = new Proxy(Date, {
    construct: (real, given, heir) => Reflect.construct(real, given.length ? given : [real.now()], heir),
  })
}

shiftClock(clockAhead)

/** Every test has a bank of its own, which also serves the application: `page.goto('/')` starts it. */
export const test = base.extend<{ bank: Bank }>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads what a fixture needs from this pattern
  bank: ({}, provide) => provide(new Bank()),

  async baseURL({ bank }, provide) {
    if (!existsSync(join(site, 'index.html'))) {
      throw new Error(`There is no web build in ${site}. Make one with "npm run build:web", or set WEB_EXPORT.`)
    }
    const { url, close } = await serve(bank, { site })
    await provide(url)
    await close()
  },

  async context({ context }, provide) {
    const complaints: string[] = []
    context.on('weberror', failure => complaints.push(failure.error().stack || String(failure.error())))
    context.on('console', message => {
      const isComplaint = message.type() === 'warning' || message.type() === 'error'
      if (isComplaint && !FAILED_REQUEST.test(message.text())) complaints.push(message.text())
    })
    await context.addInitScript(shiftClock, clockAhead)
    await provide(context)
    expect(complaints, 'warnings and errors in the browser').toEqual([])
  },
})

export { expect }
