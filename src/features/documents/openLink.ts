import { links } from '@/platform/links'
import { alertProblem } from '@/reducers/alertProblem'
import type { AppThunk } from '@/reducers/hooks'

const open =
  (url: string): AppThunk<Promise<void>> =>
  dispatch =>
    links.open(url).catch(() => dispatch(alertProblem('error.link')))

/** Addresses come from the bank, and any other scheme could run as code or steer another application. */
export const isWebAddress = (address?: string | null): address is string => /^https?:\/\/[^\s/]/i.test(address ?? '')

export const openLink = (address?: string): AppThunk<unknown> =>
  isWebAddress(address) ? open(address) : alertProblem('error.link')

// What would end the number or the address, and add a part of its own, is encoded.
const whole = (contact: string) => contact.replace(/[%?#&/;,]/g, encodeURIComponent)

export const callNumber = (number: string) => open(`tel:${whole(number)}`)
export const sendEmail = (address: string) => open(`mailto:${whole(address)}`)
