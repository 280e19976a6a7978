import { useEffect, useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { useMayOpen } from '@/features/access/session/rights'
import { useNavigation } from '@/navigation/hooks'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { sameStyle } from '@/theme/styleValues'
import LinearGradient from '@/ui/base/LinearGradient'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import { useLoadOnce } from '@/ui/screen/useLoad'
import { getCards } from '../actions'
import CardsHeader from '../CardsHeader'
import { clearCardMovements } from '../types'
import CardsTabsRouter from './CardsTabsRouter'
import { getCardsTabConfig } from './tabConfig'

export default function CardsTabsRouterContainer() {
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const load = useLoadOnce(() => dispatch(getCards()))
  // A card keeps its pages while the customer looks around here. Those of an earlier visit may have come after its end.
  useEffect(() => void dispatch(clearCardMovements()), [dispatch])
  // A list that is loaded again must not take the customer off their tab.
  const numbers = useAppSelector(state => state.cards.result, sameStyle)
  const tabs = useMemo(() => {
    const config = getCardsTabConfig(numbers)
    return config.length > 0 && CardsTabsRouter(config)
  }, [numbers])
  const requestCard = useMayOpen('RequestCard') ? () => navigate('RequestCard') : undefined
  usePreload('CardsDetailsContainer')

  const noCards = (
    <EmptyState icon="my-cards-morv" titleId="cards.title" messageId="cards.empty">
      {requestCard && <EmptyState.Link linkId="cards.empty.link" onPress={requestCard} />}
    </EmptyState>
  )
  return (
    <Preloader load={load} empty={!tabs && noCards}>
      <LinearGradient style={styles.fill}>
        <CardsHeader onPress={requestCard} />
        {tabs && <IndependentNavigator navigator={tabs} />}
      </LinearGradient>
    </Preloader>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
