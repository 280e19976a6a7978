import { useIsBarredFromAccounts } from '@/features/access/session/rights'
import { useAppDispatch } from '@/reducers/hooks'
import { type Load, useLoad } from '@/ui/screen/useLoad'
import { getAccounts } from './actions'

/** Loads the accounts of a type at each showing. */
export function useAccountTypeLoad(type: 'current' | 'credit'): Load {
  const dispatch = useAppDispatch()
  const isBarred = useIsBarredFromAccounts(type)
  return { ...useLoad(() => dispatch(getAccounts(type))), isBarred }
}
