/*
 * Runs the project's checks one after another as shell commands that print straight to the
 * terminal, and exits with code 1 at the first that fails. The browser tests come last because
 * they use the web bundle exported to dist/web before them.
 */
import { spawnSync } from 'node:child_process'
import { styleText } from 'node:util'
import { launchOptions, NO_BROWSER } from './chromium.ts'

function fail(message: string): never {
  console.error(styleText('red', `\n${message}`))
  process.exit(1)
}

function step(name: string, command: string, settings = {}) {
  console.log(`\n${styleText('bold', name)}  ${styleText('dim', command)}`)
  // A command killed by a signal has a null status, which also counts as failed.
  const { status } = spawnSync(command, { shell: true, stdio: 'inherit', env: { ...process.env, ...settings } })
  if (status !== 0) fail(`${name} failed.`)
}

step('Type check', 'tsc')
step('Lint', 'biome check --error-on-warnings')
step('Unit tests', 'jest')
step('Sandbox tests', 'node --test "sandbox/**/*.test.ts"')
step('Native projects', 'node --test scripts/nativeProjects.test.ts')
// The browser tests bring their own bank, whatever address .env.local names.
step('Web bundle', 'expo export --platform web --output-dir dist/web', { EXPO_PUBLIC_REMOTE_CONFIG_URL: '' })
step('Android and iOS bundles', 'expo export --platform android --platform ios --output-dir dist/phones')
// Asked this late so that a machine without a browser still runs all the other checks.
if (!launchOptions.executablePath) fail(`All else passed, but the browser tests could not run.\n${NO_BROWSER}`)
step('Browser tests', 'playwright test', { WEB_EXPORT: 'dist/web' })

console.log(styleText('green', '\nEverything passed.'))
