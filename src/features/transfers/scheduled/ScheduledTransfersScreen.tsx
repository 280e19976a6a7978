/*
 * Loads what the scheduled transfer lists need and then shows them as tabs under a header. The
 * same screen serves two routes: isQueryOnly, from the params, picks the header and is passed on
 * to the tabs. The tabs are mounted only after the load, which waits for the current accounts but
 * not for the beneficiaries.
 */
import { useMemo } from 'react'
import { useIntl } from 'react-intl'
import { useIsBarredFromAccounts } from '@/features/access/session/rights'
import { getAccounts } from '@/features/accounts/actions'
import { getBeneficiaries } from '@/features/transfers/beneficiaries/actions'
import { useParams } from '@/navigation/hooks'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import { type AppThunk, useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useTheme } from '@/theme/Provider'
import LinearGradient from '@/ui/base/LinearGradient'
import ClosingHeader from '@/ui/screen/ClosingHeader'
import Header from '@/ui/screen/Header'
import Preloader from '@/ui/screen/Preloader'
import { useLoadOnce } from '@/ui/screen/useLoad'
import { createScheduledTransfersTabs } from './createScheduledTransfersTabs'

/** The lists can do without the beneficiaries, who only put names to accounts. */
const prepareLists = (): AppThunk<Promise<void>> => async dispatch => {
  // Awaited, so a failure here fails the whole load.
  await dispatch(getAccounts('current'))
  // Not awaited, so the lists need not wait for names. allSettled turns a refusal into a result,
  // which keeps it from becoming an unhandled rejection.
  Promise.allSettled([dispatch(getBeneficiaries())])
}

export default function DScheduledTransfersRouterContainer() {
  const dispatch = useAppDispatch()
  const { isQueryOnly } = useParams<'ScheduledTransferContainer' | 'TransfersScheduledQuery'>()
  const configured = useAppSelector(state => state.system.config.scheduledTransfers)
  // Memoised so that a render with the same mode and setting reuses the navigator instead of
  // building a new one.
  const tabs = useMemo(() => createScheduledTransfersTabs(isQueryOnly, configured), [isQueryOnly, configured])
  const load = useLoadOnce(() => dispatch(prepareLists()))
  const isBarred = useIsBarredFromAccounts('current')

  return (
    <Preloader load={{ ...load, isBarred }}>
      <DTransfersScheduledHeader isQueryOnly={isQueryOnly} />
      {load.hasLoaded && <IndependentNavigator navigator={tabs} />}
    </Preloader>
  )
}

function DTransfersScheduledHeader({ isQueryOnly }: { isQueryOnly: boolean }) {
  const intl = useIntl()
  const { inkOnGradient } = useTheme()
  const title = intl.formatMessage({
    id: isQueryOnly ? 'transfers.scheduled.query.title' : 'transfers.scheduled.title',
  })

  return isQueryOnly ? (
    <ClosingHeader icon="schedule" title={title} />
  ) : (
    <LinearGradient>
      <Header headerMiddle={<Header.Title color={inkOnGradient}>{title}</Header.Title>} />
    </LinearGradient>
  )
}
