import '@/i18n/intlPolyfills'
import { registerRootComponent } from 'expo'
import { AppRegistry, Platform } from 'react-native'
import { customMessages } from '@/i18n/customMessages'
import { remoteConfig } from '@/platform/remoteConfig'
import { splash } from '@/platform/splash'
import { statusBar } from '@/platform/statusBar'
import { themeCreator } from '@/theme/themeCreator'
import { themes } from '@/theme/themes'
import { lazy } from '@/utils/lazy'
import { App } from './App'
import { createApplication } from './createApplication'
import { perWindow } from './perWindow'
import { DRootRouter } from './RootRouter'

remoteConfig.fetchAhead()
splash.hold()
statusBar.setStyle('dark-content')

// The edition: a bank changes the theme, the locale and its own messages.
const Application = perWindow(() =>
  createApplication({
    App:
      __DEV__ && Platform.OS === 'web' && location.search.includes('gallery')
        ? lazy(() => import('@/gallery/Gallery').finally(splash.hide))
        : App,
    RootRouter: DRootRouter,
    theme: themeCreator(themes.morv),
    locale: 'pt-PT',
    customMessages,
  }),
)

// Expo's own hosts ask for "main"; a native project of the bank's asks for the application by its name.
registerRootComponent(Application)
AppRegistry.registerComponent('zelbomobile', () => Application)
