import { savingsOperations } from '@/api/groups/savings'
import { plainRequest } from '@/api/plainRequest'
import type { ConditionsDocument } from '@/api/records/reports'
import type {
  GoalSavingDetails,
  MobilizeSavingBody,
  ReinforceSavingBody,
  SavingStatusBody,
  SavingsInformation,
  SavingsTotal,
  TerminateToAccountBody,
} from '@/api/records/savings'
import type { RequestAction } from '@/api/requestAction'
import { settled } from '@/api/settled'
import { getAccounts } from '@/features/accounts/actions'
import { plainOrder, type TransactionRoutes, transactional } from '@/reducers/confirmations'
import type { AppThunk } from '@/reducers/hooks'
import type { SavingsType } from '@/utils/constants'
import { normalizer } from './normalizer'
import type { SavingsOperation, SubmittedPlan } from './params'
import {
  CREATE_SAVINGS,
  EDIT_SAVINGS,
  GET_SAVINGS,
  GET_SAVINGS_CONDITIONS,
  GET_SAVINGS_DETAILS,
  GET_SAVINGS_INFORMATION,
  GET_SAVINGS_TOTAL,
  type ListedGoals,
  MOBILIZE_SAVINGS,
  REINFORCE_SAVINGS,
  TERMINATE_SAVINGS_ACCOUNT,
  TERMINATE_SAVINGS_SAVING,
  TRANSFER_SAVINGS,
  UPDATE_SAVINGS_STATUS,
} from './types'

export const getSavingsInfo = (): RequestAction<SavingsInformation> => ({
  type: GET_SAVINGS_INFORMATION.DEFAULT,
  request: plainRequest(savingsOperations.getSavingsInfo),
})

export const getSavingsConditions = (accountNumber: string): RequestAction<ConditionsDocument> => ({
  type: GET_SAVINGS_CONDITIONS.DEFAULT,
  request: plainRequest(savingsOperations.getSavingsConditions, { params: { account: accountNumber } }),
})

type ListQuery = { filter?: string; limit?: number; offset?: string }

export const getSavingsList = (extra?: ListQuery): RequestAction<ListedGoals> => ({
  type: GET_SAVINGS.DEFAULT,
  request: plainRequest(savingsOperations.getSavingsList, { params: { filter: 'active', ...extra } }),
  onSuccess: normalizer.savings,
})

export const getTotalSavings = (): RequestAction<SavingsTotal> => ({
  type: GET_SAVINGS_TOTAL.DEFAULT,
  request: plainRequest(savingsOperations.getTotalSavings),
})

export const getSavingsDetails = (id: number): RequestAction<GoalSavingDetails> => ({
  type: GET_SAVINGS_DETAILS.DEFAULT,
  request: plainRequest(savingsOperations.getSavingsDetails, id),
  meta: { savingsId: id },
})

/** What the first screen shows. The setup can't do without the accounts; the goals can, and without their total. */
export const loadSavings = (): AppThunk<Promise<void>> => async dispatch => {
  const information = dispatch(getSavingsInfo())
  const accounts = dispatch(getAccounts('current'))
  await settled(information, accounts)
  const { setupCompleted } = (await information).value
  if (!setupCompleted) return void (await accounts)

  const goals = dispatch(getSavingsList())
  await Promise.allSettled([goals, dispatch(getTotalSavings())])
  await goals
}

// Orders. Those that name a summary are sent from a step, and confirmed there; the others are sent from their summary.
// Each leads to a status of its own, unless its caller names another.

const statusOf = (savingsType: SavingsOperation) => ({ routeName: 'SavingsStatus', params: { savingsType } }) as const

/** Also as the text that an amount's field gives: with a point, and without separators. */
type Amount = number | string

/** One that is missing is not a number, which goes out as null. */
const numberOf = (amount?: Amount) => Number.parseFloat(String(amount))

const numberIfAny = (amount?: Amount) => (amount ? numberOf(amount) : undefined)

type Plan = Partial<Omit<SubmittedPlan, 'transferAmount' | 'lastTransferAmount'>> & {
  transferAmount?: Amount
  lastTransferAmount?: Amount
}

type NewGoal = Plan & {
  accountNumber?: string
  savingsName: string
  /** Titles the result. Left out, it follows from the plan. */
  savingsType?: SavingsType
  /** The goal. */
  amount: Amount
  /** The bank takes one only in an order that is confirmed. */
  initialAmount?: Amount
  /** Its values stand among these: in here they would be lost. */
  plan?: never
}

export function createSaving(values: NewGoal, meta: TransactionRoutes = {}, isTransactional = false) {
  const { savingsType = values.transferFrequency ? 'automatic' : 'manual' } = values
  const status = { routeName: 'SavingsStatus', params: { savingsType, isTransactional } } as const
  const order = {
    type: CREATE_SAVINGS.DEFAULT,
    request: plainRequest(savingsOperations.createSaving, {
      data: {
        account: values.accountNumber,
        name: values.savingsName,
        amount: numberOf(values.amount),
        transferFrequency: values.transferFrequency,
        numberOfTransfers: values.numberOfTransfers,
        transferAmount: numberOf(values.transferAmount),
        lastTransferAmount: numberOf(values.lastTransferAmount),
        objectiveDate: values.objectiveDate,
        transferDay: values.transferDay,
        transferMonth: values.transferMonth,
        initialAmount: numberIfAny(values.initialAmount),
      },
    }),
    meta: { status, ...meta },
  }
  return isTransactional ? transactional(order) : plainOrder(order)
}

type ChangedGoal = Plan & { id: number; name: string; amount: Amount; discardTransfers: boolean }

export const updateSaving = (values: ChangedGoal) =>
  plainOrder({
    type: EDIT_SAVINGS.DEFAULT,
    request: plainRequest(savingsOperations.updateSaving, {
      data: {
        id: values.id,
        name: values.name,
        discardTransfers: values.discardTransfers,
        recurringFrequency: values.transferFrequency,
        firstTransferDate: values.firstTransferDate,
        numberOfTransfers: values.numberOfTransfers,
        transferDay: values.transferDay,
        transferMonth: values.transferMonth,
        objectiveDate: values.objectiveDate,
        transferAmount: numberIfAny(values.transferAmount),
        total: numberOf(values.amount),
        lastTransferAmount: numberIfAny(values.lastTransferAmount),
      },
    }),
    meta: { status: { routeName: 'SavingsEditStatus' } },
  })

export const updateSavingsStatus = (body: SavingStatusBody) =>
  plainOrder({
    type: UPDATE_SAVINGS_STATUS.DEFAULT,
    request: plainRequest(savingsOperations.updateSavingsStatus, { data: body }),
    meta: { status: statusOf(body.status) },
  })

export const reinforceSaving = (body: ReinforceSavingBody, meta: TransactionRoutes) =>
  transactional({
    type: REINFORCE_SAVINGS.DEFAULT,
    request: plainRequest(savingsOperations.reinforceSaving, { data: body }),
    meta: { status: statusOf('reinforce'), ...meta },
  })

export const mobilizeSaving = (body: MobilizeSavingBody, meta: TransactionRoutes) =>
  transactional({
    type: MOBILIZE_SAVINGS.DEFAULT,
    request: plainRequest(savingsOperations.mobilizeSaving, { data: body }),
    meta: { status: statusOf('mobilize'), ...meta },
  })

export const savingTransfers = (
  originId: number,
  destinationId: number,
  value: number,
  operation: SavingsOperation = 'mobilize',
) =>
  plainOrder({
    type: TRANSFER_SAVINGS.DEFAULT,
    request: plainRequest(savingsOperations.savingTransfers, { data: { originId, destinationId, value } }),
    meta: { status: statusOf(operation) },
  })

export const terminateSavingToSaving = (originId: number, destinationId: number) =>
  plainOrder({
    type: TERMINATE_SAVINGS_SAVING.DEFAULT,
    request: plainRequest(savingsOperations.terminateSavingToSaving, { data: { originId, destinationId } }),
    meta: { status: statusOf('mobilize') },
  })

/** A goal that holds nothing needs neither an account nor a confirmation. */
export function terminateSavingToAccount(
  body: TerminateToAccountBody,
  meta: TransactionRoutes = {},
  isTransactional = true,
) {
  const order = {
    type: TERMINATE_SAVINGS_ACCOUNT.DEFAULT,
    request: plainRequest(savingsOperations.terminateSavingToAccount, { data: body }),
    meta: { status: statusOf(isTransactional ? 'mobilize' : 'terminate'), ...meta },
  }
  return isTransactional ? transactional(order) : plainOrder(order)
}
