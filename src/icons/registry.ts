import { interfaceGlyphs } from './common/interfaceGlyphs'
import type { Drawing } from './drawing'

export type { Drawing, DrawingProps } from './drawing'

const drawings = { ...interfaceGlyphs }

export type IconName = keyof typeof drawings

/** Every drawing by its name. A map, because names also come from the bank: "constructor" must find nothing. */
export const IconRegistry: ReadonlyMap<string, Drawing> = new Map(Object.entries(drawings))
