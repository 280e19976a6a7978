/*
 * Splits the nested reply into reports by type and groups by id, and ties them together by the ids
 * that each report lists.
 */
import type { IntegratedPositionReply, PatrimonyType } from '@/api/records/patrimony'
import { patrimonyTypes } from '@/utils/businessConstants'
import type { Position } from './types'

const types = Object.values(patrimonyTypes)

const isPatrimonyType = (name: string): name is PatrimonyType => types.some(type => type === name)

/** Fails on a reply that lacks one of the types: a position without its debts would be a wrong one. */
function positions(reply: IntegratedPositionReply): Position {
  const entities: Position['entities'] = { reports: {}, items: {} }
  for (const type of types) {
    if (!reply[type]) throw new Error(`The integrated position lacks its ${type}`)
    const { total, items = [] } = reply[type]
    const names = items.map(({ name }) => name)
    // A name serves as id only where it first occurs. Two liabilities called "Loans" become
    // "liabilities.Loans" and "liabilities.1"; a first one without a name becomes "liabilities.0".
    const groups = items.map(({ name, accounts = [], ...item }, place) => ({
      ...item,
      name: name ?? '-',
      accounts,
      id: `${type}.${(names.indexOf(name) === place && name) || place}`,
    }))
    for (const group of groups) entities.items[group.id] = group
    entities.reports[type] = { type, total, items: groups.map(({ id }) => id) }
  }
  // The order comes from the keys of the reply, not from `types`, and keys that are no type are
  // dropped.
  return { result: Object.keys(reply).filter(isPatrimonyType), entities }
}

export const normalizer = { positions }
