/*
 * Joins only the parts that are there, so a missing or empty one leaves no stray separator.
 */
import type { ProfileDetails } from '@/api/records/users'

export const joinKnown = (parts: (string | undefined)[], separator: string) => parts.filter(Boolean).join(separator)

export const formatAddress = ({ address1, address2 }: ProfileDetails) => joinKnown([address1, address2], '\n')
