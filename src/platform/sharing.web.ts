import { links } from './links'
import type { Sharing } from './sharing'

export const sharing: Sharing = {
  async share({ uri, name }) {
    Object.assign(document.createElement('a'), { href: uri, download: name }).click()
  },

  shareText(title, text) {
    // Few desktop browsers have a share sheet.
    if (!navigator.share) {
      return links.open(`mailto:?subject=${encodeURIComponent(title)}&body=${encodeURIComponent(text)}`)
    }
    return navigator.share({ title, text }).catch(failure => {
      if (failure.name !== 'AbortError') throw failure
    })
  },
}
