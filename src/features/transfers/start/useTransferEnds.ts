import { useEffect, useState } from 'react'
import { getAccountsOfType, getSelectedAccountId } from '@/features/accounts/selectors'
import type { SavedTransfer } from '@/features/frequentOperations/types'
import { getBeneficiaryOf } from '@/features/transfers/beneficiaries/selectors'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import { useChoice } from '@/ui/lists/useChoice'
import { withoutNulls } from '@/utils/withoutNulls'
import type { Destination } from './destination'

/** The debit account and the destination on show: chosen by hand, or taken from the route's saved transfer. */
export function useTransferEnds() {
  const dispatch = useAppDispatch()
  const { setParams } = useNavigation<'TransfersContainer'>()
  const { frequentOperation, debitAccount: asked } = useParams<'TransfersContainer'>()
  const accounts = useAppSelector(state => getAccountsOfType(state, 'current'))
  const numbers = accounts.map(({ number }) => number)

  // Looking at another account elsewhere must not change the one that this form was filled in for.
  const [preferred] = useState(
    () => asked?.number ?? dispatch((_, getState) => getSelectedAccountId(getState(), 'current')),
  )
  const [debitNumber, chooseDebit] = useChoice(numbers, preferred)
  const [destination, setDestination] = useState<Destination>({ number: '' })

  const reuse = useSteadyCallback(({ fields }: SavedTransfer) => {
    const saved = withoutNulls(fields)
    const { originAccount, destinationAccount: number = '' } = saved
    const beneficiary = dispatch((_, getState) => getBeneficiaryOf(getState(), number))
    if (numbers.includes(originAccount)) chooseDebit(originAccount)
    setDestination({ number, beneficiary, saved, reusing: true })
    // Taken once, so that it can't overrule a later choice.
    setParams({ frequentOperation: undefined })
  })
  useEffect(() => {
    if (frequentOperation) reuse(frequentOperation)
  }, [frequentOperation, reuse])

  return {
    accounts,
    debitAccount: accounts.find(({ number }) => number === debitNumber),
    setDebitAccount({ number }: { number: string }) {
      chooseDebit(number)
      setDestination(held => ({ ...held, reusing: false }))
    },
    destination,
    setDestination,
  }
}
