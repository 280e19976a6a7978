/*
 * Puts a `Bank` behind an HTTP server. Paths under `/control` call its methods, `/v1` and
 * `/remote-config` reply as the bank, and the rest goes to the exported site if there is one. Each
 * bank request is first shown to `bank.receive`, which may return a disturbance that holds,
 * delays, cuts or refuses it before `answer` runs. `serve` resolves once the server is listening.
 */
import { once } from 'node:events'
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import { text } from 'node:stream/consumers'
import { setTimeout } from 'node:timers/promises'
import { answer, type BankRequest, type Reply } from './api.ts'
import type { Bank } from './Bank.ts'
import { isFields } from './route.ts'
import { serveSite } from './site.ts'
import { remoteConfig } from './subjects/app.ts'

type Options = {
  /** A free one when absent. */
  port?: number
  host?: string
  /** The folder of an exported web build, served from the bank's own origin. */
  site?: string
  sendSms?(text: string): void
  /**
   * Runs after any request handled without an error, including control calls, preflights and
   * dropped replies.
   */
  onAnswered?(): void
}

/**
 * Only the methods named here can be called over HTTP; another name gets a 404 that lists them.
 */
const commands = [
  'reset',
  'configure',
  'customer',
  'changeCustomer',
  'endSessions',
  'passTime',
  'requests',
  'answers',
  'disturb',
  'restore',
] as const

/**
 * `Authorization` is named because the wildcard for headers doesn't cover it.
 */
const cors = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
  'Access-Control-Allow-Headers': 'Authorization, *',
  'Access-Control-Max-Age': '600',
}

const malformed: Reply = { status: 400, body: { error: { code: 2300, message: 'The body is not the JSON expected' } } }

async function readJson(request: IncomingMessage, whenEmpty: unknown): Promise<unknown> {
  const body = await text(request)
  try {
    return body ? JSON.parse(body) : whenEmpty
  } catch {
    // Valid JSON can't yield undefined, so this marks a broken body, and the callers' shape checks
    // turn it into `malformed`.
    return undefined
  }
}

function send(response: ServerResponse, { status, body = {} }: Reply) {
  response.writeHead(status, { ...cors, 'Content-Type': 'application/json', 'Cache-Control': 'no-store' })
  response.end(JSON.stringify(body))
}

// Cut in the middle of the reply: a browser silently repeats a request whose connection closes before any of it.
function drop(response: ServerResponse) {
  // Two bytes are promised and one is sent, so the client sees a reply that broke off. Destroying
  // in the callback lets that byte be written first.
  response.writeHead(200, { ...cors, 'Content-Length': 2, 'Cache-Control': 'no-store' })
  response.write('{', () => response.destroy())
}

async function control(bank: Bank, name: string, request: IncomingMessage): Promise<Reply> {
  // A phone on the network may use the bank, but neither it nor a web page may steer it.
  const local = /^(::1$|(::ffff:)?127\.)/.test(request.socket.remoteAddress ?? '')
  if (!local || request.headers.origin) return { status: 403, body: { error: 'Only for tools on this machine' } }
  const command = commands.find(command => command === name)
  if (!command) return { status: 404, body: { commands } }
  // The body is a JSON array of positional arguments, and an empty body means none.
  const parameters = await readJson(request, [])
  return Array.isArray(parameters) ? { status: 200, body: Reflect.apply(bank[command], bank, parameters) } : malformed
}

export async function serve(bank: Bank, options: Options = {}) {
  const { port = 0, host = '127.0.0.1', site, sendSms = () => {}, onAnswered } = options

  async function handle(request: IncomingMessage, response: ServerResponse) {
    const url = new URL(request.url ?? '/', `http://${request.headers.host}`)
    const { method = 'GET', headers } = request
    // The path starts with a slash, so the first piece is empty: "/v1/accounts/12" gives the area
    // "v1" and the rest "accounts" and "12".
    const [, area, ...rest] = url.pathname.split('/')

    if (method === 'OPTIONS') return response.writeHead(204, cors).end()
    if (area === 'control') return send(response, await control(bank, rest.join('/'), request))
    if (area !== 'v1' && area !== 'remote-config') {
      return site ? serveSite(site, url, response) : send(response, { status: 404, body: {} })
    }

    const body = await readJson(request, {})
    if (!isFields(body)) return send(response, malformed)
    const received: BankRequest = {
      method,
      path: area === 'v1' ? rest.join('/') : area,
      query: Object.fromEntries([...url.searchParams.keys()].map(key => [key, url.searchParams.getAll(key).join()])),
      body,
      authorization: headers.authorization,
    }

    // The hold and the delay come before the other checks, so a request can wait first and then
    // still be dropped or refused.
    const disturbance = bank.receive(received)
    if (disturbance?.hold) await disturbance.restored.promise
    if (disturbance?.delay) await setTimeout(disturbance.delay, undefined, { ref: false })
    if (disturbance?.drop) return drop(response)
    if (disturbance?.refuse) {
      const { status = 400, ...error } = disturbance.refuse
      return send(response, { status, body: { error: { message: 'Refused', coreMessages: [], ...error } } })
    }

    if (area === 'remote-config') return send(response, { status: 200, body: remoteConfig(bank.state, url.origin) })
    const reply = await answer(bank.state, received, sendSms)
    // With `dropReply` the bank has already carried out the request and just its reply is lost,
    // whereas `drop` above stops it before it reaches `answer`.
    return disturbance?.dropReply ? drop(response) : send(response, reply)
  }

  const server = createServer((request, response) => {
    handle(request, response).then(onAnswered, error => {
      if (response.destroyed) return
      console.error(error)
      send(response, { status: 500, body: { error: { message: String(error) } } })
    })
  })
  await once(server.listen(port, host), 'listening')

  const address = server.address()
  // With port 0 the system picks a free one, so the real number has to be read back.
  const boundPort = typeof address === 'object' && address ? address.port : port
  return {
    url: `http://127.0.0.1:${boundPort}`,
    async close() {
      // Connections kept alive would otherwise delay the "close" event awaited next.
      server.close().closeAllConnections()
      await once(server, 'close')
    },
  }
}
