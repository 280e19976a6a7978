import { useIntl } from 'react-intl'
import { useAnyParams } from '@/navigation/hooks'
import type { Plan } from './params'

/** What a step's header shows. The counter, where there is one to choose, comes in between. */
export function useStepHeader(name: 'terms' | 'personalData' | 'counter' | 'documents' | 'summary') {
  const { maxSteps = 4 } = useAnyParams<Plan>()
  const step = { terms: 1, personalData: 2, counter: 3, documents: maxSteps - 1, summary: maxSteps }[name]
  return { title: useIntl().formatMessage({ id: 'openAccount.title' }), step, maxSteps }
}
