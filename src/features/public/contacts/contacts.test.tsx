import { fireEvent, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { press, renderScreens } from '@/mocks/renderScreens'
import { getContacts } from '@/mocks/replies/contacts'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import ContactsScreen from './ContactsScreen'

const navigator = createStackNavigator({ Contacts: { screen: ContactsScreen } })

const open = (reply: Replies[string]) =>
  renderScreens(navigator, { replies: { 'GET app/configuration/contacts': reply } })

test('a number calls, an address writes, and other contacts only show', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue()
  const contacts = [
    null,
    { id: 1, type: 1, contact: 210000000 },
    { id: 2, type: 2, contact: 'apoio@bank.example' },
    { id: 3, type: 3, contact: 'Rua Direita' },
    { id: 4, type: 9, contact: 'Of no known type' },
  ]
  await open({ data: { ...getContacts.data, contacts: [null, { id: 1, title: 'Apoio', state: false, contacts }] } })
  for (const entry of contacts) if (entry) await fireEvent.press(await screen.findByText(String(entry.contact)))
  expect(openURL.mock.calls).toEqual([['tel:210000000'], ['mailto:apoio@bank.example']])
})

test('only a reply, not a failure, says that there are no contacts', async () => {
  const replies = [errorResponse({ error: { code: 2320 } }), {}, { data: { contacts: [] } }]
  await open(() => replies.shift())
  for (const _ of ['a refusal', 'a reply without a list']) {
    expect(screen.queryByText('There are no contacts')).toBeNull()
    await press('retryList')
  }
  expect(await screen.findByText('There are no contacts')).toBeVisible()
})
