import type { RequestAction } from '@/api/requestAction'
import { normalizer } from './normalizer'
import { GET_INTEGRATED_POSITION, type Position } from './types'

export const getIntegratedPosition = (): RequestAction<Position> => ({
  type: GET_INTEGRATED_POSITION.DEFAULT,
  request: { url: 'patrimony/integrated-position', method: 'GET', onSuccess: normalizer.positions },
})
