import { globSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import { chromium } from '@playwright/test'
import { launchOptions, NO_BROWSER } from '../chromium.ts'
import { build } from './build.ts'
import { lengthenHistory, MOVEMENTS, pageThrough, SLOWDOWN } from './paging.ts'
import { features, open, saveCustomer, timeOfPress, timesToFeatures, timeToHome } from './visits.ts'

const STARTS = 21
const LOGINS = 5

if (!launchOptions.executablePath) {
  console.error(NO_BROWSER)
  process.exit(1)
}

const application = build('src/app/index.ts', ['web', 'android'])
const empty = build('scripts/bench/empty.ts', ['web', 'android'])
const dispatch = build('scripts/bench/dispatch.ts', ['web'])
const browser = await chromium.launch(launchOptions)

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN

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

const sites = {
  application: await open(browser, application),
  empty: await open(browser, empty),
  dispatch: await open(browser, dispatch),
}
const savedCustomer = await sites.application.visit(saveCustomer)

console.log(`Starting each ${STARTS} times, in turns`)
const rounds = []
for (let count = 0; count < STARTS; count++) {
  rounds.push({
    empty: await sites.empty.visit(timeToHome),
    first: await sites.application.visit(timeToHome),
    ...(await sites.application.visit(
      async page => ({
        saved: await timeToHome(page),
        toLogin: await timeOfPress(page, 'login', 'password'),
        toUsers: await page.goBack().then(() => timeOfPress(page, 'showProfiles', 'newUser')),
      }),
      savedCustomer,
    )),
  })
}
console.log(`Opening the dashboard's features after each of ${LOGINS} logins`)
const logins = []
for (let count = 0; count < LOGINS; count++) logins.push(await sites.application.visit(timesToFeatures))
lengthenHistory(sites.dispatch.bank)
const costs = await sites.dispatch.visit(async page => {
  await page.goto('/')
  return page.evaluate(count => dispatchCosts(count), MOVEMENTS)
})
console.log(`Paging through ${MOVEMENTS} movements, slowed and at full speed`)
const paging = await sites.application.visit(page => pageThrough(page, sites.application.bank, SLOWDOWN))
const fullSpeed = await sites.application.visit(page => pageThrough(page, sites.application.bank, 1))
for (const site of Object.values(sites)) await site.close()
await browser.close()

const row = (name: string, ...cells: string[]) =>
  console.log(name.padEnd(44) + cells.map(cell => cell.padStart(13)).join(''))
const compare = (name: string, own: number, bare: number) =>
  row(name, own.toFixed(0), bare.toFixed(0), (own / bare).toFixed(2))

console.log()
row('', 'application', 'empty', 'ratio')
const emptyStart = median(rounds.map(round => round.empty))
compare('First drawn screen (ms, median; aim: 2.6)', median(rounds.map(round => round.first)), emptyStart)
compare("A saved customer's start (ms, median)", median(rounds.map(round => round.saved)), emptyStart)
for (const [name, size] of Object.entries(sizes)) compare(name, size(application), size(empty))

console.log('\nFrom a press to its drawn screen (ms, median; aim: 100)')
row('the login, which is loaded ahead', median(rounds.map(round => round.toLogin)).toFixed(0))
row('the saved users, loaded at the press', median(rounds.map(round => round.toUsers)).toFixed(0))
for (const name of Object.keys(features)) {
  row(`from the dashboard: ${name}`, median(logins.flatMap(times => times[name] ?? [])).toFixed(0))
}

console.log(
  '\nOne dispatch through the whole chain, with every feature loaded and five saved users (ms, median; aim: 0.1)',
)
for (const { name, rounds } of costs) row(name, median(rounds).toFixed(4))

console.log(`\nPaging through ${MOVEMENTS} movements with the processor slowed ${SLOWDOWN} times`)
row('', 'first tenth', 'last tenth', 'all')
const most = (values: number[]) => Math.max(...values)
type Figure = (tenths: typeof paging) => number
// The longest frame alone is chance. Rounded, since one of three refreshes takes a hair more or less than 50 ms.
const longFrames: Figure = tenths => {
  const frames = tenths.flatMap(tenth => tenth.frames)
  return (100 * frames.filter(duration => Math.round(duration) > 50).length) / frames.length
}
const stretches = (all: typeof paging, figure: Figure) =>
  [all.slice(0, 1), all.slice(-1), all].map(tenths => String(Math.round(10 * figure(tenths)) / 10))
const figures: Record<string, Figure> = {
  'Frames above 50 ms (%; aim: 0)': longFrames,
  'Frame (ms, median)': tenths => median(tenths.flatMap(tenth => tenth.frames)),
  'Rows mounted, at most': tenths => most(tenths.map(tenth => tenth.rows)),
  'Heap (MB)': tenths => most(tenths.map(tenth => tenth.heap)) / 1e6,
}
for (const [name, figure] of Object.entries(figures)) row(name, ...stretches(paging, figure))
row('Frames above 50 ms at full speed (%)', ...stretches(fullSpeed, longFrames))
