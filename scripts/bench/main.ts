import { globSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import { chromium, type Page } from '@playwright/test'
import { Bank } from '../../sandbox/Bank.ts'
import { serve } from '../../sandbox/server.ts'
import { launchOptions, NO_BROWSER } from '../chromium.ts'
import { build } from './build.ts'

const STARTS = 21

if (!launchOptions.executablePath) {
  console.error(NO_BROWSER)
  process.exit(1)
}

const application = build('src/app/index.ts', ['web', 'android'])
const empty = build('scripts/bench/empty.ts', ['web', 'android'])
const dispatch = build('scripts/bench/dispatch.ts', ['web'])
const browser = await chromium.launch(launchOptions)

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN

/** Every visit is a first one: nothing cached, nothing stored. */
async function visit<Result>(site: string, look: (page: Page, url: string) => Promise<Result>) {
  const { url, close } = await serve(new Bank(), { site })
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  page.on('pageerror', console.error)
  const result = await look(page, url)
  await page.close()
  await close()
  return result
}

async function timeToFirstScreen(page: Page, url: string) {
  await page.addInitScript(() => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector('[data-testid="home"]')) return
      observer.disconnect()
      // A timer that is set in a frame's callback fires once that frame is drawn.
      requestAnimationFrame(() => setTimeout(() => performance.mark('drawn')))
    })
    observer.observe(document, { childList: true, subtree: true })
  })
  await page.goto(url)
  const drawn = await page.waitForFunction(() => performance.getEntriesByName('drawn')[0]?.startTime, null, {
    polling: 200,
  })
  return Number(await drawn.jsonValue())
}

const kilobytes = (files: Buffer[]) => files.reduce((sum, file) => sum + file.length, 0) / 1000
const read = (site: string, pattern: string) =>
  globSync(pattern, { cwd: site }).map(file => readFileSync(join(site, file)))

function firstScripts(site: string) {
  const page = readFileSync(join(site, 'index.html'), 'utf8')
  return [...page.matchAll(/<script[^>]* src="([^"]+)"/g)].map(([, file = '']) => readFileSync(join(site, file)))
}

const sizes: Record<string, (site: string) => number> = {
  'Web, what the page loads first (kB gzip)': site => kilobytes(firstScripts(site).map(file => gzipSync(file))),
  'Web, all scripts (kB gzip)': site => kilobytes(read(site, '_expo/static/js/web/*.js').map(file => gzipSync(file))),
  'Android, Hermes bytecode (kB)': site => kilobytes(read(site, '_expo/static/js/android/*.hbc')),
}

console.log(`Starting each ${STARTS} times, in turns`)
const ownStarts = []
const emptyStarts = []
for (let count = 0; count < STARTS; count++) {
  ownStarts.push(await visit(application, timeToFirstScreen))
  emptyStarts.push(await visit(empty, timeToFirstScreen))
}
const costs = await visit(dispatch, async (page, url) => {
  await page.goto(url)
  return page.evaluate(() => dispatchCosts)
})
await browser.close()

const row = (name: string, ...cells: string[]) =>
  console.log(name.padEnd(44) + cells.map(cell => cell.padStart(13)).join(''))
const compare = (name: string, own: number, bare: number) =>
  row(name, own.toFixed(0), bare.toFixed(0), (own / bare).toFixed(2))

console.log()
row('', 'application', 'empty', 'ratio')
compare('First drawn screen (ms, median; aim: 1.5)', median(ownStarts), median(emptyStarts))
for (const [name, size] of Object.entries(sizes)) compare(name, size(application), size(empty))

console.log('\nOne dispatch through the whole chain, signed in with five saved users (ms, median; aim: 0.1)')
for (const { name, rounds } of costs) row(name, median(rounds).toFixed(4))
