import { errorResponse, successResponse } from './cannedBank'
import { fixtures } from './fixtures'
import { type MockOptions, mockStore } from './mockStore'

export const mockResponse = { successResponse, errorResponse }

export const mockSupport = {
  fixtures,
  mockResponse,
  mockStore: (state?: MockOptions['state'], options?: Omit<MockOptions, 'state'>) => mockStore({ ...options, state }),
}
