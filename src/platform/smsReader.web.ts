import type { SmsReader } from './smsReader'

export const smsReader: SmsReader = { readNext: () => () => {} }
