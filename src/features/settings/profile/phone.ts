import { phoneNumber } from '@/utils/formatters'

/** The bank keeps a phone as its calling code, padded to three characters, a blank and the number: " 44 123456789". */
export const joinPhone = (code: string, number: string) => `${code.padStart(3)} ${number}`

export function splitPhone(phone?: string) {
  const [code = '', ...groups] = (phone ?? '').trim().split(' ')
  return { code, number: groups.join('') }
}

/** "+44 123 456 789", or nothing for no phone. */
export function formatPhone(phone?: string) {
  const { code, number } = splitPhone(phone)
  return code && `+${code} ${phoneNumber(number)}`.trim()
}
