import { AppApiFp } from '@/api/groups/app'
import { UsersApiFp, usersOperations } from '@/api/groups/users'
import { plainRequest } from '@/api/plainRequest'
import type { PermissionsReply } from '@/api/records/users'
import type { RequestAction } from '@/api/requestAction'
import { GET_SENSITIVE_INFO } from '@/reducers/bank'
import { GET_USER_PERMISSIONS, type ProfilePermissions } from '@/reducers/profiles/types'
import { GET_SESSION } from '@/reducers/session'

export const getSession = (): RequestAction => ({ type: GET_SESSION.DEFAULT, request: UsersApiFp().getUserSession() })

export const getSensitiveInfo = (): RequestAction => ({
  type: GET_SENSITIVE_INFO.DEFAULT,
  request: AppApiFp().appSensitiveConfig(),
})

const mapPermissions = ({ permissions = [] }: Partial<PermissionsReply>): ProfilePermissions => ({
  permissions: permissions.map(({ operationId }) => operationId),
  inputTypes: permissions.find(({ operationId }) => operationId === 'getAccounts')?.input,
})

export const getUserPermissions = (): RequestAction<ProfilePermissions> => ({
  type: GET_USER_PERMISSIONS.DEFAULT,
  request: plainRequest(usersOperations.getUsersPermissions),
  onSuccess: mapPermissions,
})
