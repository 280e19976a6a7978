/*
 * Lets the user pick a saved beneficiary for the screen that opened this one. The list is
 * requested through useLoad and read back from the store in sections. A tap first fetches the
 * details and then opens the modal, and confirming there passes the record to the callback from
 * the route's params.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import EmptyList from '@/ui/lists/EmptyList'
import ListFailure from '@/ui/lists/ListFailure'
import ClosingHeader from '@/ui/screen/ClosingHeader'
import { useAttempt } from '@/ui/screen/useAttempt'
import { useLoad } from '@/ui/screen/useLoad'
import { getBeneficiaries, getBeneficiariesDetails } from './actions'
import BeneficiariesList from './BeneficiariesList'
import BeneficiaryDetails from './BeneficiaryDetails'
import { getBeneficiarySections } from './selectors'

export default function DTransfersBeneficiariesSearch() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const { goBack } = useNavigation()
  const { onAccountSelection } = useParams<'TransfersBeneficiaries'>()
  const load = useLoad(() => dispatch(getBeneficiaries()))
  const sections = useAppSelector(getBeneficiarySections)
  // Hiding keeps the id, so the selected record still resolves and the modal stays mounted with
  // its content while it closes.
  const [panel, setPanel] = useState({ id: '', isVisible: false })
  const selected = useAppSelector(state => state.beneficiaries.entities[panel.id])
  const hide = () => setPanel({ ...panel, isVisible: false })

  // The panel opens after the details have arrived. If the attempt gives nothing truthy, it stays
  // as it was.
  const show = useSteadyCallback(async ({ id }: SavedBeneficiary) => {
    if (await attempt(dispatch(getBeneficiariesDetails(id)))) setPanel({ id, isVisible: true })
  })

  // Going back comes first, so that a navigation made by the callback is not undone by it.
  function choose(beneficiary: SavedBeneficiary) {
    goBack()
    onAccountSelection(beneficiary)
    hide()
  }

  // The list shows this just when it has no rows, so a failed reload leaves rows already in the
  // store on view.
  const inPlaceOfRows = {
    waiting: undefined,
    loaded: <EmptyList messageId="transfers.beneficiaries.empty" />,
    failed: <ListFailure load={load} />,
  }

  return (
    <>
      <ClosingHeader icon="search" title={intl.formatMessage({ id: 'app.search' })} />
      <BeneficiariesList sections={sections} onItemPress={show} ListEmptyComponent={inPlaceOfRows[load.status]} />
      {selected && (
        <BeneficiaryDetails
          item={selected}
          isModalVisible={panel.isVisible}
          onModalClose={hide}
          onAddBeneficiary={() => choose(selected)}
        />
      )}
    </>
  )
}
