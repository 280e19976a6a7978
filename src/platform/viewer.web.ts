import { sharing } from './sharing'
import type { Viewer } from './viewer'

/** In a browser, viewing and sharing both download. */
export const viewer: Viewer = { view: sharing.share }
