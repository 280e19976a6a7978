import { useState } from 'react'
import { useIntl } from 'react-intl'
import type { PendingOperation } from '@/api/records/pendingOperations'
import HexagonPattern from '@/icons/HexagonPattern'
import type { TransactionRoutes } from '@/reducers/confirmations'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { PAGE_SIZE } from '@/reducers/pagedList'
import { getPaginationLimit } from '@/reducers/system'
import { useTheme } from '@/theme/Provider'
import Badge from '@/ui/base/Badge'
import LinearGradient from '@/ui/base/LinearGradient'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import { usePagedList } from '@/ui/lists/usePagedList'
import EmptyState from '@/ui/screen/EmptyState'
import Header from '@/ui/screen/Header'
import Preloader from '@/ui/screen/Preloader'
import { useAttempt } from '@/ui/screen/useAttempt'
import { type PendingOperationActionType, pendingOperationTypes } from '@/utils/businessConstants'
import {
  approveOperations,
  getPendingOperationDetail,
  getPendingOperations,
  getTotalPendingOperations,
  rejectOperations,
} from './actions'
import PendingOperationsList from './PendingOperationsList'
import PendingOperationsModal from './PendingOperationsModal'

// No summary: when the bank asks for a confirmation, that opens at once.
const routesOf = (type: PendingOperationActionType): TransactionRoutes => ({
  status: { routeName: 'PendingOperationsStatus', params: { type } },
})

export default function DPendingOperationsContainer() {
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const limit = useAppSelector(getPaginationLimit) ?? PAGE_SIZE
  const [opened, setOpened] = useState<PendingOperation>()

  const { rows, load, listProps } = usePagedList({
    list: useAppSelector(state => state.pendingOperations),
    query: { type: pendingOperationTypes.USER, limit },
    getPage(query) {
      if (!query.offset) dispatch(getTotalPendingOperations(query))
      return getPendingOperations(query)
    },
    emptyId: 'empty.pendingOperations',
  })

  const openModal = useSteadyCallback(async (operation: PendingOperation) => {
    const reply = await attempt(dispatch(getPendingOperationDetail(operation.id)))
    if (reply) setOpened({ ...operation, details: reply.value })
  })
  const handleApproval = (ids: string[]) => dispatch(approveOperations(ids, routesOf('approve')))
  const handleRejection = (id: string) => dispatch(rejectOperations(id, routesOf('reject')))

  return (
    <>
      <Preloader
        load={load}
        empty={
          rows.length === 0 && <EmptyState titleId="pendingOperations.title" messageId="empty.pendingOperations" />
        }
      >
        <DPendingOperationsHeader />
        <PendingOperationsList {...listProps} selectCount={limit} onItemPress={openModal} onSubmit={handleApproval} />
      </Preloader>
      {opened && (
        <PendingOperationsModal
          operation={opened}
          onApprove={handleApproval}
          onReject={handleRejection}
          onModalHide={() => setOpened(undefined)}
        />
      )}
    </>
  )
}

function DPendingOperationsHeader() {
  const intl = useIntl()
  const theme = useTheme()
  const total = useAppSelector(state => state.pendingOperations.total)

  return (
    <LinearGradient backgroundComponent={<HexagonPattern type="header" />}>
      <Header
        headerLeft={
          total ? (
            <Badge fill rounded label={total} color="success" textProps={{ type: 'footnote', color: 'white' }} />
          ) : null
        }
        headerMiddle={
          <Header.Title color={theme.inkOnGradient}>
            {intl.formatMessage({ id: 'pendingOperations.header.title' })}
          </Header.Title>
        }
      />
    </LinearGradient>
  )
}
