/*
 * Describes the request for the position, whose reply goes through the normalizer before it is
 * stored; where that throws, the dispatch rejects.
 */
import { patrimonyOperations } from '@/api/groups/patrimony'
import { plainRequest } from '@/api/plainRequest'
import type { RequestAction } from '@/api/requestAction'
import { normalizer } from './normalizer'
import { GET_INTEGRATED_POSITION, type Position } from './types'

export const getIntegratedPosition = (): RequestAction<Position> => ({
  type: GET_INTEGRATED_POSITION.DEFAULT,
  request: plainRequest(patrimonyOperations.getIntegratedPosition),
  onSuccess: normalizer.positions,
})
