import { useState } from 'react'
import { useAppSelector } from '@/reducers/hooks'
import { getSelectedAccountId } from './selectors'

/** The number of the account that a screen opens with. Selecting another one elsewhere must not change it. */
export function useOpeningAccount() {
  const selected = useAppSelector(state => getSelectedAccountId(state, 'current'))
  const [opening, setOpening] = useState(selected)
  if (!opening && selected) setOpening(selected)
  return opening
}
