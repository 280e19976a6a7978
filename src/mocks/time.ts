// No test inherits the clock or the timers of the one before.
beforeEach(() => {
  jest.useFakeTimers()
})
