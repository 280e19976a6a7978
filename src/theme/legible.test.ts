import { legible } from './legible'

const white = 'rgba(255,255,255,1)'

test.each([
  { name: 'an ink that can be read stays', ink: 'rgba(0,113,206,1)', ground: white, drawn: 'rgba(0,113,206,1)' },
  // 118 is the lightest grey that reaches 4.5 to 1 on white.
  {
    name: 'the lightest grey that passes stays',
    ink: 'rgba(118,118,118,1)',
    ground: white,
    drawn: 'rgba(118,118,118,1)',
  },
  { name: 'the next one is deepened', ink: 'rgba(119,119,119,1)', ground: white, drawn: 'rgba(116,116,116,1)' },
  { name: 'a ground too dark for any ink ends at black', ink: white, ground: 'rgba(9,9,9,1)', drawn: 'rgba(0,0,0,1)' },
])('$name', ({ ink, ground, drawn }) => expect(legible(ink, ground)).toBe(drawn))
