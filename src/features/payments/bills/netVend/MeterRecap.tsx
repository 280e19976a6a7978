/*
 * Draws the recap of a prepaid meter: the debited account, the phone and meter number, then the
 * service and balance, with room for further rows below. It also gives services their readable
 * names.
 */
import type { ReactNode } from 'react'
import { type IntlShape, useIntl } from 'react-intl'
import DebitAccountRow from '@/features/accounts/DebitAccountRow'
import type { DebitAccount } from '@/features/accounts/types'
import { Recap, RecapColumns } from '@/ui/form/Recap'
import { AmountRow, BillRow } from '../BillRow'

/**
 * The meter number is text because its leading zeros count, as in `0416`. The balance is optional,
 * for it may not be known yet.
 */
export type Meter = { account: DebitAccount; phone: string; meterNumber: string; service: string; balance?: number }

/** A service that is newer than the application's texts goes by its key. */
export const serviceName = (service: string, intl: IntlShape) =>
  service === 'electricity' || service === 'water'
    ? intl.formatMessage({ id: `payments.netvend.categories.${service}` })
    : service

type Props = { meter: Meter; isSummary?: boolean; children?: ReactNode }

/**
 * `isSummary` changes only the look, a transparent recap and a lighter balance; the rows and their
 * order stay the same.
 */
export default function MeterRecap({ meter, isSummary, children }: Props) {
  const intl = useIntl()
  return (
    <Recap transparent={isSummary}>
      <DebitAccountRow account={meter.account} />
      <RecapColumns>
        <BillRow label="payments.mobileNumber" value={meter.phone} />
        <BillRow label="payments.netvend.meterNumber" value={meter.meterNumber} align="right" />
      </RecapColumns>
      <RecapColumns>
        <BillRow label="payments.netvend.serviceType" value={serviceName(meter.service, intl)} />
        <AmountRow label="app.balance" amount={meter.balance} align="right" type={isSummary ? 'callout' : 'bodybold'} />
      </RecapColumns>
      {children}
    </Recap>
  )
}
