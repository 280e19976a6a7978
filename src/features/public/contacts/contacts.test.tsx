import { fireEvent, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { press, renderScreens } from '@/mocks/renderScreens'
import { getContacts as contactsReply } from '@/mocks/replies/contacts'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { getContacts } from './actions'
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
  await open({ data: { ...contactsReply.data, contacts: [null, { id: 1, title: 'Apoio', state: false, contacts }] } })
  for (const entry of contacts) if (entry) await fireEvent.press(await screen.findByText(String(entry.contact)))
  expect(openURL.mock.calls).toEqual([['tel:210000000'], ['mailto:apoio@bank.example']])
})

test('only a reply, not a failure, says that there are no contacts', async () => {
  const replies = [errorResponse({ error: { code: 2320 } }), {}]
  await open(() => replies.shift())
  expect(screen.queryByText('There are no contacts')).toBeNull()
  await press('retryList')
  expect(await screen.findByText('There are no contacts')).toBeVisible()
})

test('a reply without a list takes no contact away', async () => {
  const replies = [contactsReply, {}]
  const { store } = mockStore({ replies: { 'GET app/configuration/contacts': () => replies.shift() } })
  await store.dispatch(getContacts())
  const held = store.getState().contacts
  await store.dispatch(getContacts())
  expect([held.result.contacts.length > 0, store.getState().contacts]).toEqual([true, held])
})
