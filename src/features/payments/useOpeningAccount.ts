import { useState } from 'react'
import { getSelectedAccountId } from '@/features/accounts/selectors'
import { useAppSelector } from '@/reducers/hooks'

/** The number of the account that a form opens with. Looking at another one meanwhile must not change which one pays. */
export function useOpeningAccount() {
  const selected = useAppSelector(state => getSelectedAccountId(state, 'current'))
  const [opening, setOpening] = useState(selected)
  if (!opening && selected) setOpening(selected)
  return opening
}
