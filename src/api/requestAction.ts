import type { AxiosInstance, AxiosResponse } from 'axios'
import { isRecord } from '@/utils/isRecord'
import type { Failure } from './apiError'

export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE' | 'PATCH'

/** A link that the back-end hands out and that goes back to it unchanged. */
export type OperationLink = { path: string; method: Method }

// Written as methods, so that a transform may name the type of the reply: this is where a reply gets it.
type Transforms<Value> = {
  onSuccess?(reply: unknown): Value
  onError?(reply: Failure): Failure
  /** Answers with this body after a short while, and sends nothing. */
  mockResponse?: unknown
}

/** A request by its path below the configured base URL: a link from the bank, or what `plainRequest` makes. */
export type PlainRequest<Value = unknown> = Transforms<Value> & {
  url: string
  method: Method
  data?: unknown
  params?: object
  headers?: Record<string, string>
}

/** What an operation of the REST client resolves to. `basePath` is the base URL without its "/v1/". */
export type RequestRunner = (client?: AxiosInstance, basePath?: string) => Promise<AxiosResponse>

export type RequestAction<Value = unknown> = Transforms<Value> & {
  type: string
  request: PlainRequest<Value> | Promise<RequestRunner>
  meta?: object
  /** Changes the logger's own copy of this action. Secrets are blanked by name without it. */
  logHandler?(copy: { request: { data?: Record<string, unknown> } }): void
}

/**
 * The `meta` of a request that nobody waits for: it shows no loader, and its failure raises no alert. Whoever comes to
 * need the reply offers a new try.
 */
export const inBackground = { inBackground: true } as const
export const isInBackground = (meta: unknown) => isRecord(meta) && meta.inBackground === true

export type Pending<Meta = undefined> = { type: string; meta: Meta }
export type Fulfilled<Payload, Meta = undefined> = { type: string; payload: Payload; meta: Meta }
export type Rejected<Meta = undefined> = { type: string; payload: Failure; meta: Meta; error: true }
