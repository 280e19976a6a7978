import { useCallback, useState } from 'react'
import { useIntl } from 'react-intl'
import type { Permission } from '@/api/Permissions'
import type { ScheduledTransferItem } from '@/api/records/transfers'
import { useIsBarred } from '@/features/access/session/rights'
import AccountPicker from '@/features/accounts/AccountPicker'
import { getAccountsIds, getAccountsOfType, getSelectedAccountId } from '@/features/accounts/selectors'
import { useParams } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getPaginationLimit } from '@/reducers/system'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import { reportUnexpected } from '@/ui/form/reportUnexpected'
import ScrollableList from '@/ui/lists/ScrollableList'
import { useChoice } from '@/ui/lists/useChoice'
import { usePagedList } from '@/ui/lists/usePagedList'
import { deleteScheduledTransfer, getScheduledInternalTransfers, getScheduledNationalTransfers } from '../actions'
import { clearScheduledTransfers, type ScheduledTransferType } from '../types'
import type { ScheduledTransfer } from './params'
import DTransfersScheduledDetailsModal from './ScheduledDetailsModal'
import TransfersScheduledListItem from './ScheduledListItem'

const permissionOf: Record<ScheduledTransferType, Permission> = {
  internal: 'getScheduledInternalTransfers',
  national: 'getScheduledExternalTransfers',
  SPTR: 'getScheduledExternalTransfers',
}

const cancellation = (transfer: ScheduledTransfer) =>
  deleteScheduledTransfer(transfer.details, {
    summary: { routeName: 'TransfersScheduledSummary', params: transfer },
    status: { routeName: 'TransfersScheduledStatus', params: { transferNumber: transfer.details.transferNumber } },
  })

/** The tab of one type, for an account of its own. It stays mounted under a cancellation, and loads again after it. */
export default function DTransfersScheduledList() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { transferType, isQueryOnly } = useParams<'ScheduledTransfersTab'>()
  const accounts = useAppSelector(state => getAccountsOfType(state, 'current'))
  const [accountNumber, chooseAccount] = useChoice(
    useAppSelector(state => getAccountsIds(state, 'current')),
    useAppSelector(state => getSelectedAccountId(state, 'current')),
  )
  // Without the right nothing is asked unbidden. When the customer asks, the bank is the judge. What has come stays.
  const isBarred = useIsBarred(permissionOf[transferType])
  const [isAsked, setAsked] = useState(!isBarred)
  if (!isBarred && !isAsked) setAsked(true)
  const ask = async () => setAsked(true)

  const limit = useAppSelector(getPaginationLimit)
  const { listProps } = usePagedList({
    list: useAppSelector(state => state.transfers.scheduled[transferType]),
    query: accountNumber && isAsked ? { transferType, accountNumber, limit } : undefined,
    getPage({ accountNumber, offset }) {
      // A transfer that has been cancelled must not stay on show, also when this request fails.
      if (!offset) dispatch(clearScheduledTransfers({ transferType }))
      return transferType === 'internal'
        ? getScheduledInternalTransfers(accountNumber, limit, offset)
        : getScheduledNationalTransfers(accountNumber, transferType === 'SPTR' ? 'SPTR' : 'standard', limit, offset)
    },
    emptyId: 'empty.transfers.scheduled',
    isBarred,
  })
  // What hasn't been asked for isn't "none": who reads that orders the same transfer again.
  const unasked = {
    onRefresh: ask,
    ListEmptyComponent: (
      <Button type="link" testID="askList" onPress={ask} style={styles.ask}>
        {intl.formatMessage({ id: 'transfers.scheduled.ask' })}
      </Button>
    ),
  }

  // The transfer stays while its panel closes.
  const [panel, setPanel] = useState<{ transfer: ScheduledTransfer; isOpen: boolean }>()
  const cancel = useCallback(
    (transfer: ScheduledTransfer) => void dispatch(cancellation(transfer)).catch(reportUnexpected),
    [dispatch],
  )
  // A cancellation names its transfer by the number.
  const onDeleteOf = useCallback(
    ({ transferNumber }: ScheduledTransferItem) => (isQueryOnly || !transferNumber ? undefined : cancel),
    [isQueryOnly, cancel],
  )
  const renderItem = useCallback(
    ({ item }: { item: ScheduledTransferItem }) => (
      <TransfersScheduledListItem
        details={item}
        transferType={transferType}
        onPress={transfer => setPanel({ transfer, isOpen: true })}
        onDelete={onDeleteOf(item)}
      />
    ),
    [transferType, onDeleteOf],
  )

  return (
    <>
      <AccountPicker
        title={intl.formatMessage({ id: 'transfers.scheduled.originAccount' })}
        accounts={accounts}
        account={accounts.find(({ number }) => number === accountNumber)}
        onChange={({ number }) => {
          chooseAccount(number)
          ask()
        }}
      />
      <ScrollableList
        {...listProps}
        {...(!isAsked && unasked)}
        testID={`scheduledTransfers-${transferType}`}
        renderItem={renderItem}
        itemStyle={styles.row}
        showsVerticalScrollIndicator={false}
      />
      {panel && (
        <DTransfersScheduledDetailsModal
          transfer={panel.transfer}
          isModalVisible={panel.isOpen}
          onModalClose={() => setPanel({ ...panel, isOpen: false })}
          onDelete={onDeleteOf(panel.transfer.details)}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  row: { paddingVertical: 0, paddingHorizontal: 0 },
  ask: { marginTop: spacings.md },
})
