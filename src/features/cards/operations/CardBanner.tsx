import type { BankCard } from '@/api/records/cards'
import Banner from '@/ui/base/Banner'
import CardFace from '../CardFace'

/** The card that an operation is about. */
export default function CardBanner({ card, transparent }: { card: BankCard; transparent?: boolean }) {
  return (
    <Banner transparent={transparent}>
      <CardFace card={card} />
    </Banner>
  )
}
