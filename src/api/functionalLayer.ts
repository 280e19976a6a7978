import axios, { type AxiosInstance } from 'axios'
import type { Operations } from './operation'
import type { RequestRunner } from './requestAction'
import { type ClientConfiguration, createLayer, type Layer, type PreparedRequest } from './requestBuilder'
import { BASE_PATH } from './runtime'

/** What the slowest line that we reckon with takes to send a character: 250 kbit/s. */
const MILLISECONDS_PER_CHARACTER = 8 / 250

/** The usual time, and what its body needs on the way: scans of documents would else never arrive over a slow line. */
const timeoutFor = (data = '', { defaults: { timeout } }: AxiosInstance) =>
  timeout && timeout + Math.ceil(data.length * MILLISECONDS_PER_CHARACTER)

const createRunner =
  ({ url, options }: PreparedRequest): RequestRunner =>
  (client = axios, basePath = BASE_PATH) =>
    client.request({
      timeout: timeoutFor(options.data, client),
      // The default transform would parse the text again only to check it, attached documents and all.
      transformRequest: [],
      ...options,
      url: basePath + url,
    })

/** A group's operations as functions. Each builds its request at once and resolves to the runner that sends it. */
export function functionalLayer<Group extends Operations>(operations: Group): Layer<Group, RequestRunner>
export function functionalLayer(operations: Operations): (configuration?: ClientConfiguration) => object {
  return createLayer(operations, createRunner)
}
