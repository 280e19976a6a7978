import promiseMiddleware from 'redux-promise-middleware'
import type { AppMiddleware } from '@/reducers/hooks'
import { apiMiddleware } from './apiMiddleware'
import { confirmationMiddleware } from './confirmationMiddleware'
import { errorMiddleware } from './errorMiddleware'
import { faultMiddleware } from './faultMiddleware'
import { finishedOrderMiddleware } from './finishedOrderMiddleware'
import { loggerMiddleware } from './loggerMiddleware'
import { navigationGuardMiddleware } from './navigationGuardMiddleware'
import { setupMiddleware } from './setupMiddleware'
import { thunkMiddleware } from './thunkMiddleware'

/**
 * What a stage dispatches enters at the top again and is reduced before the action that caused it.
 * Only "X_PENDING" goes from the promise stage straight on.
 */
export const createMiddlewares = (): AppMiddleware[] => [
  thunkMiddleware,
  apiMiddleware,
  promiseMiddleware,
  faultMiddleware,
  errorMiddleware,
  setupMiddleware,
  confirmationMiddleware,
  finishedOrderMiddleware,
  navigationGuardMiddleware,
  loggerMiddleware,
]
