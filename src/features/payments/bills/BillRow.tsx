import { useIntl } from 'react-intl'
import type { MessageId } from '@/i18n/messages'
import { RecapRow } from '@/ui/form/Recap'
import type { TextGroupProps } from '@/ui/form/TextGroup'
import { formatAmount } from '@/utils/formatters'

type Props = Pick<TextGroupProps, 'align' | 'type'> & { label: MessageId }

/** A row of a bill's banner. Without a value there is none. */
export function BillRow({ label, ...row }: Props & { value: string | undefined }) {
  return <RecapRow {...row} label={useIntl().formatMessage({ id: label })} />
}

export function AmountRow({ amount, ...row }: Props & { amount: number | string | undefined }) {
  const intl = useIntl()
  return <BillRow {...row} value={amount === undefined ? undefined : formatAmount(amount, intl)} />
}
