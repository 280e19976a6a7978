/*
 * Checks the lookups of a created theme against real editions: how colours are read and written,
 * what a missing variant or level gives, and which pictogram a menu id finds.
 */
import { hexToRgb, themeCreator } from './themeCreator'
import { themes } from './themes'

const morv = themeCreator(themes.morv)

// The pairs 4d, a0 and ff are 77, 160 and 255. Three or seven digits do not match, since the
// pattern wants exactly six.
test.each([
  { color: '4da0ff', rgb: { r: 77, g: 160, b: 255 } },
  { color: '#00ACE4', rgb: { r: 0, g: 172, b: 228 } },
  { color: '#fff', rgb: undefined },
  { color: '#fffffff', rgb: undefined },
  { color: undefined, rgb: undefined },
])('hexToRgb of $color', ({ color, rgb }) => expect(hexToRgb(color)).toEqual(rgb))

// Each default is left out once: `color()` means primary, main and solid. The edition's primary
// has no `dark`, so that case ends at its main colour, #0071ce.
test.each([
  { name: 'all defaults', color: morv.color(), is: 'rgba(0,113,206,1)' },
  { name: 'an opacity level', color: morv.color('dark', 'main', 'secondary'), is: 'rgba(29,29,27,0.2)' },
  { name: 'a role that the edition keeps', color: morv.color('common', 'white', 'solid'), is: 'rgba(255,255,255,1)' },
  { name: 'a replaced role keeps no base variant', color: morv.color('primary', 'dark'), is: 'rgba(0,113,206,1)' },
  { name: 'an entry that is not hexadecimal', color: morv.color('warning', 'contrastText'), is: 'rgba(0, 0, 0, 0.87)' },
  { name: "the edition's gradient", color: morv.gradient().end, is: 'rgba(0,82,149,1)' },
  { name: 'a gradient that it keeps', color: morv.gradient('tertiary').start, is: 'rgba(26,76,109,1)' },
])('colour: $name', ({ color, is }) => expect(color).toBe(is))

// One edition adds the bill payments and drops the scheduled transfers, the other does neither.
test.each([
  { edition: 'morv', menuId: 'scheduled-transfers', icon: 'scheduled-transfers-morv' },
  { edition: 'luminam', menuId: 'scheduled-transfers', icon: undefined },
  { edition: 'luminam', menuId: 'payments-topup', icon: 'payments-topup-lumi' },
  { edition: 'morv', menuId: 'payments-topup', icon: undefined },
  { edition: 'morv', menuId: 'constructor', icon: undefined },
] as const)('the pictogram of $menuId in $edition', ({ edition, menuId, icon }) =>
  expect(themeCreator(themes[edition]).icons(menuId)).toBe(icon),
)
