// What the entry imports without `import()` is downloaded and parsed before the first screen, at every start.
import { existsSync, readFileSync } from 'node:fs'
import { posix } from 'node:path'

/**
 * Finds the imports that remain in the running code. `import { type A, b } from 'x'` counts, also
 * over several lines, and so do `import 'x'` and re-exports. `import type` and the call
 * `import('x')` don't match.
 */
const CODE_IMPORT = /^(?:import (?!type )(?:[^']*? from )?|export (?:\*[^']*?|\{[^}]*\}) from )'([^']+)'/gm

describe.each(['web', 'native'])('the %s entry', platform => {
  // Packages keep their name. Other sources become paths from the project's root, where the tests
  // must run: `@/ui/x` gives `src/ui/x`. The platform's own file goes before the common one, and
  // the bare path comes last, since it would also match a folder.
  function resolve(source: string, importer: string) {
    if (!/^(@\/|\.)/.test(source)) return source
    const path = source.startsWith('@/') ? source.replace('@', 'src') : posix.join(posix.dirname(importer), source)
    const forms = [`.${platform}.ts`, `.${platform}.tsx`, '.ts', '.tsx', '/index.ts', '']
    return forms.map(form => path + form).find(existsSync) ?? path
  }

  /** The chains of imports from `start` to something `refused`. Only the files that are `followed` are looked into. */
  function chains(start: string, refused: (file: string) => boolean, followed = /^src\/.*\.tsx?$/) {
    // A Map also visits the entries that are added during the loop, so this walks breadth first,
    // and each file is read once even where imports form a circle.
    const chainTo = new Map([[start, start]])
    const found: string[] = []
    for (const [importer, chain] of chainTo) {
      for (const [, source = ''] of readFileSync(importer, 'utf8').matchAll(CODE_IMPORT)) {
        const file = resolve(source, importer)
        // A refused file is reported for each import of it, and isn't looked into.
        if (refused(file)) found.push(`${chain} > ${file}`)
        else if (followed.test(file) && !chainTo.has(file)) chainTo.set(file, `${chain} > ${file}`)
      }
    }
    return found
  }

  test('a reducer takes its action types from a leaf file, and brings no request and no view', () => {
    const refused = /^src\/(features\/.*(\/a|A)ctions\.ts|api\/groups\/|ui\/|.*\.tsx$)/
    expect(chains('src/reducers/root.ts', file => refused.test(file))).toEqual([])
  })

  test.each(['Public', 'Private'])('the navigators of %s hold only names and lazy screens', area => {
    // Home is the first screen.
    const navigators = /^src\/(app|features)\/(?!access\/home\/Home\.)/
    // A list of what may be imported, so a new dependency fails until it is entered here. Home is
    // allowed as a feature, but its own imports aren't followed.
    const allowed = [
      /^react$/,
      /^src\/(app|features|navigation|theme)\//,
      /^src\/utils\/(lazy|constants|businessConstants)\./,
      /^src\/ui\/screen\/(Scene|Tabs|ErrorBoundary|navigationUtils|publicBackground)\./,
    ]
    expect(chains(`src/app/${area}.tsx`, file => !allowed.some(rule => rule.test(file)), navigators)).toEqual([])
  })

  test('forms, calendars, charts, maps and the key generator wait until they are needed', () => {
    const heavy = /^(formik|yup|d3-|leaflet|node-forge|react-native-(maps|tab-view|drawer-layout)|src\/gallery)/
    expect(chains('src/app/index.ts', file => heavy.test(file))).toEqual([])
  })

  test('the cipher is the one that phone and browser have themselves', () => {
    expect(chains('src/app/index.ts', file => file === '@noble/ciphers/aes.js')).toEqual([])
  })

  test('the first screen animates without the lists that come with the whole `Animated`', () => {
    const whole = /^import \{[^}]*\bAnimated\b[^}]*\} from 'react-native'/m
    // The path is tested first, because a package has only a name here and no file to read.
    const takesWhole = (file: string) =>
      /^src\/(?!platform\/Animated)/.test(file) && whole.test(readFileSync(file, 'utf8'))
    expect(chains('src/app/index.ts', takesWhole)).toEqual([])
  })

  test('the walk sees through to the screens of the start', () => {
    // The other tests expect empty lists, which a walk that finds no files would also give. This
    // one fails then.
    expect(chains('src/app/index.ts', file => file === 'src/features/access/home/WelcomeScene.tsx')).toHaveLength(1)
  })
})
