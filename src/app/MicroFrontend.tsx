import { memo, useCallback } from 'react'
import { useStore } from 'react-redux'
import { debugLog } from '@/platform/debugLog'

function callHook(name: string, ...given: unknown[]) {
  const hook: unknown = Reflect.get(window, name)
  if (typeof hook === 'function') hook(...given)
}

async function loadScripts(path: string, scriptId: string, onLoad: () => void) {
  const { origin } = new URL(process.env.EXPO_PUBLIC_MICRO_FRONTEND_ORIGIN || location.origin)
  // By the script's path. They are part of this build: a manifest could vouch for anything.
  const digests: Record<string, string> = JSON.parse(process.env.EXPO_PUBLIC_MICRO_FRONTEND_DIGESTS || '{}')
  const manifest: { entrypoints: string[] } = await (await fetch(`${origin}${path}/asset-manifest.json`)).json()
  if (document.getElementById(scriptId)) return

  for (const entryPoint of manifest.entrypoints) {
    const { href: src, pathname } = new URL(`${origin}${path}/${entryPoint}`)
    const integrity = digests[pathname] ?? ''
    // A browser that can't read a digest runs the script unchecked.
    if (!/^sha(256|384|512)-[A-Za-z\d+/]+=*$/.test(integrity)) {
      debugLog(`The script ${pathname} has no digest and is not run`)
      continue
    }
    const script = { id: scriptId, src, integrity, crossOrigin: 'anonymous', onload: onLoad }
    document.head.append(Object.assign(document.createElement('script'), script))
  }
}

/** For the browser only: embeds a separately built application, and hands it the store and the page's history. */
export const MicroFrontend = memo(function MicroFrontend({ name }: { name: string }) {
  const store = useStore()
  const path = `/${name}`

  // A ref and not an effect, because its clean-up comes while the element is still in the page.
  const embed = useCallback(() => {
    const whileShown = (hook: string, ...given: unknown[]) => {
      if (document.getElementById(path)) callHook(hook + path, ...given)
    }
    const mount = () => whileShown('mount', { store: { store, history } })
    const scriptId = `micro-frontend-script${path}`

    if (document.getElementById(scriptId)) mount()
    else loadScripts(path, scriptId, mount).catch(error => debugLog(`${path} could not be loaded`, error))
    return () => whileShown('unmount')
  }, [path, store])

  return <main key={path} id={path} ref={embed} />
})
