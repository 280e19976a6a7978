import { functionalLayer } from '../functionalLayer'
import { json, type Operations, optional } from '../operation'
import type { ConfirmationAnswer } from '../records/confirmation'
import type {
  ChangeConfirmationKeyBody,
  ChangePasswordBody,
  EditPinBody,
  PreLoginBalanceBody,
  SetPinBody,
  UpdateUserDetailsBody,
  UserPhotoBody,
} from '../records/users'
import { requestBuilder } from '../requestBuilder'

export const usersOperations = {
  getUsersPermissions: { method: 'GET', path: '/v1/users/permissions' },
  getUserSession: { method: 'GET', path: '/v1/users/session' },
  updateUserSession: { method: 'PUT', path: '/v1/users/session', body: json() },
  changeShowPreLoginBalance: { method: 'PUT', path: '/v1/users/settings/balance', body: json<PreLoginBalanceBody>() },
  getUserBatch: { method: 'GET', path: '/v1/users/settings/batch' },
  updateUserBatch: { method: 'PUT', path: '/v1/users/settings/batch', body: json() },
  changeConfirmationKey: {
    method: 'PUT',
    path: '/v1/users/settings/confirmation-key',
    body: json<ChangeConfirmationKeyBody>(),
  },
  confirmChangeConfirmationKey: {
    method: 'PUT',
    path: '/v1/users/settings/confirmation-key/confirm',
    body: json<ConfirmationAnswer>(),
  },
  getUsersDetails: { method: 'GET', path: '/v1/users/settings/details' },
  updateUserDetails: { method: 'PUT', path: '/v1/users/settings/details', body: json<UpdateUserDetailsBody>() },
  confirmUpdateUserDetails: {
    method: 'PUT',
    path: '/v1/users/settings/details/confirm',
    body: json<ConfirmationAnswer>(),
  },
  changePassword: { method: 'PUT', path: '/v1/users/settings/password', body: json<ChangePasswordBody>() },
  confirmChangePassword: {
    method: 'PUT',
    path: '/v1/users/settings/password/confirm',
    body: json<ConfirmationAnswer>(),
  },
  getUserPhoto: { method: 'GET', path: '/v1/users/settings/photo', query: [optional('imageType'), optional('hash')] },
  updateUserPhoto: { method: 'PUT', path: '/v1/users/settings/photo', body: json<UserPhotoBody>() },
  deleteUserPhoto: { method: 'DELETE', path: '/v1/users/settings/photo' },
  editPin: { method: 'PUT', path: '/v1/users/settings/pin', body: json<EditPinBody>() },
  setPin: { method: 'POST', path: '/v1/users/settings/pin', body: json<SetPinBody>() },
  deletePin: { method: 'DELETE', path: '/v1/users/settings/pin', body: json() },
  confirmEditPin: { method: 'PUT', path: '/v1/users/settings/pin/confirm', body: json<ConfirmationAnswer>() },
  renameUsername: { method: 'PUT', path: '/v1/users/settings/username', body: json() },
} as const satisfies Operations

export const UsersApiRequestBuilder = requestBuilder(usersOperations)
export const UsersApiFp = functionalLayer(usersOperations)
