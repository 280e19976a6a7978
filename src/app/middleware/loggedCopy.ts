import type { Action } from '@reduxjs/toolkit'

/** Members that are blanked wherever they stand, in whatever action. */
const SECRET =
  /^(old|new)?(password|pin|confirmationKey)$|^(coordinatesCard|otp|oneTimeCode|secretCode|withdrawalCode|signature|random|publicKey|privateKey|token|accessToken|authorization|deviceId)$/i

const SHORT = 24

/** By action type: the members that hold a picture or a document, and how much of them is kept. */
const pictures: Record<string, Record<string, number>> = {
  AUTH_BY_PASSWORD_FULFILLED: { photo: SHORT },
  AUTH_BY_PIN_FULFILLED: { photo: SHORT },
  AUTH_BY_FINGERPRINT_FULFILLED: { photo: SHORT },
  WELCOME_PROFILE_FULFILLED: { photo: SHORT },
  ADD_PROFILE_IMAGE: { image: SHORT },
  GET_REPORT_FULFILLED: { report: SHORT },
  GET_ADS_IMAGES_FULFILLED: { data: 0 },
  GET_ONBOARD_IMAGES_FULFILLED: { data: 0 },
  GET_NEWS_FULFILLED: { image: 0 },
  GET_WITHDRAWAL_CARDS_FULFILLED: { image: SHORT },
  GET_CARDS_FULFILLED: { image: SHORT, defaultImage: SHORT },
  GET_PHONE_CHARGES_ENTITIES_FULFILLED: { image: SHORT, defaultImage: SHORT },
  GET_CHARGE_PHONE_ACCOUNT_ENTITIES_FULFILLED: { image: SHORT, defaultImage: SHORT },
  GET_PAYMENT_SERVICES_ENTITIES_FULFILLED: { image: SHORT, defaultImage: SHORT },
  GET_EXCHANGE_RATES_FULFILLED: { flag: SHORT },
}

function isSecret(name: string, value: unknown, holder: object) {
  // `code` is a code that the customer typed, unless it is an error's.
  if (name === 'code') return typeof value === 'string' && !('coreMessages' in holder)
  // `pin: true` only says that the bank offers one.
  return SECRET.test(name) && typeof value !== 'boolean'
}

/** A deep copy of an action that may leave the device: without secrets, functions and the parameters of routes. */
export function loggedCopy(action: Action, { wholePictures }: { wholePictures: boolean }) {
  const isNavigation = action.type.includes('Navigation')
  const lengths = new Map(Object.entries((!wholePictures && pictures[action.type]) || {}))

  function replace(this: object, name: string, value: unknown) {
    if (value === undefined) return value
    if (isSecret(name, value, this)) return ''
    if (name === 'params' && (isNavigation || 'routeName' in this)) return {}
    return typeof value === 'string' ? value.slice(0, lengths.get(name)) : value
  }
  return JSON.parse(JSON.stringify(action, replace))
}
