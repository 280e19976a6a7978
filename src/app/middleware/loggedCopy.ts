import type { Action } from '@reduxjs/toolkit'
import { GET_ADS_IMAGES, GET_NEWS, GET_ONBOARD_IMAGES } from '@/features/public/informations/types'

/** Members that are blanked wherever they stand, in whatever action. */
const SECRET =
  /^(old|new)?(password|pin|confirmationKey)$|^(coordinatesCard|otp|oneTimeCode|secretCode|withdrawalCode|signature|random|publicKey|privateKey|token|accessToken|authorization|deviceId|lock)$/i

/** Members that hold a picture or a document, in whatever action. A `report` may also be the link to one, which stays. */
const FILE = /^(photo|image|defaultImage|flag|icon|report|file|content|data)$/
const SHORT = 24

/** Of their pictures nothing is kept. */
const emptied = new Set([GET_ADS_IMAGES.FULFILLED, GET_ONBOARD_IMAGES.FULFILLED, GET_NEWS.FULFILLED])

function isSecret(name: string, value: unknown, holder: object) {
  // What a confirmation asks the customer for, whatever it is. The values of a payment are a list.
  if (name === 'values') return !Array.isArray(value)
  // `code` is a code that the customer typed, unless it is an error's.
  if (name === 'code') return typeof value === 'string' && !('coreMessages' in holder)
  // `pin: true` only says that the bank offers one.
  return SECRET.test(name) && typeof value !== 'boolean'
}

/** A deep copy of an action that may leave the device: without secrets, functions and the parameters of routes. */
export function loggedCopy(action: Action, { wholeFiles }: { wholeFiles: boolean }) {
  const isNavigation = action.type.includes('Navigation')
  const kept = emptied.has(action.type) ? 0 : SHORT

  function replace(this: object, name: string, value: unknown) {
    if (value === undefined) return value
    if (isSecret(name, value, this)) return ''
    if (name === 'params' && (isNavigation || 'routeName' in this)) return {}
    return typeof value === 'string' && !wholeFiles && FILE.test(name) ? value.slice(0, kept) : value
  }
  return JSON.parse(JSON.stringify(action, replace))
}
