import { sendLogError } from './logActions'

test.each([
  { hour: 0, time: '12:07:09' },
  { hour: 12, time: '12:07:09' },
  { hour: 15, time: '03:07:09' },
])('a crash at hour $hour is reported at $time, with its stack as a JSON text', ({ hour, time }) => {
  jest.setSystemTime(new Date(2024, 0, 1, hour, 7, 9))
  const id = expect.stringMatching(`^${time} \\(`)
  expect(sendLogError('stack').request.data).toEqual({ body: '"stack"', level: 'error', id })
})
