import { type Permission, Permissions } from '@/api/Permissions'
import type { ScheduledTransferType } from '../types'

const permissionOf: Record<ScheduledTransferType, Permission> = {
  internal: Permissions.GetScheduledInternalTransfers,
  national: Permissions.GetScheduledExternalTransfers,
  SPTR: Permissions.GetScheduledExternalTransfers,
}

const known = ['internal', 'national', 'SPTR'] as const

/** The types whose list the customer may read, in the configured order. A setting that names none leaves all. */
export function readableTypes(configured: string[] = [], permissions: readonly string[]) {
  const named = configured.flatMap(id => known.find(type => type === id) ?? [])
  return (named.length > 0 ? named : known).filter(type => permissions.includes(permissionOf[type]))
}
