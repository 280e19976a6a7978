import { asyncActionType } from '@/api/asyncActionType'
import type { PatrimonyItem, PatrimonyReport, PatrimonyType } from '@/api/records/patrimony'

export const GET_INTEGRATED_POSITION = asyncActionType('GET_INTEGRATED_POSITION')

/** A group of accounts. Its id is its type and its name, "assets.Savings", or its place where the name is taken. */
export type Group = PatrimonyItem & { id: string }

export type Total = PatrimonyReport['total']

/** `items` are the ids of its groups. */
export type Report = { type: PatrimonyType; total?: Total; items: string[] }

export type Position = {
  /** In the bank's order. */
  result: PatrimonyType[]
  entities: { reports: Partial<Record<PatrimonyType, Report>>; items: Record<string, Group> }
}
