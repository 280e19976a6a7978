import { type ReactNode, useEffect, useMemo } from 'react'
import { RawIntlProvider } from 'react-intl'
import { createAppIntl } from '@/i18n/createAppIntl'
import type { EditionMessages } from '@/i18n/messages'
import { setPageLanguage } from '@/platform/pageLanguage'
import { useReturns } from '@/platform/useReturns'
import { useAppSelector } from '@/reducers/hooks'
import { getLanguage } from '@/reducers/locales'
import { today } from '@/ui/dates/days'

// With a bare "en" a date reads month first, and with a bare "pt" an amount has Brazil's separators.
const tags = { PT: 'pt-PT', EN: 'en-GB' }

type Props = {
  /** The edition's locale, such as "pt-PT". Its region holds for as long as its language is the active one. */
  locale: string
  customMessages: EditionMessages
  children: ReactNode
}

export function ConnectedIntlProvider({ locale, customMessages, children }: Props) {
  const language = useAppSelector(getLanguage)
  const messages = useAppSelector(state => state.locales.messages)
  const tag = locale.toUpperCase().startsWith(language) ? locale : tags[language]
  useEffect(() => setPageLanguage(tag), [tag])
  useReturns()
  const day = today()
  const zone = new Date().getTimezoneOffset()
  // biome-ignore lint/correctness/useExhaustiveDependencies: who comes back on another day, or elsewhere, reads other dates
  const intl = useMemo(
    () => createAppIntl(tag, Object.assign({}, messages, customMessages[language])),
    [tag, language, messages, customMessages, day, zone],
  )

  return <RawIntlProvider value={intl}>{children}</RawIntlProvider>
}
