import { Permissions } from '@/api/Permissions'
import type { PermissionsReply } from '@/api/records/users'

/** Grants every operation. */
export const permissionsSample: PermissionsReply = {
  permissions: [
    ...Object.values(Permissions)
      .filter(operationId => operationId !== Permissions.GetAccounts)
      .map(operationId => ({ operationId })),
    {
      operationId: Permissions.GetAccounts,
      input: [
        { typeInput: 'credit', includeClosedAccounts: false },
        { typeInput: 'term', includeClosedAccounts: false },
        { typeInput: 'current', includeClearedAccounts: true },
      ],
    },
  ],
}
