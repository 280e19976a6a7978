/*
 * Checks that plain texts bypass `Intl`, that texts with syntax are formatted, and that dates keep
 * their day when the time zone changes.
 */
import { travelTo } from '@/mocks/travelTo'
import { createAppIntl } from './createAppIntl'
import { customMessages } from './customMessages'
import { messages } from './messages'

const withLogin = (text: string) => createAppIntl('pt-PT', { ...messages.PT, ...customMessages.PT, 'app.login': text })

test('a plain text leaves Intl asleep', () => {
  // The order matters: the second spy replaces `Intl.NumberFormat` itself, and the first has to be
  // set on the real one.
  const wakers = [jest.spyOn(Intl.NumberFormat, 'supportedLocalesOf'), jest.spyOn(Intl, 'NumberFormat')]
  expect(withLogin('Entrar').formatMessage({ id: 'app.login' })).toBe('Entrar')
  for (const waker of wakers) expect(waker).not.toHaveBeenCalled()
  jest.restoreAllMocks()
})

// Each text holds one of the characters that keep it from being handed out as plain: a brace, an
// apostrophe or an angle bracket.
test.each([
  { text: '{count, number} contas', shown: '1,5 contas' },
  { text: "d''Ouro", shown: "d'Ouro" },
  { text: '<b>Sim</b>', shown: 'SIM' },
])('$text is formatted, in the locale given', ({ text, shown }) => {
  const values = { count: 1.5, b: (parts: string[]) => parts.join().toUpperCase() }
  expect(withLogin(text).formatMessage({ id: 'app.login' }, values)).toBe(shown)
})

test('a day keeps its name over a journey, whichever zone the formatters are in', () => {
  const intl = withLogin('')
  // Makes its date anew on each call, after the journey. Midnight in Luanda is 23:00 UTC on the
  // day before; `asUtc` adds the hour back, so the day stays Friday the 1st.
  const write = () => intl.formatDate(new Date(2027, 0, 1), { weekday: 'long', day: 'numeric' })
  const written = ['Atlantic/Azores', 'Africa/Luanda'].map(zone => {
    travelTo(zone)
    return write()
  })
  expect(written).toEqual(['sexta-feira, 1', 'sexta-feira, 1'])
})
