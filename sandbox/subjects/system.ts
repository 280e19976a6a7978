import { requireText } from '../Refusal.ts'
import type { Route } from '../route.ts'

export const systemRoutes: Route[] = [
  { method: 'GET', path: 'system/keep-alive', answer: () => ({ keepAlive: { situation: '', description: '' } }) },
  {
    method: 'POST',
    path: 'system/logs',
    // The records can be read among the requests received.
    answer({ body }) {
      for (const name of ['body', 'level', 'id']) requireText(body, name)
    },
  },
]
