import type { GoalSaving, GoalSavingDetails, SavingFrequency, SavingStatusBody } from '@/api/records/savings'
import type { DebitAccount } from '@/features/accounts/types'
import type { SavingsType, TermOperation } from '@/utils/constants'
import type { DisabledDates, TransferPlan } from './plan/savingsPlanCalculator'

// What the screens hand to each other.

/** Titles a result. */
export type SavingsOperation = SavingsType | TermOperation | SavingStatusBody['status'] | 'edit'

/** The plan that a goal already has tells no more than these. */
export type ShownPlan = Partial<TransferPlan> &
  Pick<TransferPlan, 'transferAmount' | 'objectiveDate'> & { transferFrequency: SavingFrequency; transferDay?: number }

/** A plan with the choices that it follows from. */
export type PlanValues = ShownPlan &
  DisabledDates & {
    /** What the customer has fixed: the other one follows. */
    transferFocus: 'amount' | 'date'
    dailyAmount: number
    selectedDay: number
    selectedWeekday: number
    /** False for a goal's own plan that was left as it is. */
    sendData: boolean
  }

export type SubmittedPlan = PlanValues & { transferDay: number; transferMonth: number }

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
  /** Only one kind of other side is open to the customer, so the flow began at its amount. */
  skipToStepOne?: boolean
  /** The other side is another goal. */
  isTransfer?: boolean
}

/** Money that goes into a goal or out of it, and where it comes from or goes to. */
export type Move = MoveEntry & { amount: number; account?: DebitAccount; otherSaving?: GoalSaving }
