import { useState } from 'react'
import { useIntl } from 'react-intl'
import { shallowEqual } from 'react-redux'
import type { AccountType } from '@/api/records/accounts'
import type { OperationLink } from '@/api/requestAction'
import { usePermissions } from '@/features/access/session/PermissionGate'
import { useIsBarred } from '@/features/access/session/rights'
import CategoryPanel from '@/features/accounts/categories/CategoryPanel'
import { useDocument } from '@/features/documents/useDocument'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getReport } from '@/reducers/reports'
import Modal from '@/ui/layers/Modal'
import ListFailure from '@/ui/lists/ListFailure'
import { useLoad } from '@/ui/screen/useLoad'
import { getMovementDetails } from '../actions'
import { movementTypeLabel } from '../movementTypeLabel'
import { getClassification, getMovement } from '../selectors'
import type { Movement } from '../types'
import MovementsModalDetails from './MovementsModalDetails'
import MovementsModalDetailsBody from './MovementsModalDetailsBody'

type Props = {
  accountType: AccountType
  accountNumber: string
  selectedMovementId: string
  isModalVisible: boolean
  onModalClose: () => void
  /** The receipt may be offered. */
  showReport: boolean
}

/** The sheet with a movement's details, its receipt and its category. */
export function DMovementDetailsContainer({
  accountType,
  accountNumber,
  selectedMovementId,
  isModalVisible,
  onModalClose,
  showReport,
}: Props) {
  const intl = useIntl()
  const openDocument = useDocument()
  const permissions = usePermissions()
  const movement = useAppSelector(state => getMovement(state, selectedMovementId))
  const { category, subcategory } =
    useAppSelector(state => movement && getClassification(state, movement, accountType), shallowEqual) ?? {}
  const [categoriesExpanded, setExpanded] = useState(false)
  if (!movement) return null

  function close() {
    onModalClose()
    setExpanded(false)
  }

  const openReceipt = ({ path, method }: OperationLink) => {
    const fileName = [movement.details?.description ?? movement.description, movement.date].filter(Boolean).join(' ')
    openDocument(getReport(path, method, movement.id), { fileName, isDownload: true })
    close()
  }

  return (
    <MovementsModalDetails
      isModalVisible={isModalVisible}
      onModalClose={close}
      categoriesExpanded={categoriesExpanded}
      header={<Modal.Header label={movementTypeLabel(movement.type, intl)} date={movement.date} onModalClose={close} />}
      body={
        <LoadedBody
          accountNumber={accountNumber}
          movement={movement}
          showReport={showReport && permissions.includes('reportMovementDetails')}
          onReportPress={openReceipt}
        />
      }
      footer={(style, headerStyle) =>
        category &&
        subcategory &&
        permissions.includes('mapCategory') && (
          <CategoryPanel
            {...{ style, headerStyle }}
            isOpen={categoriesExpanded}
            onToggle={setExpanded}
            genre={movement.amount < 0 ? 'expenses' : 'revenue'}
            accountNumber={accountNumber}
            movementId={movement.id}
            categoryId={category.id}
            subcategoryId={subcategory.id}
          />
        )
      }
    />
  )
}

type BodyProps = {
  accountNumber: string
  movement: Movement
  showReport: boolean
  onReportPress: (link: OperationLink) => void
}

/** Is built at each opening of the sheet, and so asks for the details each time. */
function LoadedBody({ accountNumber, movement: { id: movementId, details }, ...body }: BodyProps) {
  const dispatch = useAppDispatch()
  const load = useLoad(() => dispatch(getMovementDetails({ accountNumber, movementId })), movementId)
  const isBarred = useIsBarred('getMovementDetails')
  if (load.status === 'failed') {
    return <ListFailure load={{ ...load, isBarred }} />
  }
  return <MovementsModalDetailsBody {...body} details={details ?? {}} />
}

export default DMovementDetailsContainer
