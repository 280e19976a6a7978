/*
 * Draws the totals only when the assets are among them, and otherwise gives `false`, for which
 * React draws nothing.
 */
import { useAppSelector } from '@/reducers/hooks'
import IntegratedPositionTotal from './IntegratedPositionTotal'
import { getTotals } from './selectors'

export default function DIntegratedTotal() {
  const totals = useAppSelector(getTotals)
  return totals.some(({ type }) => type === 'assets') && <IntegratedPositionTotal totals={totals} />
}
