import { type ReactNode, useEffect, useMemo } from 'react'
import { IntlProvider } from 'react-intl'
import type { EditionMessages } from '@/i18n/messages'
import { setPageLanguage } from '@/platform/pageLanguage'
import { useAppSelector } from '@/reducers/hooks'

type Props = {
  /** The edition's locale, such as "pt-PT". Its region holds for as long as its language is the active one. */
  locale: string
  customMessages: EditionMessages
  children: ReactNode
}

export function ConnectedIntlProvider({ locale, customMessages, children }: Props) {
  const active = useAppSelector(state => state.locales)
  const messages = useMemo(
    () => Object.assign({}, active.messages, customMessages[active.locale]),
    [active, customMessages],
  )
  const tag = locale.toUpperCase().startsWith(active.locale) ? locale : active.locale.toLowerCase()
  useEffect(() => setPageLanguage(tag), [tag])

  return (
    <IntlProvider locale={tag} messages={messages}>
      {children}
    </IntlProvider>
  )
}
