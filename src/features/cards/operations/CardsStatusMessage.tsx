import { useIntl } from 'react-intl'
import { View } from 'react-native'
import Text from '@/ui/base/Text'
import type { Status } from '@/utils/constants'

/** How an order about a card ended, in the words of the edition: for a status screen's `messageComponent`. */
export default function CardsStatusMessage({ status, operation }: { status: Status; operation: string }) {
  return (
    <View role="status">
      <Text type="callout" align="center" numberOfLines={0}>
        {useIntl().formatMessage({ id: 'cards.status.message' }, { status, operation })}
      </Text>
    </View>
  )
}
