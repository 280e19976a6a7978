import type { Action } from '@reduxjs/toolkit'
import { GET_WITHDRAWAL_CARDS } from '@/features/cardlessWithdrawals/types'
import { GET_CARDS } from '@/features/cards/types'
import {
  GET_CHARGE_PHONE_ACCOUNT_ENTITIES,
  GET_PAYMENT_SERVICES_ENTITIES,
  GET_PHONE_CHARGES_ENTITIES,
} from '@/features/payments/types'
import { GET_EXCHANGE_RATES } from '@/features/public/exchange/types'
import { GET_ADS_IMAGES, GET_NEWS, GET_ONBOARD_IMAGES } from '@/features/public/informations/types'
import { AUTH_BY_FINGERPRINT, AUTH_BY_PASSWORD, AUTH_BY_PIN } from '@/reducers/authTypes'
import { addProfileImage } from '@/reducers/profiles/actions'
import { WELCOME_PROFILE } from '@/reducers/profiles/types'
import { GET_REPORT } from '@/reducers/reports'

/** Members that are blanked wherever they stand, in whatever action. */
const SECRET =
  /^(old|new)?(password|pin|confirmationKey)$|^(coordinatesCard|otp|oneTimeCode|secretCode|withdrawalCode|signature|random|publicKey|privateKey|token|accessToken|authorization|deviceId)$/i

const SHORT = 24

/** By action type: the members that hold a picture or a document, and how much of them is kept. */
const pictures: Record<string, Record<string, number>> = {
  [AUTH_BY_PASSWORD.FULFILLED]: { photo: SHORT },
  [AUTH_BY_PIN.FULFILLED]: { photo: SHORT },
  [AUTH_BY_FINGERPRINT.FULFILLED]: { photo: SHORT },
  [WELCOME_PROFILE.FULFILLED]: { photo: SHORT },
  [addProfileImage.type]: { image: SHORT },
  [GET_REPORT.FULFILLED]: { report: SHORT },
  [GET_ADS_IMAGES.FULFILLED]: { data: 0 },
  [GET_ONBOARD_IMAGES.FULFILLED]: { data: 0 },
  [GET_NEWS.FULFILLED]: { image: 0 },
  [GET_WITHDRAWAL_CARDS.FULFILLED]: { image: SHORT },
  [GET_CARDS.FULFILLED]: { image: SHORT, defaultImage: SHORT },
  [GET_PHONE_CHARGES_ENTITIES.FULFILLED]: { image: SHORT, defaultImage: SHORT },
  [GET_CHARGE_PHONE_ACCOUNT_ENTITIES.FULFILLED]: { image: SHORT, defaultImage: SHORT },
  [GET_PAYMENT_SERVICES_ENTITIES.FULFILLED]: { image: SHORT, defaultImage: SHORT },
  [GET_EXCHANGE_RATES.FULFILLED]: { flag: SHORT },
}

function isSecret(name: string, value: unknown, holder: object) {
  // What a confirmation asks the customer for, whatever it is. The values of a payment are a list.
  if (name === 'values') return !Array.isArray(value)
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
