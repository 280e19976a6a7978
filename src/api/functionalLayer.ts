import type { AxiosInstance } from 'axios'
import {
  type ArgumentsOf,
  fillPath,
  type Operation,
  type Operations,
  pathNames,
  type QueryParameter,
} from './operation'
import { RequiredError } from './RequiredError'
import type { RequestRunner } from './requestAction'

type Layer<Group extends Operations> = {
  readonly [Id in keyof Group]: (...args: ArgumentsOf<Group[Id]>) => Promise<RequestRunner>
}

const jsonHeaders = { 'Content-Type': 'application/json' }
const noTransforms: [] = []

/** What the slowest line that we reckon with takes to send a character: 250 kbit/s. */
const MILLISECONDS_PER_CHARACTER = 8 / 250

/** The usual time, and what its body needs on the way: scans of documents would else never arrive over a slow line. */
const timeoutFor = (data: string, { defaults: { timeout } }: AxiosInstance) =>
  timeout && timeout + Math.ceil(data.length * MILLISECONDS_PER_CHARACTER)

function queryValue({ rule }: QueryParameter, value: unknown) {
  if (value === undefined) return undefined
  if (rule === 'list') return value ? String(value) : undefined
  if (rule === 'date' && value instanceof Date) return value.toISOString().slice(0, 10)
  return String(value ?? '')
}

function requestBuilder(operationId: string, operation: Operation) {
  const { method, query = [], body } = operation
  const inPath = pathNames(operation)
  const requiredNames = [...inPath, ...query.filter(({ required }) => required).map(({ name }) => name)]
  const names = [...requiredNames, ...query.filter(({ required }) => !required).map(({ name }) => name)]

  return async (...args: unknown[]): Promise<RequestRunner> => {
    const missing = requiredNames.find((_, index) => args[index] === undefined || args[index] === null)
    if (missing) throw new RequiredError(missing, operationId)

    // No encoding keeps a URL parser from resolving these, which would send the request to another operation.
    const climbing = inPath.find((_, index) => /^\.\.?$/.test(String(args[index])))
    if (climbing) throw new RangeError(`Parameter ${climbing} is not a valid path segment.`)

    let url = fillPath(operation, args)
    let separator = '?'
    for (const parameter of query) {
      const value = queryValue(parameter, args[names.indexOf(parameter.name)])
      if (value === undefined) continue
      url += `${separator}${parameter.name}=${encodeURIComponent(value)}`
      separator = '&'
    }
    if (!body) return (client, basePath) => client.request({ method, url: basePath + url })

    const content = args[names.length]
    const data = content === undefined ? '{}' : JSON.stringify(content)
    // The default transform would parse the text again only to check it, attached documents and all.
    return (client, basePath) =>
      client.request({
        method,
        url: basePath + url,
        headers: jsonHeaders,
        data,
        transformRequest: noTransforms,
        timeout: timeoutFor(data, client),
      })
  }
}

/** A group's operations as functions. Each builds its request at once and resolves to the runner that sends it. */
export function functionalLayer<Group extends Operations>(operations: Group): () => Layer<Group>
export function functionalLayer(operations: Operations): () => object {
  const layer = Object.fromEntries(
    Object.entries(operations).map(([id, operation]) => [id, requestBuilder(id, operation)]),
  )
  return () => layer
}
