import { StyleSheet, View } from 'react-native'
import type { ExchangeRateType } from '@/api/records/exchangeRates'
import type { Navigator } from '@/navigation/createNavigator'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import type { Preset } from '@/navigation/routes'
import { topToBottomTransition } from '@/ui/screen/navigationUtils'
import DExchangeRateSearch from './CurrencySearchScreen'
import DExchangeRateSelectCurrencyContainer from './CurrencySelectScreen'
import ExchangeRateHeader from './ExchangeRateHeader'
import { createExchangeTabs } from './rateTabs'

declare global {
  interface Routes {
    ExchangeRateContainer: undefined
    ExchangeRateSelect: Preset<{ isPublic: boolean; coreVersion: string | undefined }>
    ExchangeRateSearch: { rateType: ExchangeRateType }
  }
}

type Options = {
  isPublic: boolean
  /** The ground is white, or a light gradient. */
  onLight: boolean
  coreVersion: string | undefined
}

/** The rates by type, the choice of base currency and the search, under one header that stays in its place. */
export function createExchangeRouter(
  types: ExchangeRateType[],
  { isPublic, onLight, coreVersion }: Options,
): Navigator {
  const Stack = createStackNavigator(
    {
      ExchangeRateContainer: { screen: createExchangeTabs(types, onLight) },
      ExchangeRateSelect: { screen: DExchangeRateSelectCurrencyContainer, params: { isPublic, coreVersion } },
      ExchangeRateSearch: { screen: DExchangeRateSearch },
    },
    {
      cardColor: 'transparent',
      transition: topToBottomTransition({ from: 'ExchangeRateContainer', to: 'ExchangeRateSearch' }),
    },
  )

  const ExchangeRouter = () => (
    <>
      <ExchangeRateHeader isPublic={isPublic} />
      <View style={styles.pages}>
        <Stack />
      </View>
    </>
  )
  return Object.assign(ExchangeRouter, { router: Stack.router, preload: Stack.preload })
}

const styles = StyleSheet.create({ pages: { flex: 1, overflow: 'hidden' } })
