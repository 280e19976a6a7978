import { useEffect, useState } from 'react'
import { getAccountsOfType } from '@/features/accounts/selectors'
import { useAccountChoice } from '@/features/accounts/useAccountChoice'
import { useOpeningAccount } from '@/features/accounts/useOpeningAccount'
import type { SavedTransfer } from '@/features/frequentOperations/types'
import { getBeneficiaryOf } from '@/features/transfers/beneficiaries/selectors'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import { isSameAccount, withoutGroups } from '@/utils/formatters'
import type { Destination } from './destination'

/** The debit account and the destination on show: chosen by hand, or taken from the route's saved transfer. */
export function useTransferEnds() {
  const dispatch = useAppDispatch()
  const { setParams } = useNavigation<'TransfersContainer'>()
  const { frequentOperation, debitAccount: asked } = useParams<'TransfersContainer'>()
  const accounts = useAppSelector(state => getAccountsOfType(state, 'current'))
  const debit = useAccountChoice(accounts, useOpeningAccount(asked?.number))
  const [destination, setDestination] = useState<Destination>({ number: '' })

  const reuse = useSteadyCallback(({ fields }: SavedTransfer) => {
    // A record of its own each time, by which the steps know that they start afresh.
    const saved = { ...fields }
    const { originAccount, destinationAccount = '' } = saved
    const beneficiary = dispatch((_, getState) => getBeneficiaryOf(getState(), destinationAccount))
    const origin = accounts.find(({ number }) => isSameAccount(number, originAccount))
    if (origin) debit.onChange(origin)
    setDestination({ number: withoutGroups(destinationAccount), beneficiary, saved, reusing: true })
    // Taken once, so that it can't overrule a later choice.
    setParams({ frequentOperation: undefined })
  })
  useEffect(() => {
    if (frequentOperation) reuse(frequentOperation)
  }, [frequentOperation, reuse])

  return {
    accounts,
    debitAccount: debit.account,
    setDebitAccount(account: { number: string }) {
      debit.onChange(account)
      setDestination(held => ({ ...held, reusing: false }))
    },
    destination,
    setDestination,
  }
}
