import { loadCipher } from './cipher'
import { loadCipher as loadBrowserCipher } from './cipher.web'

const key = new Uint8Array(32).fill(7)
const nonce = new Uint8Array(12).fill(1)
const plain = Uint8Array.of(1, 2, 3)

// Jest hands the process's own `crypto` to every test file.
afterEach(() => Reflect.deleteProperty(crypto, 'subtle'))

test.each([
  { name: 'its own cipher', subtle: crypto.subtle },
  { name: 'none, over plain HTTP', subtle: undefined },
])('a browser with $name reads what the library wrote, and refuses changed bytes', async ({ subtle }) => {
  Object.defineProperty(crypto, 'subtle', { value: subtle, configurable: true })
  const [library, browser] = [await loadCipher(), await loadBrowserCipher()]
  const encrypted = await library(key, nonce).encrypt(plain)

  expect([...(await browser(key, nonce).decrypt(encrypted))]).toEqual([...plain])
  await expect(async () => browser(key, nonce).decrypt(encrypted.map(byte => byte ^ 1))).rejects.toThrow()
})
