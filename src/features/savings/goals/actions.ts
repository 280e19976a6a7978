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
import type { RouteDescriptor } from '@/navigation/routes'
import { plainOrder, transactional } from '@/reducers/confirmations'
import type { AppThunk } from '@/reducers/hooks'
import { normalizer } from './normalizer'
import type { SavingsCreationParams, SavingsOperation, SubmittedPlan } from './params'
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

export const getSavingsList = (): RequestAction<ListedGoals> => ({
  type: GET_SAVINGS.DEFAULT,
  request: plainRequest(savingsOperations.getSavingsList, { params: { filter: 'active' } }),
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

const statusOf = (savingsType: SavingsOperation) => ({ routeName: 'SavingsStatus', params: { savingsType } }) as const

export function createSaving(values: SavingsCreationParams) {
  const { plan, savingsType } = values
  const isTransactional = Boolean(values.initialAmount)
  const type = CREATE_SAVINGS.DEFAULT
  const request = plainRequest(savingsOperations.createSaving, {
    data: {
      account: values.accountNumber,
      name: values.savingsName,
      amount: values.amount,
      transferFrequency: plan?.transferFrequency,
      numberOfTransfers: plan?.numberOfTransfers,
      transferAmount: plan?.transferAmount ?? null,
      lastTransferAmount: plan?.lastTransferAmount ?? null,
      objectiveDate: plan?.objectiveDate,
      transferDay: plan?.transferDay,
      transferMonth: plan?.transferMonth,
      initialAmount: values.initialAmount || undefined,
    },
  })
  const summary = { routeName: 'SavingsSummary', params: values } as const
  const status = { routeName: 'SavingsStatus', params: { savingsType, isTransactional } } as const
  return isTransactional
    ? transactional({ type, request, meta: { summary, status } })
    : plainOrder({ type, request, meta: { status } })
}

type Changes = { id: number; name: string; amount: number; discardTransfers: boolean; plan?: SubmittedPlan }

export const updateSaving = ({ id, name, amount, discardTransfers, plan }: Changes) =>
  plainOrder({
    type: EDIT_SAVINGS.DEFAULT,
    request: plainRequest(savingsOperations.updateSaving, {
      data: {
        id,
        name,
        discardTransfers,
        recurringFrequency: plan?.transferFrequency,
        firstTransferDate: plan?.firstTransferDate,
        numberOfTransfers: plan?.numberOfTransfers,
        transferDay: plan?.transferDay,
        transferMonth: plan?.transferMonth,
        objectiveDate: plan?.objectiveDate,
        transferAmount: plan?.transferAmount,
        total: amount,
        lastTransferAmount: plan?.lastTransferAmount,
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

export const reinforceSaving = (body: ReinforceSavingBody, summary: RouteDescriptor) =>
  transactional({
    type: REINFORCE_SAVINGS.DEFAULT,
    request: plainRequest(savingsOperations.reinforceSaving, { data: body }),
    meta: { summary, status: statusOf('reinforce') },
  })

export const mobilizeSaving = (body: MobilizeSavingBody, summary: RouteDescriptor) =>
  transactional({
    type: MOBILIZE_SAVINGS.DEFAULT,
    request: plainRequest(savingsOperations.mobilizeSaving, { data: body }),
    meta: { summary, status: statusOf('mobilize') },
  })

export const savingTransfers = (originId: number, destinationId: number, value: number, operation: SavingsOperation) =>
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
export function terminateSavingToAccount(body: TerminateToAccountBody, summary?: RouteDescriptor) {
  const order = {
    type: TERMINATE_SAVINGS_ACCOUNT.DEFAULT,
    request: plainRequest(savingsOperations.terminateSavingToAccount, { data: body }),
  }
  return summary
    ? transactional({ ...order, meta: { summary, status: statusOf('mobilize') } })
    : plainOrder({ ...order, meta: { status: statusOf('terminate') } })
}
