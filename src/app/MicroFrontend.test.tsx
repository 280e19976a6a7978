/*
 * Renders MicroFrontend twice against a faked page, whose head collects the scripts in an array,
 * so that the test itself decides when `onload` fires.
 */
import { renderInApp } from '@/mocks/renderInApp'
import { MicroFrontend } from './MicroFrontend'

process.env.EXPO_PUBLIC_MICRO_FRONTEND_ORIGIN = 'https://apps.bank.test'
process.env.EXPO_PUBLIC_MICRO_FRONTEND_DIGESTS = JSON.stringify({
  '/loans/main.js': 'sha384-AAAA',
  '/loans/odd.js': 'md5-AAAA',
})

test('only scripts with a digest of our own are loaded, once, and the hooks follow the component', async () => {
  // Only `main.js` passes. `unknown.js` has no digest, `odd.js` has one that the pattern refuses,
  // and the last becomes the path `/loans///elsewhere.test/loans/main.js` on our own origin, for
  // which there is no digest either.
  const entrypoints = ['main.js', 'unknown.js', 'odd.js', '//elsewhere.test/loans/main.js']
  const [mount, unmount, fetch] = [jest.fn(), jest.fn(), jest.fn(async () => ({ json: () => ({ entrypoints }) }))]
  const scripts: { id: string; onload(): void }[] = []
  const document = {
    getElementById: (id: string) => id === '/loans' || scripts.find(script => script.id === id),
    createElement: () => ({}),
    head: { append: scripts.push.bind(scripts) },
  }
  Object.assign(window, { 'mount/loans': mount, 'unmount/loans': unmount, fetch, document, history: {} })

  const first = await renderInApp(<MicroFrontend name="loans" />)
  expect(scripts).toMatchObject([{ src: 'https://apps.bank.test/loans/main.js', integrity: 'sha384-AAAA' }])
  expect(mount).not.toHaveBeenCalled()
  scripts[0]?.onload()
  expect(mount.mock.lastCall[0].store.store).toBe(first.store)

  await first.unmount()
  await renderInApp(<MicroFrontend name="loans" />)
  // The second rendering finds the script by its id and mounts at once: one fetch, two mounts, and
  // one unmount from the first.
  expect([fetch, mount, unmount].map(({ mock }) => mock.calls.length)).toEqual([1, 2, 1])
})
