import { errorResponse, successResponse } from './cannedBank'
import { fixtures } from './fixtures'
import { type MockOptions, mockStore } from './mockStore'

export const mockResponse = { successResponse, errorResponse }

/** All of it in one record. Its `mockStore` takes the state first, which is all that many a caller gives. */
export const mockSupport = {
  fixtures,
  mockResponse,
  mockStore: (state?: MockOptions['state'], options?: Omit<MockOptions, 'state'>) => mockStore({ ...options, state }),
}
