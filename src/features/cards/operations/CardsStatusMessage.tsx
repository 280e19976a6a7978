import { useIntl } from 'react-intl'
import StatusMessage from '@/features/orders/transaction/status/StatusMessage'
import type { Status } from '@/utils/constants'

/** How an order about a card ended, in the words of the edition: for a status screen's `messageComponent`. */
export default function CardsStatusMessage({ status, operation }: { status: Status; operation: string }) {
  return <StatusMessage>{useIntl().formatMessage({ id: 'cards.status.message' }, { status, operation })}</StatusMessage>
}
