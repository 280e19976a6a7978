import { mockStore } from '@/mocks/mockStore'
import { getContacts } from './contacts/actions'
import { getExchangeRates } from './exchange/actions'
import { getAds, getNews } from './informations/actions'

const rates = { baseCurrency: 'EUR', date: '2019-05-02', types: ['X'] }

test.each([
  { name: 'news', ask: getNews({ channel: 'WEB' }), query: { channel: 'WEB', coreVersion: '9994' } },
  { name: 'ads', ask: getAds({ width: 1080 }), query: { width: '1080', height: '2668', channel: 'INT' } },
  { name: 'contacts', ask: getContacts({ contactType: 'help' }), query: { channel: 'INT', contactType: 'help' } },
  { name: 'rates', ask: getExchangeRates(rates), query: { ...rates, types: 'X', channel: 'INT' } },
])('the $name are asked for by what is given, and else by what is configured', async ({ ask, query }) => {
  const { store, sent } = mockStore()
  await store.dispatch(ask).catch(() => {})
  expect(sent[0]?.query).toMatchObject(query)
})
