import type { StyleProp, ViewStyle } from 'react-native'
import type { BankCard } from '@/api/records/cards'
import Banner from '@/ui/base/Banner'
import CardFace from '../CardFace'

/** The card that an operation is about. */
export default function CardBanner({ card, style }: { card: BankCard; style?: StyleProp<ViewStyle> }) {
  return (
    <Banner style={style}>
      <CardFace card={card} />
    </Banner>
  )
}
