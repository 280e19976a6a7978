import { cannedBank, noConnection } from '@/mocks/cannedBank'
import { remoteConfig } from './remoteConfig'

test('the values fetched last stand in for a fetch that fails', async () => {
  const values = []
  for (const reply of [noConnection, { config: 'first' }, noConnection, () => '<html>', { config: 'second' }]) {
    cannedBank({ 'GET http://bank.test/remote-config': reply })
    values.push(await remoteConfig.fetchValue('config'))
  }
  expect(values).toEqual([undefined, 'first', 'first', 'first', 'second'])
})
