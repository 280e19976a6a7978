import { errorResponse, successResponse } from './cannedBank'
import { fixtures } from './fixtures'
import { mockStore } from './mockStore'

export const mockResponse = { successResponse, errorResponse }

export const mockSupport = { fixtures, mockResponse, mockStore }
