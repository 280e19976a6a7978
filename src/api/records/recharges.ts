import type { ValueOf } from '@/utils/valueOf'
import type { PrepaidChargeStatusEnum } from '../enumerations'
import type { Money } from './money'
import type { Outcome } from './outcome'
import type { Page } from './paging'

export type RechargePeriod = { id: string; description: string }

export type RechargePeriodsReply = { recurringTypes: RechargePeriod[] }

type Recharge = Money & {
  documentNumber: string
  operationNumber: string
  sequenceNumber: number
  messageID: string
  description: string
  originAccount: string
  typeDescription: string
  statusDescription: string
}

export type PrepaidCharge = Recharge & { chargeDate: string; status: ValueOf<typeof PrepaidChargeStatusEnum> }

export type PrepaidChargesPage = Page & { charges: PrepaidCharge[] }

export type RechargeSchedule = Recharge & {
  /** The `id` of a `RechargePeriod`. */
  recurringFrequency: string
  startDate: string
  endDate: string
  status: string
  notes?: string
  creationDate?: string
  cancellationDate?: string
  lastUpdateDate?: string
}

export type RechargeSchedulesPage = Page & { schedules: RechargeSchedule[] }

type Recurrence = { recurringFrequency: string; initialDate: string; finalDate?: string }

/** A one-off recharge has no member of the recurrence. */
export type RechargeBody = Partial<Recurrence> & {
  accountNumber: string
  amount: number
  description?: string
  observations?: string
}

export type ChangeRechargeScheduleBody = Recurrence & {
  operationNumber: string
  sequenceNumber: number
  amount: number
  description: string
  accountNumber: string
  periodicity: string
  observations: null
}

export type DeleteRechargeScheduleBody = { operationNumber: string; scheduleSequence: number }

export type RechargeResult = Outcome<{
  operationNumber: string
  scheduleNumber: string
  expenses: number
  currency: string
}>
