import type { AxiosRequestConfig } from 'axios'
import { isRecord } from '@/utils/isRecord'
import {
  type ArgumentsOf,
  fillPath,
  type Operation,
  type Operations,
  pathNames,
  type QueryParameter,
} from './operation'
import { COLLECTION_FORMATS, RequiredError } from './runtime'

/** Settings of the HTTP client. What `query` names replaces the operation's own value. */
export type RequestOptions = Omit<AxiosRequestConfig<string>, 'headers'> & {
  headers?: Record<string, string>
  query?: Record<string, string | number | boolean>
}

/** What a layer adds to all its requests. The application needs none: the request stage sends the session's token. */
export type ClientConfiguration = {
  accessToken?: string | ((scheme: 'oauth2', scopes: string[]) => string)
  baseOptions?: RequestOptions
}

/** `url` begins with "/v1/". */
export type PreparedRequest = { url: string; options: RequestOptions }

export type Layer<Group extends Operations, Result> = (configuration?: ClientConfiguration) => {
  readonly [Id in keyof Group]: (...args: [...ArgumentsOf<Group[Id]>, options?: RequestOptions]) => Promise<Result>
}

const JSON_TYPE = 'application/json'

const isOptions = (value: unknown): value is RequestOptions => isRecord(value)

function queryValue({ rule }: QueryParameter, value: unknown) {
  if (value === undefined) return undefined
  if (rule === 'list') return Array.isArray(value) ? value.join(COLLECTION_FORMATS.csv) : undefined
  if (rule === 'date' && value instanceof Date) return value.toISOString().slice(0, 10)
  return String(value ?? '')
}

function writeBody(content: unknown, type?: string) {
  if (typeof content === 'string' && type !== JSON_TYPE) return content
  return content === undefined ? '{}' : JSON.stringify(content)
}

function prepare(id: string, operation: Operation, args: unknown[], configuration: ClientConfiguration) {
  const { method, query = [], body, security } = operation
  const inPath = pathNames(operation)
  const requiredNames = [...inPath, ...query.filter(({ required }) => required).map(({ name }) => name)]
  const names = [...requiredNames, ...query.filter(({ required }) => !required).map(({ name }) => name)]

  const missing = requiredNames.find((_, index) => args[index] === undefined || args[index] === null)
  if (missing) throw new RequiredError(missing, id)

  // No encoding keeps a URL parser from resolving these, which would send the request to another operation.
  const climbing = inPath.find((_, index) => /^\.\.?$/.test(String(args[index])))
  if (climbing) throw new RangeError(`Parameter ${climbing} is not a valid path segment.`)

  const last = args[names.length + (body ? 1 : 0)]
  const options = isOptions(last) ? last : {}
  const { accessToken, baseOptions } = configuration

  const values: RequestOptions['query'] = {}
  for (const parameter of query) {
    const value = queryValue(parameter, args[names.indexOf(parameter.name)])
    if (value !== undefined) values[parameter.name] = value
  }
  const search = Object.entries({ ...values, ...options.query })
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&')

  const token = typeof accessToken === 'function' ? accessToken('oauth2', []) : accessToken
  const headers: RequestOptions['headers'] = {
    ...(token && security !== 'none' && { Authorization: `Bearer ${token}` }),
    ...(body && { 'Content-Type': JSON_TYPE }),
    ...baseOptions?.headers,
    ...options.headers,
  }

  return {
    url: fillPath(operation, args) + (search && `?${search}`),
    options: {
      method,
      ...baseOptions,
      ...options,
      headers,
      ...(body && { data: writeBody(args[names.length], headers['Content-Type']) }),
    },
  }
}

/** One function for each of a group's operations, which gives what `finish` makes of the request. */
export const createLayer =
  <Result>(operations: Operations, finish: (request: PreparedRequest) => Result) =>
  (configuration: ClientConfiguration = {}) =>
    Object.fromEntries(
      Object.entries(operations).map(([id, operation]) => [
        id,
        async (...args: unknown[]) => finish(prepare(id, operation, args, configuration)),
      ]),
    )

/** A group's operations as functions that build their requests, and send nothing. */
export function requestBuilder<Group extends Operations>(operations: Group): Layer<Group, PreparedRequest>
export function requestBuilder(operations: Operations): (configuration?: ClientConfiguration) => object {
  return createLayer(operations, request => request)
}
