import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios'
import { OFFLINE_MESSAGE, TIMEOUT_CODE } from '@/api/apiError'

export const BASE_URL = 'http://bank.test/vorq-proxy/jaxrs/v1/'

export type SentRequest = {
  /** Method and path below "/v1/", such as "POST login/pin". */
  route: string
  query: Record<string, string>
  body: unknown
  authorization?: string
}

/** By route: a reply's body, one of the outcomes below, or a function of the request that gives or promises either. */
export type Replies = Record<string, object | ((request: SentRequest) => unknown)>

class Reply {
  constructor(
    readonly data: unknown,
    readonly status: number,
  ) {}
}

export const successResponse =
  (body: unknown, status = 200) =>
  () =>
    Promise.resolve(new Reply(body, status))
export const errorResponse =
  (body: unknown, status = 400) =>
  () =>
    Promise.reject(new Reply(body, status))

/** The answer to an order that "POST confirm" has yet to confirm. `quote` is the rest of it, such as the charges. */
export const askToConfirm = (quote?: object) =>
  errorResponse({
    error: { code: 2335 },
    confirmation: {
      transactionId: '1',
      confirmationTypes: ['validationOnly'],
      confirm: { path: 'confirm', method: 'POST' },
    },
    ...quote,
  })

export const noConnection = new AxiosError(OFFLINE_MESSAGE, 'ERR_NETWORK')
export const timeOut = new AxiosError('timeout of 30000ms exceeded', TIMEOUT_CODE)

let bank = { replies: {} as Replies, sent: [] as SentRequest[] }

/** From now on every request is answered from `replies`, and one that they lack with 404. Gives what was sent. */
export function cannedBank(replies: Replies) {
  bank = { replies, sent: [] }
  return bank.sent
}

async function answer(canned: unknown, request: SentRequest): Promise<Reply> {
  if (typeof canned === 'function') return answer(await canned(request), request)
  if (canned instanceof AxiosError) throw canned
  return canned instanceof Reply ? canned : new Reply(canned, 200)
}

// The HTTP client takes its adapter from these defaults when the first request makes it.
axios.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
  const [path = '', query] = axios.getUri(config).replace(BASE_URL, '').split('?')
  const request: SentRequest = {
    route: `${config.method?.toUpperCase()} ${path}`,
    query: Object.fromEntries(new URLSearchParams(query)),
    body: config.data && JSON.parse(config.data),
    authorization: config.headers.get('Authorization')?.toString(),
  }
  bank.sent.push(request)

  const respond = ({ data, status }: Reply) => ({
    // As the text that comes from a bank, which is what the client reads.
    data: typeof data === 'string' ? data : JSON.stringify(data),
    status,
    statusText: '',
    headers: {},
    config,
  })
  try {
    return respond(await answer(bank.replies[request.route] ?? errorResponse({}, 404), request))
  } catch (failure) {
    throw failure instanceof Reply ? new AxiosError('Refused', undefined, config, undefined, respond(failure)) : failure
  }
}
