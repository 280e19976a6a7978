import type { Locale } from '@/utils/constants'

/** Texts by id, every language side by side, so that a missing translation doesn't compile. */
export type Translations<Id extends string = string> = Record<Id, Record<Locale, string>>

/** Turns texts written side by side into one flat table per language. */
export function byLocale<Id extends string>(translations: Translations<Id>): Record<Locale, Record<Id, string>>
export function byLocale(translations: Translations) {
  const table = (locale: Locale) =>
    Object.fromEntries(Object.entries(translations).map(([id, texts]) => [id, texts[locale]]))
  return { PT: table('PT'), EN: table('EN') }
}
