import { act, fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { AccessibilityInfo, Text } from 'react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { settle } from '@/mocks/renderScreens'
import Loader from './Loader'

test('under the loader a screen reader presses nothing, and says that it is loading if that takes long', async () => {
  let load = (_: string[]) => {}
  function Stage() {
    const [requests, setRequests] = useState<string[]>([])
    load = setRequests
    return (
      <>
        <Text>Screen</Text>
        <Loader requests={requests} />
        <Loader requests={requests.filter(request => request === 'ORDER')} />
      </>
    )
  }
  await renderInApp(<Stage />)
  const stopPropagation = jest.fn()
  const press = () => fireEvent(screen.getByText('Screen'), 'clickCapture', { stopPropagation })
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions)

  await act(() => load(['A']))
  await press()
  expect(stopPropagation).toHaveBeenCalledTimes(1)
  await settle()
  expect(announce.mock.calls).toEqual([['Loading', { queue: true }]])

  // The first of two loaders to end leaves the other's request covered.
  await act(() => load(['ORDER']))
  await act(() => load(['A']))
  await press()
  expect(stopPropagation).toHaveBeenCalledTimes(2)

  await act(() => load([]))
  await press()
  expect(stopPropagation).toHaveBeenCalledTimes(2)
  await act(() => load(['B']))
  await act(() => load([]))
  await settle()
  expect(announce).toHaveBeenCalledTimes(1)
})
