import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { CardType } from '@/api/records/cards'
import { useIsBarredFromAccounts } from '@/features/access/session/rights'
import { getAccounts } from '@/features/accounts/actions'
import NoAccounts from '@/features/accounts/NoAccounts'
import { getSelectedAccountId } from '@/features/accounts/selectors'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import LinearGradient from '@/ui/base/LinearGradient'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import Scene from '@/ui/screen/Scene'
import Tabs from '@/ui/screen/Tabs'
import { useLoadOnce } from '@/ui/screen/useLoad'
import { getCardsProducts } from '../actions'
import CardsHeader from '../CardsHeader'
import { forEveryCardType } from '../types'
import { getCardProductsTabConfig, getCatalogue } from './catalogue'
import CardsRequestProducts from './ProductsTab'

const unavailable = { titleId: 'cards.requestCard', messageId: 'app.unavailable', icon: 'card-require-quelmo' } as const

export default function RequestCardsTabsRouterContainer() {
  const dispatch = useAppDispatch()
  usePreload('RequestCardProductsDetails')
  const accountNumber = useAppSelector(state => getSelectedAccountId(state, 'current'))
  // The accounts bring one that is selected, and with it this asks again.
  const load = useLoadOnce(
    () => (accountNumber ? dispatch(getCardsProducts(accountNumber)) : dispatch(getAccounts('current'))),
    accountNumber,
  )
  const isBarred = useIsBarredFromAccounts('current') && !accountNumber
  const { result } = useAppSelector(getCatalogue)
  const tabs = getCardProductsTabConfig(forEveryCardType(type => result[type].products))

  const empty = accountNumber ? tabs.length === 0 && <EmptyState {...unavailable} /> : <NoAccounts />
  return (
    <Preloader load={{ ...load, isBarred }} empty={empty} unavailable={unavailable}>
      <LinearGradient style={styles.fill}>
        <CardsHeader title="cards.requestCard" />
        {load.hasLoaded && tabs.length > 0 && <ProductTabs tabs={tabs} />}
      </LinearGradient>
    </Preloader>
  )
}

type TabConfig = { type: CardType }[]

const Tab = Scene(CardsRequestProducts, { barStyle: 'light-content' })

const createCardProductsTabs = (tabs: TabConfig) =>
  Tabs(
    Object.fromEntries(
      tabs.map(cards => [
        `Cards${cards.type}`,
        {
          screen: Tab,
          params: { cards },
          ...Tabs.Item({
            label: `cards.${cards.type}.title`,
            textProps: { type: 'caption', align: 'center', numberOfLines: 2 },
          }),
        },
      ]),
    ),
    { tabBarPosition: 'top', tabBarOptions: { upperCaseLabel: true, tabStyle: { paddingHorizontal: 0 } } },
  )

function ProductTabs({ tabs }: { tabs: TabConfig }) {
  const [navigator] = useState(() => createCardProductsTabs(tabs))
  return <IndependentNavigator navigator={navigator} />
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
