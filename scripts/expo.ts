import { createRequire } from 'node:module'

/** Expo's command line, to be run by this same Node. */
export const EXPO = createRequire(import.meta.url).resolve('expo/bin/cli')
