import { createAction, createReducer } from '@reduxjs/toolkit'
import type { Fulfilled } from '@/api/requestAction'
import { getErrorMessages } from '@/i18n/errorMessages'
import { messages } from '@/i18n/messages'
import { type Locale, locales } from '@/utils/constants'
import { GET_BANK_CONFIG } from './bank'
import type { RootState } from './root'

export const changeLocale = createAction('CHANGE_LOCALE', (locale: string) => ({ payload: { locale } }))

type Locales = {
  /** Empty until a language is chosen, which is done before anything is drawn or sent. */
  locale: Locale | ''
  /** The catalogue and the error texts of that language in one table. */
  messages: Record<string, string>
}

const initialState: Locales = { locale: '', messages: {} }

/** A language that the catalogue lacks would leave every screen without texts, so it changes nothing. */
function switchTo(state: Locales, language: unknown): Locales {
  const locale = Object.values(locales).find(key => key === String(language).toUpperCase())
  if (!locale || locale === state.locale) return state
  return { locale, messages: Object.assign({}, messages[locale], getErrorMessages(locale)) }
}

export const localesReducer = createReducer(initialState, builder => {
  builder
    .addCase(changeLocale, (state, { payload }) => switchTo(state, payload.locale))
    .addCase(GET_BANK_CONFIG.FULFILLED, (state, { payload }: Fulfilled<{ defaultLanguage?: unknown } | undefined>) =>
      switchTo(state, payload?.defaultLanguage),
    )
})

export const getLanguage = ({ locales: { locale } }: Pick<RootState, 'locales'>): Locale => locale || locales.PT
