/**
 * Loads the scaling module afresh for a device of the given measures, because it reads the screen
 * only once, while loading. The registry is emptied first and the measures are set before the
 * module is required; in another order it would keep those of an earlier case.
 */
function onDevice(width: number, height: number, scale: number): typeof import('./scaling') {
  jest.resetModules()
  const measures = { width, height, scale, fontScale: 1 }
  require('react-native').Dimensions.set({ screen: measures, window: measures })
  return require('./scaling')
}

test('nothing is scaled at pixel ratio 1', () => {
  const { scale } = onDevice(700, 700, 1)
  expect([scale.horizontal(24), scale.vertical(24)]).toEqual([24, 24])
})

test.each([
  { held: 'upright', width: 700, height: 2040 },
  { held: 'on its side', width: 2040, height: 700 },
])('on a phone held $held the style sheet stretches each length in its own direction alone', ({ width, height }) => {
  // The factors are 700 / 350 = 2 across and 2040 / 680 = 3 down, in both positions.
  const { StyleSheet } = onDevice(width, height, 2)
  const box = Object.freeze({ margin: 8, marginLeft: 8, top: -2, width: '50%', fontSize: 12, minHeight: 44 })
  expect(StyleSheet.create({ box })).toEqual({ box: { ...box, margin: 24, marginLeft: 16, top: -6 } })
})
