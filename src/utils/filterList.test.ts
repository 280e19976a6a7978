import { filterList } from './filterList'

const list = [
  { name: 'AB', amount: 12.5 },
  { name: 'Null (Lda)', amount: 0 },
  { name: '', amount: null },
]

test.each([
  { name: 'an empty search keeps all', search: '', found: [0, 1, 2] },
  { name: 'an absent search keeps all', search: null, found: [0, 1, 2] },
  { name: 'case and punctuation are ignored', search: 'a.b', found: [0] },
  { name: 'numbers are searched as texts', search: '12,5', found: [0] },
  { name: 'a field without a value never matches', search: 'null', found: [1] },
  { name: 'punctuation alone finds whatever has a value', search: '(*', found: [0, 1] },
])('$name', ({ search, found }) => expect(filterList(list, search).map(item => list.indexOf(item))).toEqual(found))
