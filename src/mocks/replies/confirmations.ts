import type { ConfirmationRequest } from '@/api/records/confirmation'

export const coordinates = {
  template: { rows: 2, columns: 3, cellSize: 3 },
  positions: [
    { row: 'A', column: '1', positions: [1, 3] },
    { row: 'D', column: '3', positions: [1, 2] },
  ],
} satisfies ConfirmationRequest['coordinatesCard']

export const confirmationKey = { positions: [1, 2] } satisfies ConfirmationRequest['confirmationKey']

export const otp = { length: 4 } satisfies ConfirmationRequest['otp']
