import type { MessageId } from '@/i18n/messages'
import type { Navigator } from '@/navigation/createNavigator'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { placeholderScreen } from '@/ui/screen/placeholderScreen'

type Titles = { [routeName: string]: MessageId | Titles }

/** Stands in for a feature that is not built yet, and that the menus enter by its inner routes. */
export const placeholderRouter = (titles: Titles): Navigator =>
  createSwitchNavigator(
    Object.fromEntries(
      Object.entries(titles).map(([routeName, title]) => [
        routeName,
        { screen: typeof title === 'string' ? placeholderScreen(title) : placeholderRouter(title) },
      ]),
    ),
  )
