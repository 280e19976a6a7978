import type { ScheduledTransfer } from './params'

/** The day on which a transfer runs next. The bank gives that of a one-off within the bank as its start. */
export const initialDate = ({ details, transferType }: ScheduledTransfer) =>
  transferType === 'internal' && !details.isRecurringTransfer
    ? ({ label: 'transfers.scheduled.details.startDate', value: details.startDate } as const)
    : ({ label: 'transfers.scheduled.details.nextTransferDate', value: details.nextTransferDate } as const)
