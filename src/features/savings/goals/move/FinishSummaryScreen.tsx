import { useIntl } from 'react-intl'
import Summary from '@/features/orders/transaction/summary/Summary'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppDispatch } from '@/reducers/hooks'
import Header from '@/ui/screen/Header'
import { terminateSavingToAccount, terminateSavingToSaving } from '../actions'
import MoveSummary, { DSavingsSummaryHeader } from './MoveSummary'

export default function DSavingsFinishSummaryContainer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const { skipToSummary, ...move } = useParams<'SavingsFinishSummaryContainer'>()
  const { saving, otherSaving } = move

  if (!skipToSummary) {
    const transfer = otherSaving && (() => dispatch(terminateSavingToSaving(saving.id, otherSaving.id)))
    return <MoveSummary flow="finish" move={move} onSubmit={transfer} />
  }

  return (
    <>
      <Header
        headerLeft={<Header.Back onPress={() => navigate('SavingsContainer')} />}
        headerMiddle={<Header.Title>{intl.formatMessage({ id: 'savings.title.finish' })}</Header.Title>}
      />
      <Summary
        DetailsComponent={<DSavingsSummaryHeader saving={saving} />}
        onSubmit={() => dispatch(terminateSavingToAccount({ originId: saving.id }, {}, false))}
      />
    </>
  )
}
