import { act, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import type { Permission } from '@/api/Permissions'
import { renderInApp } from '@/mocks/renderInApp'
import { loggedIn } from '@/mocks/samples'
import { GET_USER_PERMISSIONS } from '@/reducers/profiles/types'
import { PermissionGate, type Permitted } from './PermissionGate'

test.each<{ name: string; permissions: Permission[]; oneOf?: boolean; opens: boolean }>([
  { name: 'all are held', permissions: ['getChecks', 'requestChecks'], opens: true },
  { name: 'one is missing', permissions: ['getChecks', 'cancelChecks'], opens: false },
  { name: 'one is enough', permissions: ['getChecks', 'cancelChecks'], oneOf: true, opens: true },
  { name: 'one would be enough', permissions: ['cancelChecks'], oneOf: true, opens: false },
  { name: 'none is named', permissions: [], opens: false },
])('decides when the permissions arrive: $name', async ({ permissions, oneOf, opens }) => {
  const { store } = await renderInApp(
    <PermissionGate.Toggle permissions={permissions} oneOf={oneOf}>
      <Text>Action</Text>
    </PermissionGate.Toggle>,
    { state: loggedIn() },
  )
  expect(screen.queryByText('Action')).toBeNull()

  const payload = { permissions: ['getChecks', 'requestChecks'] }
  await act(() => store.dispatch({ type: GET_USER_PERMISSIONS.FULFILLED, payload }))
  expect(screen.queryByText('Action') !== null).toBe(opens)
})

test('a wrapped component keeps its own props and follows the permissions', async () => {
  const Listing = PermissionGate.With(({ title, permissions }: { title: string } & Permitted) => (
    <Text>{`${title}: ${permissions.join()}`}</Text>
  ))
  const { store } = await renderInApp(<Listing title="Allowed" />, { state: loggedIn() })

  await act(() => store.dispatch({ type: GET_USER_PERMISSIONS.FULFILLED, payload: { permissions: ['getChecks'] } }))
  expect(screen.queryByText('Allowed: getChecks')).not.toBeNull()
})
