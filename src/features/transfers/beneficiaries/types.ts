/*
 * Names the two requests' action types and the shape of the stored beneficiaries.
 */
import { asyncActionType } from '@/api/asyncActionType'
import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import type { Normalized } from '@/utils/normalize'

export const GET_BENEFICIARIES = asyncActionType('GET_BENEFICIARIES')
export const GET_BENEFICIARIES_DETAILS = asyncActionType('GET_BENEFICIARIES_DETAILS')

/**
 * Details sit beside the listed fields and are absent until loaded.
 */
export type Beneficiaries = Normalized<SavedBeneficiary & { details?: SavedBeneficiary }>
