/*
 * Checks the parts of a status screen one by one: what the result says, what is read aloud, where
 * the header's right action leads and how the details choose their form. Parts that read the route
 * or navigate are mounted as the screen of a one-route stack by `renderRoute`, while the details
 * alone need no more than the app's providers.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { AccessibilityInfo } from 'react-native'
import type { MockOptions } from '@/mocks/mockStore'
import { renderInApp } from '@/mocks/renderInApp'
import { press, renderScreens, settle } from '@/mocks/renderScreens'
import { loggedIn, savedProfile } from '@/mocks/samples'
import { goBack, navigate, reset } from '@/navigation/actions'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { Params } from '@/navigation/types'
import Text from '@/ui/base/Text'
import StatusDetails from './StatusDetails'
import StatusHeader from './StatusHeader'
import StatusResult from './StatusResult'

/**
 * The parameters belong to the route's definition, so the element finds them on its first render,
 * as it would after an order.
 */
function renderRoute(element: ReactElement, { params, state }: { params?: Params; state?: MockOptions['state'] }) {
  const navigator = createStackNavigator({ SampleStatus: { screen: () => element, params } })
  return renderScreens(navigator, { state })
}

const unknown = { unknownOutcome: true, message: 'Check your movements' }
const own = <Text>The transfer failed</Text>

// The name and the outcome are separate texts, which the matcher joins without a space: hence
// "Transferwas". The last case passes `own` and expects it to be ignored.
test.each([
  { name: 'a refusal', error: { code: 2310 }, says: 'Transferwas not successful' },
  { name: "a screen's own words", error: { code: 2310 }, own, says: 'The transfer failed' },
  { name: 'an unknown outcome', error: unknown, says: 'Transferhas an unconfirmed resultCheck your movements' },
  { name: 'an unknown outcome, whatever the screen says', error: unknown, own, says: /^Transferhas an unconfirmed/ },
])('the result of $name', async ({ error, own, says }) => {
  await renderRoute(<StatusResult status="error" message="Transfer" messageComponent={own} />, { params: { error } })
  expect(screen.getByTestId('statusResult')).toHaveTextContent(says)
})

// The result and the details each announce their texts, but a single joined call is expected, in
// the order on screen.
test('a phone reads out an unknown outcome once: with the advice, with the warnings, and in one go', async () => {
  const said = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear()
  const screens = {
    SampleStatus: {
      params: { error: unknown },
      screen: () => (
        <>
          <StatusResult status="error" message="Transfer" />
          <StatusDetails status="error" details={['No reply']} />
        </>
      ),
    },
    SampleNext: { screen: () => null },
  }
  const { store } = await renderScreens(createStackNavigator(screens))
  // Leaving the screen and coming back must not repeat the announcement.
  for (const action of [navigate('SampleNext'), goBack()]) {
    await act(async () => store.dispatch(action))
    await settle()
  }
  expect(said.mock.calls).toEqual([
    ['Transfer\nhas an unconfirmed result\nCheck your movements\nNo reply', { queue: true }],
  ])
})

// An empty list of permissions stands for rights not yet known, and then the pending operations
// are offered. The row "none" gives a list that isn't empty but lacks the right, so the caller's
// own action stays.
test.each([
  { contract: 'corporate', status: 'pending', right: 'getPendingOperations', title: 'Pending' },
  { contract: 'corporate', status: 'pending', right: 'rights that are under way', title: 'Pending' },
  { contract: 'corporate', status: 'pending', right: 'none', title: 'Accounts' },
  { contract: 'corporate', status: 'success', right: 'getPendingOperations', title: 'Accounts' },
  { contract: 'private', status: 'pending', right: 'getPendingOperations', title: 'Accounts' },
] as const)('a $contract customer with $right goes on from $status to $title', async given => {
  const { contract, status, right, title } = given
  const toAccounts = jest.fn()
  const { actions } = await renderRoute(
    <StatusHeader status={status} titleRight="Accounts" actionRight={toAccounts} />,
    {
      state: loggedIn(savedProfile({ contract }, { permissions: /under way/.test(right) ? [] : [right] })),
    },
  )
  await fireEvent.press(screen.getByRole('button', { name: title }))
  expect(toAccounts).toHaveBeenCalledTimes(title === 'Accounts' ? 1 : 0)
  // The route doesn't mark an order as finished, so no way out runs before these two actions. The
  // reset has to come first, to clear what was open there.
  expect(actions).toEqual(title === 'Pending' ? [reset('PendingOperations'), navigate('PendingOperations')] : [])
})

// A caller may set `collapsible` for its successes and still pass plain warnings: the form of
// `details` decides.
test('a failure shows its warnings also where a success has sections', async () => {
  await renderInApp(<StatusDetails status="error" collapsible details={['No funds']} />)
  expect(screen.getByText('No funds')).toBeOnTheScreen()
})

test('an error without warnings has no empty block of them', async () => {
  await renderInApp(<StatusDetails status="error" details={[]} />)
  expect(screen.queryByText('WARNINGS')).toBeNull()
})

test('sections start closed, and open independently', async () => {
  // The sections are plain names, and the two functions turn a name into its header and its
  // content.
  const details = {
    sections: ['a', 'b', 'c'],
    header: (name: string) => <Text>{name}</Text>,
    content: (name: string) => <Text>{`inside ${name}`}</Text>,
  }
  await renderInApp(<StatusDetails status="success" collapsible details={details} />)
  expect(screen.queryByText(/inside/)).toBeNull()
  // The second press on `section1` closes it again while its neighbours stay open, which leaves a
  // and c.
  await press('section0', 'section1', 'section2', 'section1')
  expect(screen.getAllByText(/inside/).map(text => text.children[0])).toEqual(['inside a', 'inside c'])
})
