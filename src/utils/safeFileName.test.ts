import { safeFileName } from './safeFileName'

test.each([
  ['Comissão de gestão, n.º 3 2020-07-28.pdf', 'Comissão de gestão, n.º 3 2020-07-28.pdf'],
  ['../../keys.pdf', '__.._keys.pdf'],
  ['TRF a\\b 28/07/2020.pdf', 'TRF a_b 28_07_2020.pdf'],
  ['BI[1]|2.pdf', 'BI_1__2.pdf'],
  ['a\u0000b\nc\u0085.pdf', 'a_b_c_.pdf'],
  ['..', '_'],
  ['', '_'],
])('%j is saved as %j', (name, safe) => expect(safeFileName(name)).toBe(safe))
