import { useIntl } from 'react-intl'
import type { BankCard } from '@/api/records/cards'
import type { DebitAccount } from '@/features/accounts/types'
import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import Summary from '@/features/orders/transaction/summary/Summary'
import type { MessageId } from '@/i18n/messages'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Banner from '@/ui/base/Banner'
import Divider from '@/ui/base/Divider'
import BackHeader from '@/ui/screen/BackHeader'
import CardBanner from './CardBanner'
import OperationRows, { type OperationRow } from './OperationRows'
import RechargeAccountBanner from './RechargeAccountBanner'

type Props = {
  titleId: MessageId
  /** How many steps the operation has. Without any, the header counts none. */
  steps?: number
  card: BankCard
  account?: DebitAccount
  rows: readonly OperationRow[]
  /** Sends the order, where no step has. Else the button opens the order's confirmation. */
  onSubmit?: () => unknown
}

/** The whole last screen of an operation, before its confirmation. */
export default function OperationsSummary({ titleId, steps, card, account, rows, onSubmit }: Props) {
  const intl = useIntl()
  const summary = {
    onSubmit,
    DetailsComponent: (
      <>
        {account && <RechargeAccountBanner account={account} transparent />}
        <CardBanner card={card} transparent />
        <Divider style={styles.divider} />
        <Banner transparent>
          <OperationRows rows={rows} />
        </Banner>
      </>
    ),
  }

  if (steps) return <SummaryScreen title={intl.formatMessage({ id: titleId })} steps={steps} {...summary} />
  return (
    <>
      <BackHeader titleId={titleId} />
      <Summary {...summary} />
    </>
  )
}

const styles = StyleSheet.create({
  divider: { borderTopWidth: 2, marginHorizontal: spacings.md, marginBottom: spacings.xs },
})
