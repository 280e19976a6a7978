import { createAppIntl } from './createAppIntl'
import { customMessages } from './customMessages'
import { messages } from './messages'

const withLogin = (text: string) => createAppIntl('pt-PT', { ...messages.PT, ...customMessages.PT, 'app.login': text })

test('a plain text leaves Intl asleep', () => {
  const wakers = [jest.spyOn(Intl.NumberFormat, 'supportedLocalesOf'), jest.spyOn(Intl, 'NumberFormat')]
  expect(withLogin('Entrar').formatMessage({ id: 'app.login' })).toBe('Entrar')
  for (const waker of wakers) expect(waker).not.toHaveBeenCalled()
  jest.restoreAllMocks()
})

test.each([
  { text: '{count, number} contas', shown: '1,5 contas' },
  { text: "d''Ouro", shown: "d'Ouro" },
  { text: '<b>Sim</b>', shown: 'SIM' },
])('$text is formatted, in the locale given', ({ text, shown }) => {
  const values = { count: 1.5, b: (parts: string[]) => parts.join().toUpperCase() }
  expect(withLogin(text).formatMessage({ id: 'app.login' }, values)).toBe(shown)
})
