import { Platform } from 'react-native'

/** A browser can still scroll a box that merely hides its overflow. Phones don't know this value, nor need it. */
export const clipped: object | undefined = Platform.OS === 'web' ? { overflow: 'clip' } : undefined
