import { cannedBank, noConnection } from '@/mocks/cannedBank'
import { remoteConfig } from './remoteConfig'

test('the values fetched last stand in for a fetch that fails', async () => {
  const values = []
  const failures = [noConnection, () => '<html>', { error: { code: 2310 }, status: 400 }]
  for (const reply of [noConnection, { config: 'first' }, ...failures, { config: 'second' }]) {
    cannedBank({ 'GET http://bank.test/remote-config': reply })
    values.push(await remoteConfig.fetchValue('config'))
  }
  expect(values).toEqual([undefined, 'first', 'first', 'first', 'first', 'second'])
})

test('a request that was sent ahead serves once, unless it has failed by then', async () => {
  const values = []
  for (const early of [{ config: 'early' }, noConnection]) {
    cannedBank({ 'GET http://bank.test/remote-config': early })
    remoteConfig.fetchAhead()
    await new Promise(setImmediate)
    cannedBank({ 'GET http://bank.test/remote-config': { config: 'late' } })
    values.push(await remoteConfig.fetchValue('config'), await remoteConfig.fetchValue('config'))
  }
  expect(values).toEqual(['early', 'late', 'late', 'late'])
})
