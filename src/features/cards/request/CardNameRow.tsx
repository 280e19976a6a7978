import { useIntl } from 'react-intl'
import { RecapRow } from '@/ui/form/Recap'

/** Which card is being requested. */
export default function CardNameRow({ cardName }: { cardName: string }) {
  return <RecapRow label={useIntl().formatMessage({ id: 'cards.requestCard.card' })} value={cardName} />
}
