import type { ApiError } from '../src/api/apiError.ts'
import type { Method } from '../src/api/requestAction.ts'
import type { BankRequest } from './api.ts'
import type { Configuration } from './configuration.ts'
import type { Customer, Username } from './customers.ts'
import { isFields } from './route.ts'
import { createState } from './state.ts'

type Patch<T> = T extends unknown[] ? T : T extends object ? { [Key in keyof T]?: Patch<T[Key]> } : T

export type Disturbance = {
  /** Every method when absent. */
  method?: Method
  /** Of so many requests only; until `restore` when absent. */
  times?: number
  /** Waits so many milliseconds before it goes on. */
  delay?: number
  /** Waits until `restore` before it goes on. */
  hold?: boolean
  /** Answers with this error and does nothing. The HTTP status is 400 unless given. */
  refuse?: ApiError & { status?: number }
  /** Cuts the connection and does nothing. */
  drop?: boolean
  /** Does what was asked, and cuts the connection in place of the reply. */
  dropReply?: boolean
}

type Standing = Disturbance & { path: string; restored: PromiseWithResolvers<void> }

function merge(target: object, patch: object) {
  for (const [key, value] of Object.entries(patch)) {
    const present = Object.getOwnPropertyDescriptor(target, key)?.value
    if (isFields(present) && isFields(value)) merge(present, value)
    else Object.assign(target, { [key]: value })
  }
}

/** What the bank knows, and the handles by which a test or a developer steers it. */
export class Bank {
  state = createState()
  #received: BankRequest[] = []
  #disturbances: Standing[] = []

  reset() {
    this.restore()
    this.state = createState()
    this.#received = []
  }

  /** Records are merged into the configuration; lists and plain values replace what was there. */
  configure(patch: Patch<Configuration>) {
    merge(this.state.configuration, patch)
  }

  customer(username: Username) {
    return this.state.customers[username]
  }

  changeCustomer(username: Username, patch: Patch<Customer>) {
    merge(this.customer(username), patch)
  }

  endSessions() {
    this.state.sessions.clear()
  }

  /** Moves the bank's clock on, so that sessions and one-time codes run out. */
  passTime(milliseconds: number) {
    this.state.clockAhead += milliseconds
  }

  /** The requests received, oldest first: all of them, or those of one path. */
  requests(path?: string) {
    return this.#received.filter(request => path === undefined || request.path === path)
  }

  /**
   * The right answers to the newest confirmation that is open, its one-time code included once that is sent.
   * Without one, the code last sent to somebody who opens an account.
   */
  answers() {
    const applicantsCode = [...this.state.openings.codes.values()].at(-1)?.code
    const { expected } = [...this.state.transactions.values()].at(-1) ?? {}
    return { ...(expected ?? (applicantsCode ? { otp: applicantsCode } : undefined)) }
  }

  /** `path` lies below "/v1/", or is "remote-config". One that ends in "*" stands for all that begin like it. */
  disturb(path: string, disturbance: Disturbance) {
    this.#disturbances.push({ ...disturbance, path, restored: Promise.withResolvers() })
  }

  /** Ends the disturbances of a path, or all of them, and lets the requests that they hold go on. */
  restore(path?: string) {
    const ended = this.#disturbances.filter(disturbance => path === undefined || disturbance.path === path)
    this.#disturbances = this.#disturbances.filter(disturbance => !ended.includes(disturbance))
    for (const { restored } of ended) restored.resolve()
  }

  /** Notes a request, and gives the newest disturbance that lies in its way. */
  receive(request: BankRequest) {
    this.#received.push(request)
    const disturbance = this.#disturbances.findLast(
      ({ path, method = request.method, times }) =>
        times !== 0 &&
        method === request.method &&
        (path.endsWith('*') ? request.path.startsWith(path.slice(0, -1)) : request.path === path),
    )
    if (disturbance?.times) disturbance.times -= 1
    return disturbance
  }
}
