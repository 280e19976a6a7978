import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import { blockDebitCard, unblockDebitCard } from '../actions'
import OperationsSummary from '../operations/OperationsSummary'
import { orderRoutes } from '../operations/operationRoutes'

const orders = {
  block: { order: blockDebitCard, titleId: 'cards.block.title', stateId: 'cards.block.status' },
  unblock: { order: unblockDebitCard, titleId: 'cards.unblock.title', stateId: 'cards.unblock.status' },
} as const

/** Is its own summary: the order goes out at its button. */
export default function DCardsBlock() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { card, operation } = useParams<'CardsBlock'>()
  // No other operation opens this screen, and none may pass for one of these.
  if (operation !== 'block' && operation !== 'unblock') return null
  const { order, titleId, stateId } = orders[operation]

  return (
    <OperationsSummary
      titleId={titleId}
      card={card}
      rows={[
        [
          { labelId: 'cards.block.date', value: intl.formatDate(new Date()) },
          { labelId: 'cards.details.state', value: intl.formatMessage({ id: stateId }) },
        ],
      ]}
      onSubmit={() => dispatch(order(card.number, orderRoutes(card, operation)))}
    />
  )
}
