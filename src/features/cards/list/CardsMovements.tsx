import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { CardType } from '@/api/records/cards'
import { useIsFocused, useNavigation, useParams } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import { useTitleRef } from '@/ui/base/Title'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import SimpleList from '@/ui/lists/SimpleList'
import { useAttempt } from '@/ui/screen/useAttempt'
import { getCardDetails } from '../actions'
import type { StoredCard } from '../types'
import CardsListItem from './CardsListItem'
import CardsMovementsList from './CardsMovementsList'
import { useCardMovements } from './useCardMovements'

type TypeTab = `Cards${CardType}`

/** The tab of one type: the selected card above its movements, which slide away to show the type's other cards. */
function CardsMovements({ theme, contrast = theme.inkOnGradient === 'dark' }: Themed<{ contrast?: boolean }>) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const isFocused = useIsFocused()
  const title = useTitleRef()
  const { navigate, setParams } = useNavigation<TypeTab>()
  const { cards: ofType, number = ofType.cardIds[0] } = useParams<TypeTab>()
  const stored = useAppSelector(state => state.cards.entities.cards)
  const cards = ofType.cardIds.flatMap(id => stored[id] ?? [])
  const selected = cards.find(card => card.number === number)
  const others = cards.filter(card => card !== selected)
  const { listProps, renew } = useCardMovements(selected?.number)

  // Held by card, so that a card which the All tab selects comes with its movements.
  const [othersShownFor, showOthersFor] = useState<string>()
  const showsOthers = othersShownFor === number

  function select(card: StoredCard) {
    renew(card.movements)
    showOthersFor(undefined)
    setParams({ number: card.number })
  }

  const openDetails = useSteadyCallback((cardId: string, currency?: string) => {
    if (isFocused) navigate('CardsDetails', { cardId, cardType: ofType.type, currency })
  })

  async function onCardsDetailsPress(cardNumber: string) {
    const details = await attempt(dispatch(getCardDetails(cardNumber, ofType.type)))
    if (details) openDetails(cardNumber, details.value[ofType.type]?.currency)
  }

  if (!selected) return null
  const ink = contrast ? 'dark' : 'white'
  return (
    <View style={styles.tab}>
      <CardsListItem
        // A new one for each card, to which a screen reader follows from the lists where it is chosen.
        key={selected.number}
        ref={title}
        card={selected}
        translucent={!contrast}
        onPress={() => onCardsDetailsPress(selected.number)}
      />
      {others.length > 0 && (
        <Touchable.WithoutFeedback
          testID="showAll"
          aria-expanded={showsOthers}
          onPress={() => showOthersFor(showsOthers ? undefined : number)}
          style={styles.showAll}
        >
          <Text type="caption" color={ink}>
            {intl.formatMessage({ id: 'cards.showAll' }).toUpperCase()}
          </Text>
          <Icon name={showsOthers ? 'chevron-up' : 'chevron-down'} size="xs" color={ink} />
        </Touchable.WithoutFeedback>
      )}
      <View style={styles.below}>
        {showsOthers && (
          <SimpleList
            data={others}
            renderItem={card => (
              <CardsListItem key={card.number} card={card} translucent={!contrast} onPress={() => select(card)} />
            )}
          />
        )}
        <CardsMovementsList cardNumber={selected.number} listProps={listProps} isVisible={!showsOthers} />
      </View>
    </View>
  )
}
CardsMovements.displayName = 'CardsMovements'

const styles = StyleSheet.create({
  tab: { flex: 1, paddingTop: spacings.sm },
  showAll: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: spacings.xs,
    minHeight: minimumTarget,
    marginTop: -spacings.xs,
  },
  below: { flex: 1, overflow: 'hidden' },
})

export default inject(CardsMovements)
