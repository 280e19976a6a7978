import { useIntl } from 'react-intl'
import { openDocument } from '@/features/documents/openDocument'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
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
  const message = intl.formatMessage({ id: `openAccount.status.${status}` }, { bank })
  const title = intl.formatMessage({ id: 'openAccount.title' })

  // An application that may have arrived is not offered for correction: it would be sent twice.
  const isError = status === 'error' && !error?.unknownOutcome
  const correct = { title, onPress: () => navigate('OpenAccountStepOne') }
  const finish = { title: intl.formatMessage({ id: 'openAccount.complete' }), onPress: () => navigate('Home') }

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
      wayOut={isError ? correct : { ...finish, position: 'right' }}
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
