import { useState } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { useDocument } from '@/features/documents/useDocument'
import type { MessageId } from '@/i18n/messages'
import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import { getReport } from '@/reducers/reports'
import IconButton from '@/ui/buttons/IconButton'
import Alert from '@/ui/dialogs/Alert'
import { maskAccount } from '@/utils/formatters'
import { activateCard, cancelCard } from '../actions'
import { hasFirstRoute, orderRoutes } from '../operations/operationRoutes'
import type { CardOperationParams } from '../params'
import type { StoredCard } from '../types'
import { useAvailableOperations } from './useAvailableOperations'

type Props = Pick<CardOperationParams, 'card' | 'cardType' | 'currency'>

/** The row of buttons below a card's details. */
export default function CardActions({ card, cardType, currency }: Props) {
  const { navigate } = useNavigation()
  const open = useDocument()
  const operations = useAvailableOperations(card, cardType)
  const report = card.details?.hasMonthlyClosing && card.details.monthlyReport

  return (
    <View style={styles.row}>
      {operations.includes('activate') && <AskingButton card={card} operation="activate" />}
      {operations.includes('cancel') && <AskingButton card={card} operation="cancel" />}
      {operations.some(hasFirstRoute) && (
        <Action
          testID="options"
          name="cards-more"
          labelId="cards.details.options"
          onPress={() => navigate('CardsOperations', { card, cardType, currency })}
        />
      )}
      {report && (
        <Action
          testID="monthlyReport"
          name="arrow-to-bottom"
          labelId="cards.details.monthlyReport"
          onPress={() => open(getReport(report.path, report.method), { fileName: card.number, isDownload: true })}
        />
      )}
    </View>
  )
}

function Action({ labelId, ...button }: { testID: string; name: string; labelId: MessageId; onPress: () => void }) {
  const label = useIntl().formatMessage({ id: labelId })
  return <IconButton {...button} size="md" color="white" label={label} style={styles.action} />
}

const asked = {
  activate: { icon: 'cards-check', order: activateCard },
  cancel: { icon: 'cards-cross', order: cancelCard },
}

/** For an operation that has no form, only a question. */
function AskingButton({ card, operation }: { card: StoredCard; operation: keyof typeof asked }) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const [isAsking, setAsking] = useState(false)
  const { icon, order } = asked[operation]
  const titleId = `cards.operations.${operation}` as const
  const cardName = [card.name, maskAccount(card.primaryAccountNumber || card.number)].join('')

  function send() {
    setAsking(false)
    dispatch(order(card.number, orderRoutes(card, operation)))
  }

  return (
    <>
      <Action testID="options" name={icon} labelId={titleId} onPress={() => setAsking(true)} />
      <Alert
        hasCancel
        isVisible={isAsking}
        title={intl.formatMessage({ id: titleId })}
        description={`${cardName}\n${intl.formatMessage({ id: `cards.${operation}.message` })}`}
        acceptLabel={intl.formatMessage({ id: 'app.alert.confirm' })}
        onAccept={send}
        onDismiss={() => setAsking(false)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  action: { flex: 1 },
})
