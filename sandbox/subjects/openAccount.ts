import type { OpenAccountConditions } from '../../src/api/records/openAccount.ts'
import type { Call, Route } from '../route.ts'
import { requireDatabase } from './app.ts'

const conditions = {
  PT: ['Ter 18 anos ou mais', 'Ter um documento de identificação válido'],
  EN: ['Be 18 or older', 'Hold a valid identity document'],
}

const identityDocument = { PT: 'Documento de identificação', EN: 'Identity document' }

export const openAccountRoutes: Route[] = [
  {
    method: 'GET',
    path: 'open-account',
    open: true,
    answer({ state, query, language }: Call): OpenAccountConditions {
      requireDatabase(state, query)
      return {
        conditions: conditions[language],
        requiredFiles: [{ id: '1', description: identityDocument[language] }],
        optionalFiles: [],
      }
    },
  },
]
