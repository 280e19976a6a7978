import type { DeliveryBranch } from '../src/api/records/branches.ts'
import { places } from './subjects/markers.ts'

/** Where accounts are held, and cheque books and cards can be collected. */
export const branches = places.flatMap(([id, name, address, district, , , manager]): DeliveryBranch[] =>
  manager
    ? [{ code: String(id).padStart(4, '0'), name, address, district, manager, zipCode: '', zone: '', phone: '' }]
    : [],
)
