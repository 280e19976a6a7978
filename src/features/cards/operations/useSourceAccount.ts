import { getAccountsOfType } from '@/features/accounts/selectors'
import { useAppSelector } from '@/reducers/hooks'
import { useChoice } from '@/ui/lists/useChoice'

/** The current account that pays, at first the bank's first: the props of its `AccountPicker`. */
export function useSourceAccount() {
  const accounts = useAppSelector(state => getAccountsOfType(state, 'current'))
  const [chosen, choose] = useChoice(accounts.map(({ number }) => number))
  return {
    accounts,
    account: accounts.find(({ number }) => number === chosen),
    onChange: ({ number }: { number: string }) => choose(number),
  }
}
