import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { connect } from 'node:net'
import { dirname } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { styleText } from 'node:util'
import { renderUnicodeCompact } from 'uqr'
import { Bank } from '../sandbox/Bank.ts'
import { describeCustomers } from '../sandbox/customers.ts'
import { serve } from '../sandbox/server.ts'
import { EXPO } from './expo.ts'

// The package can only be required.
const { lanNetwork }: typeof import('lan-network') = createRequire(import.meta.url)('lan-network')

const SAVED = '.sandbox/customers.json'

// Free for a developer's light use, not for a bank's customers.
const publicTiles = {
  EXPO_PUBLIC_MAP_TILES: 'https://tile.openstreetmap.org/{z}/{x}/{y}.png',
  EXPO_PUBLIC_MAP_ATTRIBUTION:
    '© <a href="https://www.openstreetmap.org/copyright" target="_blank">OpenStreetMap</a> contributors',
}

// Asked by connecting, because some systems let a second server listen beside one that holds a single address.
async function isTaken(port: number) {
  const answers = ['127.0.0.1', '::1'].map(async host => {
    const socket = connect(port, host)
    await once(socket, 'connect')
    socket.destroy()
  })
  return (await Promise.allSettled(answers)).some(({ status }) => status === 'fulfilled')
}

async function freePort(port: number): Promise<number> {
  return (await isTaken(port)) ? freePort(port + 1) : port
}

/** The browser keeps its saved users from one start to the next, so the bank must keep their devices and PINs. */
function rememberCustomers(bank: Bank) {
  if (existsSync(SAVED)) {
    const saved = JSON.parse(readFileSync(SAVED, 'utf8'))
    for (const [username, customer] of Object.entries(bank.state.customers)) {
      Object.assign(customer, saved[username], { permissions: customer.permissions })
    }
  }
  return () => {
    mkdirSync(dirname(SAVED), { recursive: true })
    writeFileSync(SAVED, JSON.stringify(bank.state.customers))
  }
}

/** Waits for the server and has it build the page, so that the address works at once when it is printed. */
async function buildPage(origin: string) {
  let page: Response | undefined
  while (!page) page = await fetch(origin).catch(() => setTimeout(250, undefined))
  const bundle = /<script[^>]* src="([^"]+)"/.exec(await page.text())?.[1]
  if (bundle) await (await fetch(new URL(bundle.replaceAll('&amp;', '&'), origin))).arrayBuffer()
}

const host = process.env.REACT_NATIVE_PACKAGER_HOSTNAME ?? (await lanNetwork({ noDhcp: true })).address
const bankPort = await freePort(4000)
const expoPort = await freePort(8081)

const bank = new Bank()
await serve(bank, {
  port: bankPort,
  host: '0.0.0.0',
  sendSms: text => console.log(styleText('bold', text)),
  onAnswered: rememberCustomers(bank),
})

console.log('Starting the sandbox bank and the Expo server. The first build takes a while.')
const expo = spawn(process.execPath, [EXPO, 'start', '--port', String(expoPort), ...process.argv.slice(2)], {
  // Without the terminal Expo draws no screen of its own over what is printed here.
  stdio: ['ignore', 'pipe', 'inherit'],
  env: {
    ...publicTiles,
    ...process.env,
    REACT_NATIVE_PACKAGER_HOSTNAME: host,
    EXPO_PUBLIC_REMOTE_CONFIG_URL: `http://${host}:${bankPort}/remote-config`,
  },
})
expo.stdout.pipe(process.stdout)
expo.on('close', code => process.exit(code ?? 0))
process.on('exit', () => expo.kill())
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => expo.kill())

const browserAddress = `http://localhost:${expoPort}`
const phoneAddress = `exp://${host}:${expoPort}`
// Expo has said why, if the build failed; it builds again when a file changes.
await buildPage(browserAddress).catch(() => {})

const heading = (text: string) => styleText('bold', text)
const phone = /^127\.|^localhost$/.test(host)
  ? 'This machine is on no network, so no phone can reach it.'
  : `Scan this with Expo Go, on the same network (${phoneAddress}):

${styleText(['whiteBright', 'bgBlack'], renderUnicodeCompact(phoneAddress, { border: 2 }))}`

console.log(`
${heading('On a phone')}      ${phone}

${heading('In a browser')}    ${styleText(['cyan', 'underline'], browserAddress)}
${heading('Sandbox bank')}    http://localhost:${bankPort} (see sandbox/README.md)

${heading('Demo customers')}
${describeCustomers(bank.state.customers)}

  One-time codes appear here. A cell of the coordinates card holds its row (A is 1),
  its column and the last digit of their sum: C5 holds 358.

Ctrl-C ends both servers.`)
