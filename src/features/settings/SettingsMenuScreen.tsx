/*
 * Lists the settings sections and opens the chosen one. A single table drives the rows, their
 * navigation and the preloading, so a new section needs an entry here and a matching route in the
 * stack.
 */
import { useIntl } from 'react-intl'
import { useNavigation } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import OptionsList from '@/ui/lists/OptionsList'
import SettingsHeader from './SettingsHeader'

/**
 * The order here is the order on screen. Each id serves as both key and testID and so must be
 * unique, and "as const" keeps the route names as literal types for navigate.
 */
const entries = [
  { id: 'profile', titleId: 'settings.profile', routeName: 'SettingsProfile' },
  { id: 'users', titleId: 'settings.users', routeName: 'SettingsUsers' },
  { id: 'auth', titleId: 'settings.authentication', routeName: 'SettingsAuthentication' },
  { id: 'accounts', titleId: 'settings.accounts', routeName: 'SettingsAccounts' },
] as const

export default function DSettingsMenu() {
  const intl = useIntl()
  const { navigate, goBack } = useNavigation()
  // Every destination is preloaded, since any row may be pressed next.
  usePreload(...entries.map(entry => entry.routeName))

  return (
    <>
      <SettingsHeader title={intl.formatMessage({ id: 'app.settings' })} onBackPress={goBack} />
      <OptionsList
        data={entries}
        renderItem={({ id, titleId, routeName }, isLast) => (
          <OptionsList.Item
            key={id}
            testID={id}
            title={intl.formatMessage({ id: titleId })}
            isLast={isLast}
            onPress={() => navigate(routeName)}
          />
        )}
      />
    </>
  )
}
