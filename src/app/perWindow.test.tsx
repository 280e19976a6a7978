import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { perWindow } from './perWindow'

test('a new window gets a new application, and a new drawing of the same window does not', async () => {
  let launches = 0
  const Window = perWindow(() => {
    const launch = ++launches
    return () => <Text>Launch {launch}</Text>
  })
  await render(<Window />)
  await screen.rerender(<Window />)
  expect(screen.getByText('Launch 1')).toBeTruthy()
  await screen.unmount()
  await render(<Window />)
  expect(screen.getByText('Launch 2')).toBeTruthy()
})
