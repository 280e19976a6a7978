import type { Ref } from 'react'
import type { ViewInstance } from 'react-native'
import type { BankCard } from '@/api/records/cards'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Card from '@/ui/base/Card'
import CardFace from '../CardFace'

type Props = {
  card: BankCard
  onPress: () => void
  /** For the gradient. */
  translucent?: boolean
  ref?: Ref<ViewInstance>
}

function CardsListItem({ card, onPress, translucent, ref, style }: Themed<Props, typeof styles>) {
  return (
    <Card ref={ref} testID={`card-${card.number}`} touch="opacity" onPress={onPress} style={style.card}>
      <CardFace card={card} light={translucent} />
    </Card>
  )
}
CardsListItem.displayName = 'CardsListItem'

const styles = (theme: Theme, { translucent }: Props) =>
  StyleSheet.create({
    card: {
      marginHorizontal: spacings.sm,
      marginBottom: spacings.xs,
      padding: spacings.sm,
      backgroundColor: translucent ? theme.color('white', 'main', 'tertiary') : theme.color('white'),
    },
  })

export default inject(CardsListItem, styles)
