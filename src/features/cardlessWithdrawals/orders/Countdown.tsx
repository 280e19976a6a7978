import { useIntl } from 'react-intl'
import type { WithdrawalOrder } from '@/api/records/cardless'
import { steadyClock } from '@/platform/steadyClock'
import { useAppSelector } from '@/reducers/hooks'
import ProgressTimer from '@/ui/progress/ProgressTimer'
import { getClockOffset } from '../selectors'

type Props = { order: WithdrawalOrder; label?: string; onDone?: () => void }

/** What is left of an order's time by the bank's clock, however long after the reply it comes into view. */
export default function Countdown({ order: { requestDate, expirationDate }, label, onDone }: Props) {
  const intl = useIntl()
  const clockOffset = useAppSelector(getClockOffset)
  return (
    <ProgressTimer
      key={`${expirationDate}/${clockOffset}`}
      label={label}
      aria-label={intl.formatMessage({ id: 'cardless.expiration' })}
      creationDate={requestDate}
      expirationDate={expirationDate}
      systemDate={new Date(steadyClock.now() + clockOffset)}
      onTimerDone={onDone}
    />
  )
}
