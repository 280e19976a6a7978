import type { CurrentAccount } from '@/api/records/accounts'
import type { GoalSaving, GoalSavingDetails, SavingFrequency, SavingStatusBody } from '@/api/records/savings'
import type { SavingsType, TermOperation } from '@/utils/constants'
import type { TransferPlan } from './plan/savingsPlanCalculator'

// What the screens hand to each other.

/** Titles a result. */
export type SavingsOperation = SavingsType | TermOperation | SavingStatusBody['status'] | 'edit'

/** The plan that a goal already has tells no more than these. */
export type ShownPlan = Partial<TransferPlan> &
  Pick<TransferPlan, 'transferAmount' | 'objectiveDate'> & { transferFrequency: SavingFrequency; transferDay?: number }

export type SubmittedPlan = ShownPlan & {
  transferDay: number
  transferMonth: number
  /** False for a goal's own plan that was left as it is. */
  sendData: boolean
}

/** Only the first goal names an account. */
export type CreationEntry = { accountNumber?: string; currency: string; setupCompleted: boolean }

type NamedGoal = CreationEntry & { savingsName: string; savingsType: SavingsType; maxSteps: number }

export type CreationChoices = NamedGoal & { initialAmount: boolean }

export type SavingsCreationParams = NamedGoal & {
  /** The goal. */
  amount: number
  /** With one the order leaves from the last step, and the summary confirms it. Else the summary sends it. */
  initialAmount?: number
  plan?: SubmittedPlan
}

/** The goal that an operation is about. */
export type OpenedGoal = { saving: GoalSavingDetails & { currency: string } }

export type EditChoices = OpenedGoal & { name: string; savingsType: SavingsType }

export type EditedGoal = EditChoices & { amount: number; plan?: SubmittedPlan }

export type MoveEntry = OpenedGoal & {
  /** No other goal can be the other side, so the flow began at its amount, with an account. */
  skipToStepOne?: boolean
  /** The other side is another goal. */
  isTransfer?: boolean
}

/** Money that goes into a goal or out of it, and where it comes from or goes to. */
export type Move = MoveEntry & { amount: number; account?: CurrentAccount; otherSaving?: GoalSaving }
