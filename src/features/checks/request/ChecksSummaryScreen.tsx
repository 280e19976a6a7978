import { useParams } from '@/navigation/hooks'
import TextGroup from '@/ui/form/TextGroup'
import ChecksSummary from '../ChecksSummary'
import { DChecksRequestHeader } from '../OrderHeader'

export default function DChecksSummaryContainer() {
  const { account, expenses, checkType, numberOfLots, branch } = useParams<'ChecksSummary'>()

  return (
    <>
      <DChecksRequestHeader />
      <ChecksSummary account={account} expenses={expenses}>
        <TextGroup.Row>
          <TextGroup labelId="checks.request.type" value={checkType} last />
          <TextGroup labelId="checks.request.lots" value={String(numberOfLots)} align="right" last />
        </TextGroup.Row>
        <TextGroup labelId="checks.request.delivery" value={branch.name} last />
      </ChecksSummary>
    </>
  )
}
