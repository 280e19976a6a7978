import { useState } from 'react'
import { StyleSheet } from 'react-native'
import HexagonPattern from '@/icons/HexagonPattern'
import { useNavigation, useParams } from '@/navigation/hooks'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useTheme } from '@/theme/Provider'
import LinearGradient from '@/ui/base/LinearGradient'
import { useToday } from '@/ui/dates/useToday'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import { useLoad } from '@/ui/screen/useLoad'
import { getExchangeRates } from './actions'
import { createExchangeRouter } from './createExchangeRouter'
import { getCurrencies, getRateTypes } from './selectors'

const unavailable = { titleId: 'exchange.title', messageId: 'empty.exchange', icon: 'currency-exchange-3' } as const

/** On white before the login, on the edition's gradient after it. */
export default function DExchangeRateRouterContainer() {
  const dispatch = useAppDispatch()
  const { goBack } = useNavigation()
  const { isPublic = false, selectedDatabase: coreVersion } = useParams<'ExchangeRate'>()
  const onLight = useTheme().inkOnGradient === 'dark' || isPublic
  const baseCurrency = useAppSelector(state => state.bank.currency)
  const types = useAppSelector(getRateTypes)
  const hasCurrencies = useAppSelector(getCurrencies).length > 0

  const [navigator] = useState(() =>
    types.length > 0 && baseCurrency ? createExchangeRouter(types, { isPublic, onLight, coreVersion }) : undefined,
  )
  const load = useLoad(() => navigator && dispatch(getExchangeRates({ baseCurrency, coreVersion })), useToday())

  const empty = (
    <EmptyState {...unavailable}>
      <EmptyState.Link linkId="exchange.empty.backlink" onPress={goBack} />
    </EmptyState>
  )
  const rates = navigator && <IndependentNavigator navigator={navigator} />

  return (
    <Preloader load={load} unavailable={unavailable} empty={!(navigator && hasCurrencies) && empty}>
      {isPublic ? (
        rates
      ) : (
        <LinearGradient backgroundComponent={<HexagonPattern />} style={styles.fill}>
          {rates}
        </LinearGradient>
      )}
    </Preloader>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
