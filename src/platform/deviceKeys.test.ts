import { createVerify } from 'node:crypto'
import { getItemAsync } from 'expo-secure-store'
import { cipher } from './cipher'
import { generateKeyPair, getKeys } from './deviceKeys'
import { keyValueStorage } from './keyValueStorage'
import { rsa } from './rsa'
import { rsa as browserRsa } from './rsa.web'
import { secureStorage } from './secureStorage'
import { secureStorage as browserStorage } from './secureStorage.web'

test.each([
  { name: 'unreadable', stored: '{"privateKey' },
  { name: 'of an older version', stored: '{"version":3,"deviceId":"old"}' },
])('a record that is $name is replaced, once', async ({ stored }) => {
  await secureStorage.setItem('zelbomobile.privatekey', stored)
  expect(await getKeys()).toEqual({})
  const keys = await generateKeyPair()
  expect(keys.deviceId).toMatch(/^.+-\d{13}$/)
  expect(await generateKeyPair()).toEqual(keys)
})

test.each([
  { name: 'fails', answer: () => Promise.reject(new Error('locked')) },
  { name: 'keeps silent', answer: () => new Promise<never>(() => {}) },
])('a secure store that $name once does not cost the device its registered keys', async ({ answer }) => {
  const keys = await generateKeyPair()
  jest.mocked(getItemAsync).mockImplementationOnce(answer)
  const failure = expect(generateKeyPair()).rejects.toThrow()
  const found = getKeys()
  await jest.advanceTimersByTimeAsync(30_000)
  await failure
  expect(await found).toEqual(keys)
})

test('in a browser, what was encrypted under another key counts as absent', async () => {
  await keyValueStorage.setItem('item', await cipher.encrypt('theirs', '07'.repeat(32)))
  expect(await browserStorage.getItem('item')).toBeNull()
})

test.each([
  { name: 'a phone', form: rsa },
  { name: 'a browser', form: browserRsa },
])('a bank can verify what $name signs', async ({ form }) => {
  const pair = await form.generateKeyPair(1024)
  const signature = await form.sign('desafio ç', pair.private)
  expect(createVerify('RSA-SHA1').update('desafio ç').verify(pair.public, signature, 'base64')).toBe(true)
})
