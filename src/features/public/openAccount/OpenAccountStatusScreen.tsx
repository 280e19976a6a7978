/*
 * Shows how the application ended and offers the ways on from there. The status and the error come
 * with the route, while the process number and the report are read from the store. What the main
 * button does depends on both: a success leads home, a plain error back to the personal data, and
 * an unknown outcome back to the summary.
 */
import { useIntl } from 'react-intl'
import { openDocument } from '@/features/documents/openDocument'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import { navigateTo } from '@/navigation/actions'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useBankName } from '@/reducers/useBankName'
import Announcement from '@/ui/base/Announcement'
import Text from '@/ui/base/Text'
import IconButton from '@/ui/buttons/IconButton'

export default function DOpenAccountStatus() {
  const intl = useIntl()
  const bank = useBankName()
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const { status, error } = useParams<'OpenAccountStatus'>()
  const { processId, report } = useAppSelector(state => state.openAccount.status)
  // The status is part of the message id, so 'error' reads openAccount.status.error. Any further
  // status needs a text under its own name.
  const message = intl.formatMessage({ id: `openAccount.status.${status}` }, { bank })
  const title = intl.formatMessage({ id: 'openAccount.title' })
  const complete = intl.formatMessage({ id: 'openAccount.complete' })
  // Undefined when the route carries no error, which counts as a known outcome.
  const isUnknown = error?.unknownOutcome
  // A known failure starts again at the first step, under the title of the flow. The two cases
  // differ because after an unknown outcome the application may already have reached the bank.
  const again = isUnknown
    ? {
        title: intl.formatMessage({ id: 'load.retry' }),
        // It lies underneath, with the scans and both codes. The bank takes one application for a fiscal number.
        onPress: () => dispatch(navigateTo({ routeName: 'OpenAccountSummary' })),
      }
    : { title, onPress: () => navigate('OpenAccountStepOne') }

  // With an unknown outcome the retry takes the main button, so onward adds a second way that
  // leads home. The download is offered once the store holds a report, and the file is named after
  // the process number.
  return (
    <StatusScreen
      message={title}
      messageComponent={
        <Announcement role="status" says={message}>
          <Text type="footnote" align="center" numberOfLines={0}>
            {message}
          </Text>
        </Announcement>
      }
      details={[{ label: intl.formatMessage({ id: 'openAccount.processId' }), value: processId }]}
      wayOut={status === 'error' ? again : { title: complete, position: 'right', onPress: () => navigate('Home') }}
      onward={isUnknown && { title: complete, to: { routeName: 'Home' } }}
      actions={
        report ? (
          <IconButton
            testID="report"
            name="arrow-to-bottom"
            size="md"
            label={intl.formatMessage({ id: 'openAccount.invoice' })}
            onPress={() => dispatch(openDocument(report, { fileName: processId, isDownload: true }))}
          />
        ) : null
      }
    />
  )
}
