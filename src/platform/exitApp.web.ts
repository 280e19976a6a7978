import type { ExitApp } from './exitApp'

// A page may not close a tab that it didn't open.
export const exitApp: ExitApp = () => location.replace('about:blank')
