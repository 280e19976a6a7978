import * as Sensor from 'expo-local-authentication'
import { getItemAsync, setItemAsync } from 'expo-secure-store'
import { Platform } from 'react-native'
import { biometrics } from './biometrics'

jest.mock('expo-local-authentication', () => ({ authenticateAsync: jest.fn() }))

const texts = { description: 'Use your fingerprint to log in', cancelLabel: 'Cancel' }

/** Its owner answers each question, unless there is a `problem`. Its secure store does what the native sources do. */
function phoneWith(os: 'android' | 'ios') {
  jest.replaceProperty(Platform, 'OS', os)
  const fingersOf = new Map<string | undefined, number>()
  const phone = { fingers: 1, questions: 0, problem: '' }

  async function ask(prompt?: string) {
    expect(prompt).toBe(texts.description)
    phone.questions++
    if (phone.problem) throw new Error(phone.problem)
  }

  jest.mocked(Sensor.authenticateAsync).mockImplementation(async options => {
    await ask(options?.promptMessage)
    return { success: true }
  })
  jest.mocked(setItemAsync).mockImplementation(async (_key, _value, options) => {
    if (os === 'android') await ask(options?.authenticationPrompt)
    if (options?.requireAuthentication) fingersOf.set(options.keychainService, phone.fingers)
  })
  jest.mocked(getItemAsync).mockImplementation(async (_key, options) => {
    if (fingersOf.get(options?.keychainService) !== phone.fingers) return null
    await ask(options?.authenticationPrompt)
    return 'open'
  })
  return phone
}

/** A read that is recognised, and the lock that it gives. */
async function read(lock?: string) {
  const answer = await biometrics.authenticate(texts, lock)
  if (typeof answer === 'string') throw new Error(answer)
  return answer.lock
}

describe.each(['android', 'ios'] as const)('on %s', os => {
  test('each read asks once, and a finger that is added later opens no earlier lock', async () => {
    const phone = phoneWith(os)
    const ana = await read()
    expect(await read(ana)).toBe(ana)
    expect(phone.questions).toBe(2)

    phone.fingers++
    const rui = await read()
    expect(await biometrics.authenticate(texts, ana)).toBe('outdated')
    expect(await read(rui)).toBe(rui)
    expect(phone.questions).toBe(4)
  })

  test.each([
    { problem: 'Could not authenticate the user: User canceled the authentication. No', answer: 'cancelled' },
    { problem: 'Could not authenticate the user: Unknown error (code: 5). Left', answer: 'cancelled' },
    { problem: 'User canceled the operation.', answer: 'cancelled' },
    { problem: "Could not decrypt the value for key 'zelbomobile.lock'", answer: 'outdated' },
    { problem: 'Could not authenticate the user: Lockout. Too many attempts', answer: undefined },
  ])('"$problem" is $answer, and the lock stays', async ({ problem, answer }) => {
    const phone = phoneWith(os)
    const lock = await read()
    phone.problem = problem
    expect(await biometrics.authenticate(texts, lock).catch(() => undefined)).toBe(answer)
    phone.problem = ''
    expect(await read(lock)).toBe(lock)
  })

  test('a phone that ties no item to its fingers asks once all the same', async () => {
    const phone = phoneWith(os)
    jest.mocked(setItemAsync).mockRejectedValue(new Error('You must set `NSFaceIDUsageDescription`'))
    const lock = await read()
    expect(await read(lock)).toBe(lock)
    expect(phone.questions).toBe(2)
  })
})

test('who cancels the question on Android is not asked another one', async () => {
  const phone = phoneWith('android')
  phone.problem = 'Could not authenticate the user: User canceled the authentication. No'
  expect(await biometrics.authenticate(texts)).toBe('cancelled')
  expect(phone.questions).toBe(1)
})
