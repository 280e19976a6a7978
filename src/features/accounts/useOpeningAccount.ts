import { useState } from 'react'
import { useAppSelector } from '@/reducers/hooks'
import { getSelectedAccountId } from './selectors'

/** The number of the account that a screen opens with, `asked` or selected. A later selection must not change it. */
export function useOpeningAccount(asked?: string) {
  const selected = useAppSelector(state => getSelectedAccountId(state, 'current'))
  const [opening, setOpening] = useState(asked ?? selected)
  if (!opening && selected) setOpening(selected)
  return opening
}
