import { presses } from '@/utils/presses'

// No test inherits the clock, the timers or the last press of the one before.
beforeEach(() => {
  jest.setSystemTime(0)
  presses.note()
  jest.useFakeTimers()
})
