import { functionalLayer } from '../functionalLayer'
import { type Operations, optional, required } from '../operation'
import { requestBuilder } from '../requestBuilder'

export const appOperations = {
  getBankContacts: {
    method: 'GET',
    path: '/v1/app/configuration/contacts',
    query: [optional('language'), required('channel'), optional('contactType')],
    security: 'none',
  },
  getCountryCodes: { method: 'GET', path: '/v1/app/configuration/country-codes' },
  getAds: {
    method: 'GET',
    path: '/v1/app/configuration/information/ads',
    query: [required('language'), required('channel'), required('height'), required('width')],
    security: 'none',
  },
  getOnboard: {
    method: 'GET',
    path: '/v1/app/configuration/information/onboard',
    query: [required('language'), required('channel'), required('height'), required('width')],
    security: 'none',
  },
  getInstitutional: {
    method: 'GET',
    path: '/v1/app/configuration/institutional',
    query: [required('language'), required('channel')],
    security: 'none',
  },
  getGeolocation: {
    method: 'GET',
    path: '/v1/app/configuration/markers',
    query: [required('language'), required('channel')],
    security: 'none',
  },
  getNews: {
    method: 'GET',
    path: '/v1/app/configuration/news',
    query: [required('language'), required('channel')],
    security: 'none',
  },
  appSensitiveConfig: { method: 'GET', path: '/v1/app/configuration/sensitive' },
  appUserConfig: {
    method: 'GET',
    path: '/v1/app/configuration/startup',
    query: [required('coreVersion'), required('channel'), optional('language')],
    security: 'none',
  },
  menus: {
    method: 'GET',
    path: '/v1/app/menus',
    query: [required('language'), optional('enabled'), optional('menuType'), optional('returnAllOptions')],
  },
} as const satisfies Operations

export const AppApiRequestBuilder = requestBuilder(appOperations)
export const AppApiFp = functionalLayer(appOperations)
