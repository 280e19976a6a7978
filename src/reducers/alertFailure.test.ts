import { errorResponse, noConnection, timeOut } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { connectivity } from '@/platform/connectivity'
import { alertFailure } from './alertFailure'
import { raiseGlobalError } from './errors'

const generic = 'Could not finish request. Please try again later'
const refusal = (code: number, coreMessages?: string[]) => errorResponse({ error: { code, coreMessages } })

afterEach(() => jest.restoreAllMocks())

test.each([
  { name: 'a refusal', reply: refusal(2351, ['Closed']), told: ['Error getting pending operations'] },
  { name: 'one whose code has no text', reply: refusal(2302, ['Closed']), told: ['Closed'] },
  { name: 'a time-out', reply: timeOut, told: [generic] },
  { name: 'a reply that cannot be read', reply: {}, told: [generic] },
  { name: 'a server fault, which the chain tells', reply: errorResponse({}, 500), told: [generic] },
  {
    name: 'a bank out of reach',
    reply: noConnection,
    told: ['Connection could not be established. Please try again.'],
  },
  { name: 'no network, which has its dialog', reply: noConnection, isConnected: false },
  { name: 'an ended session, which has its own alert', reply: refusal(2301) },
])('a press is answered once: $name', async ({ reply, told, isConnected = true }) => {
  jest.spyOn(connectivity, 'isConnected').mockReturnValue(isConnected)
  const { store, actions } = mockStore({ replies: { 'GET details': reply } })
  const onSuccess = (body: { details: { id: string } }) => body.details.id

  const failure = await store
    .dispatch({ type: 'GET_DETAILS', request: { url: 'details', method: 'GET' }, onSuccess })
    .catch(cause => cause)
  store.dispatch(alertFailure(failure))
  store.dispatch(alertFailure(failure))

  expect(actions.filter(raiseGlobalError.match).map(({ payload }) => payload.coreMessages)).toEqual(told ? [told] : [])
})
