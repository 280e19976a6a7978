import { spawnSync } from 'node:child_process'
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { EXPO } from '../expo.ts'

const scratch = mkdtempSync(join(tmpdir(), 'bench-'))
process.on('exit', () => rmSync(scratch, { recursive: true }))

/** Exports a copy of the project that starts at `main`, so that every entry is built alike. Gives the export's folder. */
export function build(main: string, platforms: string[]) {
  console.log(`Building ${main} for ${platforms.join(' and ')}`)
  const project = mkdtempSync(join(scratch, 'project-'))
  for (const name of ['src', 'public', 'plugins', 'scripts/bench', 'app.json', 'metro.config.js', 'tsconfig.json']) {
    cpSync(name, join(project, name), { recursive: true })
  }
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'), 'junction')
  writeFileSync(
    join(project, 'package.json'),
    JSON.stringify({ ...JSON.parse(readFileSync('package.json', 'utf8')), main }),
  )

  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [EXPO, 'export', ...platforms.flatMap(platform => ['--platform', platform])],
    { cwd: project, encoding: 'utf8', env: { ...process.env, EXPO_PUBLIC_REMOTE_CONFIG_URL: '' } },
  )
  if (status !== 0) throw new Error(`The build failed:\n${stdout}${stderr}`)
  return join(project, 'dist')
}
