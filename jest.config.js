const { transform } = require('jest-expo/jest-preset')

const [babelJest, babelOptions] = transform['\\.[jt]sx?$']
// Screens load with import(), which Jest's own module system only knows as require().
const babel = [babelJest, { ...babelOptions, plugins: ['@babel/plugin-transform-dynamic-import'] }]

// Every test starts at the same moment, in the same place, and its time passes only when it says so.
process.env.TZ = 'Europe/Lisbon'
const fakeTimers = {
  enableGlobally: true,
  now: Date.parse('2026-06-17T15:00+01:00'),
  doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'],
}

module.exports = {
  preset: 'jest-expo',
  testEnvironment: './src/mocks/environment.js',
  resolver: 'react-native-reanimated/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup.js', './src/mocks/nativeModules.ts'],
  setupFilesAfterEnv: ['./src/mocks/time.ts'],
  fakeTimers,
  roots: ['src'],
  testMatch: ['**/*.test.{ts,tsx}'],
  // No measure of a test: a first run on a busy machine compiles for minutes what it loads on the way.
  testTimeout: 600_000,
  // On a busy machine a worker takes longer than the usual half second to give its memory back, and counts as leaking.
  workerGracefulExitTimeout: 10_000,
  // Many packages ship ES modules only: all but Babel's own go through Babel.
  transform: { ...transform, '\\.[jt]sx?$': babel, '\\.mjs$': babel },
  transformIgnorePatterns: ['/node_modules/(@babel|@react-native/babel-preset|react-native-reanimated/plugin)/'],
}
