import { type ReactNode, useEffect, useMemo } from 'react'
import { RawIntlProvider } from 'react-intl'
import { createAppIntl } from '@/i18n/createAppIntl'
import type { EditionMessages } from '@/i18n/messages'
import { setPageLanguage } from '@/platform/pageLanguage'
import { useReturns } from '@/platform/useReturns'
import { useAppSelector } from '@/reducers/hooks'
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
  const active = useAppSelector(state => state.locales)
  const tag = locale.toUpperCase().startsWith(active.locale) ? locale : tags[active.locale]
  useEffect(() => setPageLanguage(tag), [tag])
  useReturns()
  const day = today()
  const zone = new Date().getTimezoneOffset()
  // biome-ignore lint/correctness/useExhaustiveDependencies: who comes back on another day, or elsewhere, reads other dates
  const intl = useMemo(
    () => createAppIntl(tag, Object.assign({}, active.messages, customMessages[active.locale])),
    [tag, active, customMessages, day, zone],
  )

  return <RawIntlProvider value={intl}>{children}</RawIntlProvider>
}
