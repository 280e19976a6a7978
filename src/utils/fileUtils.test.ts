import { addBase64Header, clearBase64Header } from './fileUtils'

test.each([
  [addBase64Header('QUJD', 'pdf'), 'QUJD'],
  ['data:QUJD', 'QUJD'],
  ['no data:a,b', 'no data:a,b'],
])('without its header %s is %s', (text, content) => expect(clearBase64Header(text)).toBe(content))
