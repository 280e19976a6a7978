import { useIntl } from 'react-intl'
import { ScrollView } from 'react-native'
import DetailRows from '@/features/accounts/details/DetailRows'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Header from '@/ui/screen/Header'
import Preloader from '@/ui/screen/Preloader'
import { useLoad } from '@/ui/screen/useLoad'
import { getCardDetails } from '../actions'
import { getCard } from '../selectors'
import CardActions from './CardActions'
import { getCardDetailsRows } from './getCardDetailsRows'

export default function DCardsDetails() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const ink = useTheme().inkOnGradient
  const { goBack } = useNavigation()
  const { cardId, cardType, currency } = useParams<'CardsDetailsContainer'>()
  const card = useAppSelector(state => getCard(state, cardId))
  const contrast = ink === 'dark'

  const load = useLoad(() => dispatch(getCardDetails(cardId, cardType)), cardId, Boolean(card?.details))
  usePreload('CardsOperations', 'CardsStatus')

  return (
    <Preloader load={load}>
      <Header
        headerLeft={<Header.Back testID="leftHeaderAction" color={ink} onPress={goBack} />}
        headerRight={
          currency ? <CurrencyBadge label={currency} type={contrast ? 'outline' : 'fill'} color={ink} /> : null
        }
      >
        <Header.Title color={ink}>{intl.formatMessage({ id: `cards.${cardType}.header` })}</Header.Title>
      </Header>
      {card && (
        <ScrollView bounces={false} contentContainerStyle={styles.page}>
          <DetailRows rows={getCardDetailsRows(card, cardType, intl)} details={card} contrast={contrast} />
          <CardActions card={card} cardType={cardType} currency={currency} />
        </ScrollView>
      )}
    </Preloader>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between', rowGap: spacings.sm, padding: spacings.md, paddingTop: 0 },
})
