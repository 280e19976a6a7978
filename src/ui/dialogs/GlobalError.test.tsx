import { render } from '@testing-library/react-native'
import { Alert } from 'react-native'
import GlobalError from './GlobalError'

test('every error is acknowledged at once, but none is shown while an alert is open', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {})
  const handler = jest.fn()
  const { rerender } = await render(<GlobalError error={{}} handler={handler} />)
  const raise = (code: number) =>
    rerender(<GlobalError error={{ code, message: `Error ${code}`, coreMessages: ['a', 'b'] }} handler={handler} />)

  await raise(1)
  await raise(2)
  alert.mock.lastCall?.[2]?.[0]?.onPress?.()
  await raise(3)

  expect(handler.mock.calls.flat()).toEqual([1, 2, 3])
  expect(alert.mock.calls.map(([title, message]) => [title, message])).toEqual([
    ['Error 1', 'a\nb'],
    ['Error 3', 'a\nb'],
  ])
})
