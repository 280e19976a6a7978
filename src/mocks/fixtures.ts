import * as errorMessages from '@/i18n/errorMessages'
import * as locales from '@/i18n/messages'
import * as ads from './replies/ads'
import * as avatars from './replies/avatars'
import * as beneficiaries from './replies/beneficiaries'
import * as cardlessWithdrawal from './replies/cardlessWithdrawal'
import * as cards from './replies/cards'
import * as categories from './replies/categories'
import * as checks from './replies/checks'
import * as confirmations from './replies/confirmations'
import * as contacts from './replies/contacts'
import * as countries from './replies/countries'
import * as errors from './replies/errors'
import * as exchange from './replies/exchange'
import * as expenses from './replies/expenses'
import * as frequentOperations from './replies/frequentOperations'
import * as institutional from './replies/institutional'
import * as integratedPosition from './replies/integratedPosition'
import * as locations from './replies/locations'
import * as map from './replies/map'
import * as movements from './replies/movements'
import * as news from './replies/news'
import * as onboard from './replies/onboard'
import * as openAccount from './replies/openAccount'
import * as paymentSchedule from './replies/paymentSchedule'
import * as payments from './replies/payments'
import * as pendingOperations from './replies/pendingOperations'
import * as profiles from './replies/profiles'
import * as requestSavings from './replies/requestSavings'
import * as savings from './replies/savings'
import * as transactionStatus from './replies/transactionStatus'
import * as transfers from './replies/transfers'

/** Every set of samples, by subject. A test that needs one subject imports its file, and loads no other. */
export const fixtures = {
  movements,
  categories,
  contacts,
  avatars,
  locales,
  errors,
  locations,
  map,
  integratedPosition,
  checks,
  exchange,
  confirmations,
  paymentSchedule,
  transfers,
  profiles,
  transactionStatus,
  cardlessWithdrawal,
  news,
  institutional,
  payments,
  pendingOperations,
  expenses,
  savings,
  onboard,
  ads,
  countries,
  errorMessages,
  beneficiaries,
  cards,
  requestSavings,
  openAccount,
  frequentOperations,
} as const
