import type { Links } from './links'

export const links: Links = { open: async url => void window.open(url, '_blank', 'noopener') }
