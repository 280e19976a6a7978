// The one script that runs on the machine's own Node. All else runs on the Node that it installs among the packages.
import { spawnSync } from 'node:child_process'
import { randomBytes } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'

/**
 * A missing file reads as empty text, so callers see no packages or no settings instead of an
 * error.
 */
const read = path => (existsSync(path) ? readFileSync(path, 'utf8') : '')
const packagesOf = path => JSON.parse(read(path) || '{}').packages ?? {}

function fail(message) {
  console.error(`\n${message}`)
  process.exit(1)
}

/**
 * Compares npm's own record of node_modules with the lock file. The entry '' is the project
 * itself. A package may be absent if it is optional, such as a binary for another platform, but
 * one that is present must have the locked version.
 */
function isInstalled() {
  const installed = packagesOf('node_modules/.package-lock.json')
  return Object.entries(packagesOf('package-lock.json')).every(
    ([path, { version, optional, devOptional }]) =>
      path === '' || (installed[path] ? installed[path].version === version : optional || devOptional),
  )
}

function install() {
  // npm sets both variables for the scripts it runs, so without `npm_execpath` there is no npm to
  // call.
  const { npm_node_execpath: node = process.execPath, npm_execpath: npm } = process.env
  if (!npm) fail('The packages are missing. Run "npm run setup".')
  console.log('Installing the packages of package-lock.json, Node 24 among them, into node_modules (about 1 GB).')
  console.log('This takes a minute or two, once. Nothing is installed outside this folder.')
  // The machine's Node may be too old for packages that never run on it: no warnings of that.
  const quiet = ['--loglevel=error', '--no-audit', '--no-fund', '--no-update-notifier']
  const { status } = spawnSync(node, [npm, 'ci', '--include=dev', '--prefer-offline', ...quiet], { stdio: 'inherit' })
  if (status !== 0)
    fail('The packages could not be installed. This step, and no other, needs to reach an npm registry.')
}

/**
 * Has to follow the installation, which may bring a Node of its own. Only the major version
 * counts: "22.11.0" is read as 22 and refused.
 */
function requireNode() {
  const hasOwn = existsSync('node_modules/.bin/node')
  if (!hasOwn && Number.parseInt(process.versions.node, 10) < 24) {
    fail(
      `The packages hold no Node for ${process.platform} on ${process.arch}. Install Node 24 or newer and try again.`,
    )
  }
}

function makeStorageKey() {
  const settings = read('.env.local')
  // A key that is already set is kept. A line commented out with # does not count as one.
  if (process.env.EXPO_PUBLIC_STORAGE_KEY || /^\s*(export\s+)?EXPO_PUBLIC_STORAGE_KEY\s*=\s*[^\s#]/m.test(settings))
    return
  const line = `EXPO_PUBLIC_STORAGE_KEY=${randomBytes(32).toString('hex')}`
  // Existing settings stay above the new line; `filter` drops them when empty, so a new file
  // starts without a blank line.
  writeFileSync('.env.local', `${[settings.trimEnd(), line].filter(Boolean).join('\n')}\n`, { mode: 0o600 })
  console.log('Wrote a random storage key to .env.local, which git does not track.')
}

if (!isInstalled()) install()
requireNode()
makeStorageKey()
