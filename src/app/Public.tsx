import { Setup } from '@/features/setup/Setup'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { placeholderScreen } from '@/ui/placeholderScreen'

/** What a customer reaches before logging in, and on the way in. */
export const Public = createStackNavigator({
  Home: { screen: placeholderScreen('app.home') },
  ProfileSelection: { screen: placeholderScreen('profileSelection.title') },
  Setup: { screen: Setup },
  Expire: { screen: placeholderScreen('app.password.new') },
  Informations: { screen: placeholderScreen('app.information') },
  AuthUserPwd: { screen: placeholderScreen('auth.login') },
  AuthPin: { screen: placeholderScreen('auth.login') },
  AuthErrorStatus: { screen: placeholderScreen('auth.error') },
  Maps: { screen: placeholderScreen('app.branches') },
  Contacts: { screen: placeholderScreen('app.contacts') },
  OpenAccount: { screen: placeholderScreen('openAccount.title') },
  ExchangeRate: { screen: placeholderScreen('exchange.title'), params: { isPublic: true } },
})
