/*
 * Answers the `app/configuration` routes out of the configuration kept in the state, and builds
 * the remote configuration for a given origin. The routes marked `open` check the query before
 * they answer: startup through `requireDatabase`, the two picture routes through `pictures`, which
 * then reads the files named in the configuration and sends them inline as base64.
 */
import { readFile } from 'node:fs/promises'
import { invalidField, requireText } from '../Refusal.ts'
import type { Call, Fields, Route } from '../route.ts'
import type { State } from '../state.ts'

/**
 * A `remoteText` that is set goes out word for word and `remote` is ignored. Otherwise the spread
 * order matters: an origin `X` gives the base URL `X/v1/`, but a `baseUrl` within `remote.api`
 * comes later and wins.
 */
export function remoteConfig({ configuration: { remote, remoteText } }: State, origin: string) {
  return { config: remoteText ?? JSON.stringify({ ...remote, api: { baseUrl: `${origin}/v1/`, ...remote.api } }) }
}

/** Every request that is made without a session names its channel and one of the bank's databases. */
export function requireDatabase({ configuration }: State, fields: Fields) {
  requireText(fields, 'channel')
  const id = requireText(fields, 'coreVersion')
  const databases = configuration.startup.coreVersions
  // With no databases configured there is nothing to compare with, so the id is not looked up.
  if (databases.length > 0 && !databases.some(database => database.id === id)) throw invalidField('coreVersion')
}

function pictures(names: string[], { query, language }: Call) {
  for (const name of ['language', 'channel']) requireText(query, name)
  for (const name of ['width', 'height']) requireText(query, name, /^\d+$/)
  return Promise.all(
    names.map(async (name, index) => {
      // Resolved against this module, so the working directory does not matter. The name `a` in
      // language `PT` reads `../pictures/a.pt.jpg`; one file that cannot be read fails the whole
      // answer.
      const file = new URL(`../pictures/${name}.${language.toLowerCase()}.jpg`, import.meta.url)
      const data = `data:image/jpeg;base64,${await readFile(file, 'base64')}`
      return { id: index + 1, language, display: '', url: '', data }
    }),
  )
}

const countries = Object.entries({
  Portugal: '351',
  Alemanha: '49',
  Angola: '244',
  Brasil: '55',
  'Cabo Verde': '238',
  Espanha: '34',
  'Estados Unidos': '1',
  França: '33',
  Moçambique: '258',
  'Reino Unido': '44',
}).map(([country, code]) => ({ country, code }))

export const appRoutes: Route[] = [
  {
    method: 'GET',
    path: 'app/configuration/startup',
    open: true,
    answer({ state, query }) {
      requireDatabase(state, query)
      return state.configuration.startup
    },
  },
  { method: 'GET', path: 'app/configuration/sensitive', answer: ({ state }) => state.configuration.sensitive },
  { method: 'GET', path: 'app/configuration/country-codes', answer: () => ({ countries }) },
  {
    method: 'GET',
    path: 'app/configuration/information/onboard',
    open: true,
    answer: async call => ({ onboard: await pictures(call.state.configuration.onboarding, call) }),
  },
  {
    method: 'GET',
    path: 'app/configuration/information/ads',
    open: true,
    answer: async call => ({ ads: await pictures(call.state.configuration.ads, call) }),
  },
]
