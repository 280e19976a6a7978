import type { Locale } from '@/utils/constants'

/** Texts by id, every language side by side, so that a missing translation doesn't compile. */
export type Translations<Id extends string = string> = Record<Id, Record<Locale, string>>

type IdOf<Part> = Part extends Translations<infer Id> ? Id : never

/** Turns texts written side by side into one flat table per language. */
export function byLocale<Parts extends Translations[]>(
  ...parts: Parts
): Record<Locale, Record<IdOf<Parts[number]>, string>> {
  const tables: Record<Locale, Record<string, string>> = { PT: {}, EN: {} }
  // Plain loops: this runs over the whole catalogue before the first screen.
  for (const part of parts) {
    for (const [id, { PT, EN }] of Object.entries(part)) {
      tables.PT[id] = PT
      tables.EN[id] = EN
    }
  }
  return tables
}
