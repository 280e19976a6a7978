import { systemOperations } from '@/api/groups/system'
import { plainRequest } from '@/api/plainRequest'
import { inBackground, type RequestAction } from '@/api/requestAction'
import { KEEP_ALIVE } from '@/reducers/authTypes'

export const keepAlive = (): RequestAction => ({
  type: KEEP_ALIVE.DEFAULT,
  request: plainRequest(systemOperations.keepAlive),
  meta: inBackground,
})
