import { act, fireEvent, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { renderInApp } from '@/mocks/renderInApp'
import { getContacts } from '@/mocks/replies/contacts'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { NavigationRoot } from '@/navigation/NavigationRoot'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import ErrorBoundary from '@/ui/screen/ErrorBoundary'
import ContactsScreen from './ContactsScreen'

const navigator = createStackNavigator({ Contacts: { screen: ContactsScreen } })

function Screens() {
  const nav = useAppSelector(state => state.nav)
  return <NavigationRoot navigator={navigator} state={nav} dispatch={useAppDispatch()} ErrorBoundary={ErrorBoundary} />
}

async function open(reply: Replies[string]) {
  await renderInApp(<Screens />, { navigator, replies: { 'GET app/configuration/contacts': reply } })
  await act(async () => {})
}

test('a number calls, an address writes, and other contacts only show', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue()
  const contacts = [
    { id: 1, type: 1, contact: 210000000 },
    { id: 2, type: 2, contact: 'apoio@bank.example' },
    { id: 3, type: 3, contact: 'Rua Direita' },
    { id: 4, type: 9, contact: 'Of no known type' },
  ]
  await open({ data: { ...getContacts.data, contacts: [{ id: 1, title: 'Apoio', state: false, contacts }] } })
  for (const { contact } of contacts) await fireEvent.press(await screen.findByText(String(contact)))
  expect(openURL.mock.calls).toEqual([['tel:210000000'], ['mailto:apoio@bank.example']])
})

test('only a reply, not a failure, says that there are no contacts', async () => {
  const replies = [errorResponse({ error: { code: 2320 } }), {}]
  await open(() => replies.shift())
  const retry = await screen.findByTestId('retryList')
  expect(screen.queryByText('There are no contacts')).toBeNull()
  await fireEvent.press(retry)
  expect(await screen.findByText('There are no contacts')).toBeVisible()
})
