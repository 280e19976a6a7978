/*
 * Draws one saved operation as a card that can be swiped to uncover its buttons. A press on the
 * card goes to the caller's onItemPress, while the swipe buttons call onDelete and the entry's own
 * onReuse. The row keeps no state and decides nothing about permissions.
 */
import { useIntl } from 'react-intl'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Line from '@/ui/base/Line'
import Text from '@/ui/base/Text'
import IconButton from '@/ui/buttons/IconButton'
import { deleteButton, swipeButtonWidth } from '@/ui/lists/deleteButton'
import Swipeout from '@/ui/lists/Swipeout'
import { formatAmount } from '@/utils/formatters'
import type { SavedEntry } from './SavedEntry'

/**
 * Whether the entry may be deleted is told by the presence of onDelete alone.
 */
type Props = { entry: SavedEntry; isLastItem: boolean; onItemPress: () => void; onDelete?: () => void }

export function DFrequentOperationsListItem({ entry, isLastItem, onItemPress, onDelete }: Props) {
  const intl = useIntl()
  const theme = useTheme()
  // An entry without a currency gets no badge. The amount may be a number, a text or missing, and
  // goes to formatAmount as it is.
  const { id, description, payee, amount, currency, onReuse } = entry

  // Stays undefined without onDelete, and the swipe then uncovers the reuse button alone.
  const deletion =
    onDelete && deleteButton(theme, { testID: 'deleteFrequentOperation', about: description, onPress: onDelete })
  const reuseButton = {
    backgroundColor: theme.color('primary', 'light'),
    component: (
      <IconButton
        testID="reuseFrequentOperation"
        name="reuse"
        color="primary"
        size="sm"
        noBackground
        aria-label={intl.formatMessage({ id: 'frequentOperations.transfers.reuse' })}
        about={description}
        onPress={onReuse}
      />
    ),
  }

  // With both buttons the deletion comes first in the array. The last row takes another border
  // type than the rows above it.
  return (
    <Swipeout rightButtons={deletion ? [deletion, reuseButton] : [reuseButton]} rightButtonWidth={swipeButtonWidth}>
      <Card
        testID={`frequentOperation-${id}`}
        type={isLastItem ? 'bordered-last' : 'bordered'}
        touch="opacity"
        onPress={onItemPress}
        style={styles.card}
      >
        <Line beside={currency ? <CurrencyBadge label={currency} /> : null}>
          <Text type="caption" color="dark-light-solid">
            {description}
          </Text>
        </Line>
        <Line beside={<Text type="headline">{formatAmount(amount, intl)}</Text>}>{payee}</Line>
      </Card>
    </Swipeout>
  )
}
DFrequentOperationsListItem.displayName = 'FrequentOperationsListItem'

const styles = StyleSheet.create({
  card: { gap: spacings.xs, paddingVertical: spacings.sm, paddingHorizontal: spacings.md },
})
