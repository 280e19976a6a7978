import type { UpdateUserDetailsBody } from '@/api/records/users'
import { updateUserDetails } from '@/features/access/profiles/actions'

/** Sends one field and no other, by way of the summary to the status. */
export function changeDetail<Field extends keyof UpdateUserDetailsBody>(
  fieldType: Field,
  value: Required<UpdateUserDetailsBody>[Field],
) {
  const fields = { [fieldType]: value }
  return updateUserDetails(fields, {
    summary: { routeName: 'SettingsProfileSummary', params: { fields, fieldType } },
    status: { routeName: 'SettingsProfileStatus', params: { fieldType } },
  })
}
