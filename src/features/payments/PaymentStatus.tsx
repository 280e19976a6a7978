import { useIntl } from 'react-intl'
import { ScrollView } from 'react-native'
import { SaveOperationButton } from '@/features/frequentOperations/SaveOperationButton'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import StatusMessage from '@/features/orders/transaction/status/StatusMessage'
import { reset } from '@/navigation/actions'
import { useNavigation, useParams } from '@/navigation/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import { paymentKinds } from './paymentKinds'

/** Ends every kind of payment. What was paid names, permits and saves it; the screens that began it take it back. */
export default function DPaymentStatus() {
  const intl = useIntl()
  const { dispatch } = useNavigation()
  const { type, entityType, reusing, resetNavigation, fields, paidFrom, ...result } =
    useParams<'ServicePaymentsStatus'>()
  const { status, pending, paymentId, automaticNumber, transferNumber, clientMessages } = result
  const kind = entityType ?? type
  const { route } = paymentKinds[type]

  return (
    <StatusScreen
      message={intl.formatMessage({ id: `payments.${kind}` })}
      messageComponent={
        status === 'pending' &&
        pending?.type === 'externalService' && (
          <StatusMessage>
            {intl.formatMessage({ id: 'payments.status.pendingMessage' }, { paymentId: paymentId || '-' })}
          </StatusMessage>
        )
      }
      details={[
        { label: intl.formatMessage({ id: 'payments.id' }), value: paymentId },
        { label: intl.formatMessage({ id: 'payments.automaticNumber' }), value: automaticNumber },
        { label: intl.formatMessage({ id: 'payments.taxes.transferNumber' }), value: transferNumber },
      ]}
      wayOut={{
        title: intl.formatMessage({ id: 'payments.title' }),
        onPress: resetNavigation ?? (() => dispatch(reset(route, [{ routeName: `${route}StepZero` }]))),
      }}
      paidFrom={paidFrom}
      receipt={{ fileName: paymentId || transferNumber, permissions: [paymentKinds[kind].report] }}
      actions={!reusing && <SaveOperationButton kind={kind} fields={fields} />}
    >
      {clientMessages?.length ? <ClientMessages data={clientMessages} /> : null}
    </StatusScreen>
  )
}
DPaymentStatus.displayName = 'Payment.Status'

function ClientMessages({ data }: { data: string[] }) {
  return (
    <ScrollView bounces={false} style={styles.messages} contentContainerStyle={styles.lines}>
      {data.map((text, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the bank may say the same thing twice
        <Text key={index} type="captionsmall" color="dark-light-solid" numberOfLines={0}>
          {text}
        </Text>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ messages: { marginTop: spacings.sm }, lines: { rowGap: spacings.xxxs } })
