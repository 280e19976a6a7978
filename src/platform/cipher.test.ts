import { cipher } from './cipher'
import { cipher as browserCipher } from './cipher.web'

const key = '07'.repeat(32)
const text = 'Olá, João €'.repeat(2000)

// Jest hands the process's own `crypto` to every test file.
afterEach(() => Reflect.deleteProperty(crypto, 'subtle'))

test.each([
  { name: 'its own cipher', subtle: crypto.subtle },
  { name: 'none, over plain HTTP', subtle: undefined },
])(
  'a browser with $name reads what a phone wrote and the other way round, and refuses what was changed',
  async ({ subtle }) => {
    Object.defineProperty(crypto, 'subtle', { value: subtle, configurable: true })
    const encrypted = await browserCipher.encrypt(text, key)
    expect(await cipher.decrypt(encrypted, key)).toBe(text)
    expect(await browserCipher.decrypt(await cipher.encrypt(text, key), key)).toBe(text)

    const changed = encrypted.replace(/^./, first => (first === 'A' ? 'B' : 'A'))
    await expect(browserCipher.decrypt(changed, key)).rejects.toThrow()
    await expect(browserCipher.decrypt(encrypted, '08'.repeat(32))).rejects.toThrow()
  },
)
