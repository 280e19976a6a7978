import { render } from '@testing-library/react-native'
import type { ReactElement, ReactNode } from 'react'
import { Provider as StoreProvider } from 'react-redux'
import { ConnectedIntlProvider } from '@/app/ConnectedIntlProvider'
import { customMessages } from '@/i18n/customMessages'
import { KeyboardProvider } from '@/platform/KeyboardProvider'
import { Provider as ThemeProvider } from '@/theme/Provider'
import { themeCreator } from '@/theme/themeCreator'
import { themes } from '@/theme/themes'
import { FrontLayer } from '@/ui/layers/Window'
import { type MockOptions, mockStore } from './mockStore'

const theme = themeCreator(themes.morv)

/** Draws an element inside the application's providers, over `mockStore`. */
export async function renderInApp(element: ReactElement, options?: MockOptions) {
  const mocked = mockStore(options)
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={mocked.store}>
      <ConnectedIntlProvider locale="pt-PT" customMessages={customMessages}>
        <ThemeProvider theme={theme}>
          <KeyboardProvider>
            <FrontLayer>{children}</FrontLayer>
          </KeyboardProvider>
        </ThemeProvider>
      </ConnectedIntlProvider>
    </StoreProvider>
  )
  return { ...(await render(element, { wrapper })), ...mocked }
}
