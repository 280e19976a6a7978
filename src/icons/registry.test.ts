import { Children, isValidElement, type ReactNode } from 'react'
import { themes } from '@/theme/themes'
import { laterDrawings, laterSets } from './banks/laterDrawings'
import { logoIcons } from './brand/logo'
import type { AvailableColors } from './colorRoles'
import { categoryGlyphs } from './common/categoryGlyphs'
import { interfaceGlyphs } from './common/interfaceGlyphs'
import { tabIcons } from './common/tabIcons'
import { glyph } from './drawing'
import { IconRegistry } from './registry'
import { dot } from './shapes'

const availableColors: AvailableColors = {
  primary: 'blue',
  'primary-light': 'skyblue',
  'primary-lighter': 'azure',
  dark: 'black',
  'dark-light': 'grey',
  white: 'white',
  'white-disabled': 'silver',
  success: 'green',
  warning: 'red',
  contrast: 'ivory',
}

type Painted = { d?: string; r?: number; fill?: string; children?: ReactNode }

const leavesOf = (node: ReactNode): Painted[] =>
  Children.toArray(node)
    .filter(child => isValidElement<Painted>(child))
    .flatMap(({ props }) => (props.children ? leavesOf(props.children) : [props]))

/** Each drawing itself, where the registry has a stand-in for one that loads later. */
const drawings = new Map(IconRegistry)
let names: string[]

beforeAll(async () => {
  for (const [name] of laterDrawings) drawings.delete(name)
  for (const load of Object.values(laterSets)) {
    for (const [name, drawing] of Object.entries(await load())) drawings.set(name, drawing)
  }
  names = [...drawings.keys()]
})

const draw = (name: string, active?: boolean) =>
  leavesOf(drawings.get(name)?.({ availableColors, fill: 'pink', active }))

const fillsOf = (name: string) => draw(name).map(({ fill }) => fill)

test('every layer of every drawing paints something, and nothing is cut off by the box', () => {
  const fits = ({ d = '', r }: Painted) =>
    r ||
    d
      .slice(1, -1)
      .split(/ZM| /)
      .every(at => at && +at >= 0 && +at <= 300)
  expect(names.filter(name => ![...draw(name), ...draw(name, true)].every(fits))).toEqual([])
})

test('single-colour drawings leave their colour to the group, but for the one that has its own', () => {
  const single = Object.keys({ ...tabIcons, ...interfaceGlyphs, ...categoryGlyphs, ...logoIcons })
  expect(single.filter(name => fillsOf(name).some(Boolean))).toEqual(['informations2'])
})

test.each([
  ['morv', 'blue'],
  ['lumi', 'blue'],
  ['pilo', 'white'],
  ['ondra', 'blue'],
  ['salvek', 'blue'],
  ['triona', 'blue'],
  ['tavo', 'skyblue,blue', 'azure,blue'],
])("the %s set is in the theme's colours whatever the caller's fill", (suffix, ...fills) => {
  const set = names.filter(name => name.endsWith(`-${suffix}`) && !name.startsWith('logo'))
  expect(new Set(set.map(name => fillsOf(name).join()))).toEqual(new Set(fills))
})

test.each([
  { name: 'current-account', fills: ['skyblue', 'blue', 'black'] },
  { name: 'transfer', fills: ['black', 'blue', 'skyblue'] },
  { name: 'frequent-operations-quelmo', fills: ['skyblue', 'black'] },
  { name: 'card-require-quelmo', fills: ['#dbecff', 'blue', 'black'] },
])('$name paints its layers in order', ({ name, fills }) => expect(fillsOf(name)).toEqual(fills))

test('a drawing that was already made follows a change of theme', () => {
  draw('transfer')
  const recoloured = IconRegistry.get('transfer')?.({ availableColors: { ...availableColors, dark: 'brown' } })
  expect(leavesOf(recoloured)[0]?.fill).toBe('brown')
})

test('only the tabs and the eye have an active form', () => {
  const changing = names.filter(name => draw(name)[0]?.d !== draw(name, true)[0]?.d)
  expect(changing).toEqual([...Object.keys(tabIcons), 'schedule', 'eye'])
})

test('every edition draws its menu options but the scheduled transfers, and no drawing is left out', () => {
  const options = Object.values(themes).flatMap(({ optionIcons }) => Object.values(optionIcons))
  const undrawn = options.filter(name => !drawings.has(name) && !name.startsWith('scheduled-transfers-'))
  expect(undrawn).toEqual(['mobile-payment-ondra'])
  expect(names).toHaveLength(264)
  expect(names.toSorted()).toEqual([...IconRegistry.keys()].sort())
})

test('a drawing is made when it is first asked for, and once', () => {
  const make = jest.fn(() => [dot(12, 12)])
  const drawing = glyph(make)
  expect(make).not.toHaveBeenCalled()
  drawing({ availableColors })
  drawing({ availableColors })
  expect(make).toHaveBeenCalledTimes(1)
})
