import { usersOperations } from '@/api/groups/users'
import { plainRequest } from '@/api/plainRequest'
import type { ProfileDetails, UpdateUserDetailsBody } from '@/api/records/users'
import type { RequestAction } from '@/api/requestAction'
import { type TransactionRoutes, transactional } from '@/reducers/confirmations'
import {
  DELETE_PROFILE_IMAGE,
  EDIT_PROFILE_DETAILS,
  GET_PROFILE_DETAILS,
  UPLOAD_PROFILE_IMAGE,
} from '@/reducers/profiles/types'

export const getUsersDetails = (): RequestAction<ProfileDetails> => ({
  type: GET_PROFILE_DETAILS.DEFAULT,
  request: plainRequest(usersOperations.getUsersDetails),
})

export const updateUserDetails = (data: UpdateUserDetailsBody, routes: TransactionRoutes) =>
  transactional({
    type: EDIT_PROFILE_DETAILS.DEFAULT,
    request: plainRequest(usersOperations.updateUserDetails, { data }),
    meta: { ...routes, data },
  })

/** Tells only the bank: `addProfileImage` keeps the photo on this device. */
export const updateUserPhoto = (photo: string): RequestAction => ({
  type: UPLOAD_PROFILE_IMAGE.DEFAULT,
  request: plainRequest(usersOperations.updateUserPhoto, { data: { photo } }),
  logHandler({ request }) {
    request.data = { photo: '' }
  },
})

export const deleteProfileImage = (): RequestAction => ({
  type: DELETE_PROFILE_IMAGE.DEFAULT,
  request: plainRequest(usersOperations.deleteUserPhoto),
})
