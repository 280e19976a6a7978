import { alphanumeric, numeric, phone } from './validators'

test.each([
  { rule: alphanumeric, passes: ['aZ09'], fails: ['', 'a b', 'é', 'a_'] },
  { rule: numeric, passes: ['', '007'], fails: ['1.5', '-1', '1\n'] },
  { rule: phone, passes: ['923000111', '00244923', '+244)923'], fails: ['', '+', '(244)923', '9+2'] },
])('$rule', ({ rule, passes, fails }) => {
  expect([...passes, ...fails].filter(text => rule.test(text))).toEqual(passes)
})
