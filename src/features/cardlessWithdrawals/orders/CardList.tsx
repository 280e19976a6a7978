import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { Permissions } from '@/api/Permissions'
import type { CardlessCard } from '@/api/records/cardless'
import { PermissionGate } from '@/features/access/session/PermissionGate'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import Carousel from '@/ui/lists/Carousel'
import { useHeaderHeight } from '@/ui/screen/headerHeight'
import CardlessWithdrawalCard from '../CardlessWithdrawalCard'

type Props = {
  cards: readonly CardlessCard[]
  selectedCard: CardlessCard
  onCardChange: (card: CardlessCard) => void
  enableWithdrawal: boolean
  onWithdrawalPress: () => void
}

export function DCardlessWithdrawalCardList(props: Themed<Props, typeof styles>) {
  const { cards, selectedCard, onCardChange, enableWithdrawal, onWithdrawalPress, style, theme } = props
  const intl = useIntl()
  const marginTop = useHeaderHeight()
  const isOnDark = theme.inkOnGradient === 'white'

  return (
    <View style={[{ marginTop }, style.parent]}>
      <Carousel
        testID="cardlessCards"
        data={cards}
        renderItem={({ item }) => <CardlessWithdrawalCard card={item} headerTextColor={theme.inkOnGradient} />}
        nextIndex={cards.indexOf(selectedCard)}
        onIndexChange={index => cards[index] && onCardChange(cards[index])}
        itemWidthRatio={0.8}
        inactiveSlideScale={0.9}
        showPagination
        contrast={isOnDark}
        itemStyle={cards.length === 1 && style.withoutPagination}
      />
      {enableWithdrawal && (
        <PermissionGate.Toggle permissions={[Permissions.RequestCardlessWithdrawal]}>
          <Button type="outline" testID="withdraw" contrast={isOnDark} onPress={onWithdrawalPress} style={style.button}>
            {intl.formatMessage({ id: 'cardless.withdraw' })}
          </Button>
        </PermissionGate.Toggle>
      )}
    </View>
  )
}
DCardlessWithdrawalCardList.displayName = 'CardlessWithdrawal.CardList'

const styles = () =>
  StyleSheet.create({
    withoutPagination: { paddingBottom: spacings.sm },
    button: { marginHorizontal: '10%', marginBottom: spacings.sm },
  })

export default inject(DCardlessWithdrawalCardList, styles)
