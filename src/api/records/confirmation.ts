import type { OpenAccountConfirmationType } from '@/utils/businessConstants'
import type { OperationLink } from '../requestAction'
import type { CoordinatesLayout, OtpRule } from './configuration'

export type ConfirmationType = 'confirmationKey' | 'coordinatesCard' | 'otp' | 'validationOnly'

/** A cell of the coordinates card and which of its characters are asked, counted from 1. */
export type AskedCell = { row: string; column: string; positions: number[] }

/** The `confirmation` of a reply: what the customer must answer before the bank runs a transaction. */
export type ConfirmationRequest = {
  transactionId: string
  /** In the order in which they are asked. */
  confirmationTypes: ConfirmationType[]
  confirm: OperationLink
  confirmationKey?: { positions: number[] }
  coordinatesCard?: { template: CoordinatesLayout; positions: AskedCell[] }
  otp?: Partial<OtpRule>
}

/** The lists hold single characters, in the order in which they were asked. */
export type ConfirmationValues = {
  confirmationKey?: string[]
  coordinatesCard?: string[]
  otp?: string
  validationOnly?: undefined
}

export type ConfirmationAnswer = {
  transactionId: string
  confirmationTypes: ConfirmationType[]
  values: ConfirmationValues
}

/** Without a `type`, the bank sends the code by SMS. */
export type SendOtpBody = { transactionId: string; type?: OpenAccountConfirmationType }
