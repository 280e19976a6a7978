import type { Sharing } from './sharing'

export const sharing: Sharing = {
  async share({ uri, name }) {
    Object.assign(document.createElement('a'), { href: uri, download: name }).click()
  },
}
