import { render } from '@testing-library/react-native'
import { Alert } from 'react-native'
import type { ApiError } from '@/api/apiError'
import GlobalError from './GlobalError'

test('every error is acknowledged at once, but only one that must be read outlasts an open alert, once', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {})
  const handler = jest.fn()
  const { rerender } = await render(<GlobalError error={{}} handler={handler} />)
  const raise = (code: number, more?: ApiError) => {
    const error = { code, message: `Error ${code}`, coreMessages: ['a', 'b'], ...more }
    return rerender(<GlobalError error={error} handler={handler} />)
  }
  function pressOk() {
    alert.mock.lastCall?.[2]?.[0]?.onPress?.()
    jest.advanceTimersByTime(500)
  }

  await raise(1)
  await raise(2)
  await raise(3, { mustBeRead: true })
  await raise(3, { mustBeRead: true })
  expect(alert).toHaveBeenCalledTimes(1)
  pressOk()
  pressOk()
  await raise(4)

  expect(handler.mock.calls.flat()).toEqual([1, 2, 3, 3, 4])
  expect(alert.mock.calls.map(([title, message]) => [title, message])).toEqual([
    ['Error 1', 'a\nb'],
    ['Error 3', 'a\nb'],
    ['Error 4', 'a\nb'],
  ])
})
