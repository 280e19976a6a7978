import { useIntl } from 'react-intl'
import type { MessageId } from '@/i18n/messages'
import { useBankName } from '@/reducers/useBankName'
import OperationDetails from '@/ui/lists/OperationDetails'
import { writtenDate } from '@/utils/formatters'
import { initialDate } from './initialDate'
import type { ScheduledTransfer } from './params'

export default function DTransfersScheduledDetails({ transfer }: { transfer: ScheduledTransfer }) {
  const intl = useIntl()
  const bank = useBankName()
  const { details, transferType, beneficiary } = transfer
  const date = initialDate(transfer)
  const row = (id: MessageId, value?: string | false) => ({ label: intl.formatMessage({ id }), value })

  return (
    <OperationDetails
      description={details.description}
      details={[
        row(
          'transfers.scheduled.details.transferType',
          intl.formatMessage({ id: 'transfers.type' }, { transferType, bank }),
        ),
        row('transfers.scheduled.details.transferNumber', details.transferNumber),
        row('transfers.scheduled.originAccount', details.originAccount),
        row('transfers.scheduled.details.destinationAccount', beneficiary?.name ?? details.destinationAccount),
        row(date.label, writtenDate(date.value, intl)),
        row('transfers.scheduled.details.endDate', writtenDate(details.endDate, intl)),
        row(
          'transfers.scheduled.details.destinationAccountOwner',
          transferType === 'internal' && details.destinationAccountOwner,
        ),
        row(
          'transfers.scheduled.details.recurringFrequencyDescription',
          details.isRecurringTransfer && details.recurringFrequencyDescription,
        ),
      ]}
      amount={details.amount}
      currency={details.currency}
    />
  )
}
