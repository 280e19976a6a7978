import axios, { type AxiosInstance, isAxiosError } from 'axios'
import { getStatus } from '@/utils/getStatus'
import { isRecord } from '@/utils/isRecord'
import { parseJson } from '@/utils/parseJson'
import { CONFIRMATION_ERROR_CODE, type Failure, GENERIC_ERROR, SERVER_CLOSED_ERROR, TIMEOUT_CODE } from './apiError'
import type { PlainRequest, RequestAction } from './requestAction'
import { RequiredError } from './runtime'

export type Connection = { baseUrl?: string; timeout?: number; token: string | null }

const MOCK_DELAY = 300
const DEFAULT_TIMEOUT = 30_000

/** Stands for a body that is not JSON: the page of a proxy or of a network's login, and not the bank's word. */
const page = Symbol('page')

function parseBody(data: unknown) {
  if (typeof data !== 'string' || !data.trim()) return data
  try {
    return parseJson(data) ?? {}
  } catch {
    return page
  }
}

let instance: AxiosInstance | undefined

/** The one client of the process, made from the first usable configuration and kept. */
function connect({ baseUrl, timeout = DEFAULT_TIMEOUT, token }: Connection) {
  if (!instance && !baseUrl) throw new Error('The configuration names no base URL')
  instance ??= axios.create({
    baseURL: baseUrl,
    // The bank reads a list as its bare name, repeated.
    paramsSerializer: { indexes: null },
    transformResponse: parseBody,
    timeout,
  })
  instance.defaults.headers.common = token ? { Authorization: token } : {}
  return instance
}

/** Sends a plain request, and gives the reply as it came. */
export async function fetch({ url, method, data, params, headers }: PlainRequest, connection: Connection) {
  // Some paths are links from the back-end. One that names a host would take the token there; a missing one would
  // ask the base URL, whose reply would pass for the operation's.
  const namesHost = /^\s*([a-z][a-z\d+.-]*:|[/\\]{2})/i
  // An id of "..", which no encoding disarms, would lead to another operation.
  const climbs = /(^|[/\\])(\.|%2e){1,2}([/\\?#]|$)/i
  if (!url || namesHost.test(url) || climbs.test(url)) {
    throw Object.assign(new Error('The link is missing or leads away from the bank'), { code: GENERIC_ERROR })
  }
  const [, missing] = /\{(\w+)\}/.exec(url) ?? []
  if (missing) throw new RequiredError(missing, url)
  return connect(connection).request({ url, method, data, params, headers })
}

type Reply = { data: unknown; config: { method?: string } }

async function ask({ request, ...action }: RequestAction, connection: Connection): Promise<Reply> {
  const { mockResponse, method }: Partial<PlainRequest> = 'url' in request ? request : action
  if (mockResponse !== undefined) {
    return new Promise(resolve => setTimeout(resolve, MOCK_DELAY, { data: mockResponse, config: { method } }))
  }
  if ('url' in request) return fetch(request, connection)
  const run = await request
  const client = connect(connection)
  return run(client, String(client.defaults.baseURL).replace(/\/v1\/?$/, ''))
}

function toFailure(cause: unknown, onRefusal = (body: Failure) => body): Failure {
  if (!isAxiosError(cause) || !cause.response) {
    const { code, message } = isRecord(cause) ? cause : { code: undefined, message: cause }
    const known = typeof code === 'string' || typeof code === 'number'
    return { error: { ...(known && { code }), message: String(message), coreMessages: [], isOurOwn: true } }
  }
  // A proxy on the way may answer with a page, or with nothing.
  const { status, data } = cause.response
  const body = isRecord(data) ? data : {}
  const error = isRecord(body.error) ? body.error : {}
  const isServerFault = status >= 500 && error.code !== CONFIRMATION_ERROR_CODE && error.code !== SERVER_CLOSED_ERROR
  return isServerFault ? { error: { ...error, code: GENERIC_ERROR } } : onRefusal({ ...body, error })
}

/** No reply came in time, or a gateway answered for the bank. */
function isUnanswered(cause: unknown) {
  if (!isAxiosError(cause)) return false
  if (!cause.response) return cause.code === TIMEOUT_CODE
  const { status, data } = cause.response
  return status >= 500 && !(isRecord(data) && isRecord(data.error))
}

/** A refusal may come under a 200. A read may hold an error beside its data, and a wish for a confirmation is none. */
function isRefusal(body: unknown, isRead: boolean): body is Record<string, unknown> {
  if (!isRecord(body) || getStatus(body) !== 'error') return false
  return isRead ? Object.keys(body).every(name => name === 'error' || name === 'status') : !isRecord(body.confirmation)
}

type Options = {
  /** A failure that doesn't say what the bank did is then marked `unknownOutcome`. */
  isOrder: boolean
  /** Hears of a transform that threw. */
  onFault(fault: unknown): void
}

/** Sends an action's request. Resolves to the transformed reply; rejects with a `Failure`, whatever went wrong. */
export async function send(action: RequestAction, connection: Connection, { isOrder, onFault }: Options) {
  const own: Partial<PlainRequest> = 'url' in action.request ? action.request : {}
  const { onSuccess = own.onSuccess, onError = own.onError } = action
  const inconclusive = (failure: Failure): Failure =>
    isOrder ? { error: { ...failure.error, unknownOutcome: true } } : failure

  function onRefusal(refusal: Failure) {
    try {
      return onError?.(refusal) ?? refusal
    } catch (fault) {
      onFault(fault)
      return refusal
    }
  }

  const { data: body, config } = await ask(action, connection).catch(cause => {
    const failure = toFailure(cause, onRefusal)
    throw isUnanswered(cause) ? inconclusive(failure) : failure
  })
  if (body === page) throw inconclusive({ error: { code: GENERIC_ERROR } })
  const isRead = !isOrder && config.method?.toUpperCase() === 'GET'
  if (isRefusal(body, isRead)) throw onRefusal({ ...body, error: isRecord(body.error) ? body.error : {} })
  try {
    return onSuccess ? await onSuccess(body) : body
  } catch (fault) {
    // Throwing is also how a transform turns a reply down, which for an order it must never do.
    if (isOrder) onFault(fault)
    throw inconclusive(toFailure(fault))
  }
}
