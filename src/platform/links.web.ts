import { debugLog } from './debugLog'
import type { Links } from './links'

export const links: Links = {
  open(url) {
    // Addresses come from outside, and these would run as code of this page.
    if (!URL.canParse(url) || ['javascript:', 'data:', 'blob:'].includes(new URL(url).protocol)) {
      return debugLog('This address is not opened', url)
    }
    window.open(url, '_blank', 'noopener')
  },
}
