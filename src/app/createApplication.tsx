/*
 * Puts an application together from what differs between editions: its component, router, theme,
 * locale and messages. The store is created once per call and outside the component, so it
 * outlives a remount. The component then waits for the restored state, runs the start-up action,
 * and only after that mounts the providers that depend on the state.
 */
import { type ComponentType, useEffect, useState } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider as StoreProvider } from 'react-redux'
import { startAhead } from '@/features/access/startup/startup'
import type { EditionMessages } from '@/i18n/messages'
import type { Router } from '@/navigation/types'
import { files } from '@/platform/files'
import { KeyboardProvider } from '@/platform/KeyboardProvider'
import { changeLocale } from '@/reducers/locales'
import { Provider as ThemeProvider } from '@/theme/Provider'
import type { Theme } from '@/theme/themeCreator'
import { ConnectedIntlProvider } from './ConnectedIntlProvider'
import { storeFactory } from './storeFactory'

type Edition = {
  App: ComponentType
  RootRouter: { router: Router }
  theme: Theme
  /** Such as "pt-PT". */
  locale: string
  customMessages: EditionMessages
}

/** Builds the store and gives the root component, which draws nothing until the stored state is restored. */
export function createApplication({ App, RootRouter, theme, locale, customMessages }: Edition) {
  const { store, persistor } = storeFactory({ component: RootRouter })
  // The store knows languages by their upper-case code: "pt-PT" becomes "PT".
  store.dispatch(changeLocale(locale.replace(/-.*/, '').toUpperCase()))

  return function Application() {
    const [isRestored, setRestored] = useState(false)
    useEffect(() => {
      // The start-up action must see the restored state. What it resolves to is the function that
      // ends it.
      const started = persistor.restored.then(() => store.dispatch(startAhead()))
      started.then(() => setRestored(true))
      // Chained to the same promise, so an unmount before the restoring is done still ends what
      // starts afterwards.
      return () => void started.then(end => end())
    }, [])

    // What the last session left there can wait until the first screen is drawn.
    useEffect(() => {
      if (isRestored) files.removeAll()
    }, [isRestored])

    // The two outer providers are there from the start. Those inside first render with the
    // restored state, so the language is read from it at once.
    return (
      <StoreProvider store={store}>
        <SafeAreaProvider>
          {isRestored && (
            <ConnectedIntlProvider locale={locale} customMessages={customMessages}>
              <ThemeProvider theme={theme}>
                <KeyboardProvider>
                  <App />
                </KeyboardProvider>
              </ThemeProvider>
            </ConnectedIntlProvider>
          )}
        </SafeAreaProvider>
      </StoreProvider>
    )
  }
}
