import type { MapMarker } from '@/api/records/branches'
import type { PersonalData, Proofs } from './types'

/** Settled when the applicant first goes on from the conditions. */
export type Plan = { hasMap?: boolean; maxSteps?: number }

// Each step hands on what it was given, and what it has gathered.
export type Applicant = Plan & PersonalData & Proofs & { bankCounter?: MapMarker }
