import type { RequestAction } from '@/api/requestAction'
import { KEEP_ALIVE } from '@/reducers/authTypes'

export const keepAlive = (): RequestAction => ({
  type: KEEP_ALIVE.DEFAULT,
  request: { url: 'system/keep-alive', method: 'GET' },
})
