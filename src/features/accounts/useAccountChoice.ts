import { useChoice } from '@/ui/lists/useChoice'

/** The props of an `AccountPicker`: the customer's own choice, else the account numbered `preferred`, else the first. */
export function useAccountChoice<Offered extends { number: string }>(accounts: readonly Offered[], preferred?: string) {
  const [chosen, choose] = useChoice(
    accounts.map(({ number }) => number),
    preferred,
  )
  return {
    accounts,
    account: accounts.find(({ number }) => number === chosen),
    onChange: ({ number }: { number: string }) => choose(number),
  }
}
