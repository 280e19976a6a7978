import { alertFailure } from '@/reducers/alertFailure'
import { useAppDispatch } from '@/reducers/hooks'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'

/**
 * For what a press asks of the bank: `if (await attempt(dispatch(getDetails(id)))) open()`.
 * A failure is told in one alert and gives `undefined`. Orders need none of this: they have their status screen.
 */
export function useAttempt() {
  const dispatch = useAppDispatch()
  return useSteadyCallback(<Result>(work: Promise<Result>) =>
    work.catch((failure: unknown) => void dispatch(alertFailure(failure))),
  )
}
