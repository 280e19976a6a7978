import { links } from '@/platform/links'
import { alertProblem, type Problem } from '@/reducers/alertProblem'
import type { AppThunk } from '@/reducers/hooks'

const open =
  (url: string, problem: Problem = 'error.link'): AppThunk<Promise<void>> =>
  dispatch =>
    links.open(url).catch(() => dispatch(alertProblem(problem)))

/** Addresses come from the bank, and any other scheme could run as code or steer another application. */
export const isWebAddress = (address?: string | null): address is string => /^https?:\/\/[^\s/]/i.test(address ?? '')

export const openLink = (address?: string): AppThunk<unknown> =>
  isWebAddress(address) ? open(address) : alertProblem('error.link')

/** Of this application in a store, whose own schemes lead there without a browser. For the forced update alone. */
export const isStoreAddress = (address?: string | null): address is string =>
  isWebAddress(address) || /^(market|itms-appss?):\/\/[^\s/]/i.test(address ?? '')

export const openStore = (address?: string): AppThunk<unknown> =>
  isStoreAddress(address) ? open(address, 'error.store') : alertProblem('error.store')

// What would end the number or the address, and add a part of its own, is encoded.
const whole = (contact: string) => contact.replace(/[%?#&/;,]/g, encodeURIComponent)

export const callNumber = (number: string) => open(`tel:${whole(number)}`)
export const sendEmail = (address: string) => open(`mailto:${whole(address)}`)
