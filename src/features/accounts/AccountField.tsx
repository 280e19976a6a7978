import { withField } from '@/ui/form/withField'
import AccountPicker from './AccountPicker'
import type { Account } from './types'

type Props = {
  accounts: readonly Account[]
  side?: 'from' | 'to'
  value?: string
  onValueChange: (number: string) => void
}

/** What the form's entry names, for as long as it is on offer, else the first. */
export const accountOf = <Offered extends { number: string }>(accounts: readonly Offered[], chosen?: string) =>
  accounts.find(({ number }) => number === chosen) ?? accounts[0]

/** An `AccountPicker` for a step that can be left and opened again. Its entry is a number, once one was chosen. */
export default withField<Props>(({ accounts, side, value, onValueChange }) => (
  <AccountPicker
    {...{ accounts, side }}
    account={accountOf(accounts, value)}
    onChange={({ number }) => onValueChange(number)}
  />
))
