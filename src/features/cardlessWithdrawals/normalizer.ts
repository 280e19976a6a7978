import type { CardlessCardsReply, WithdrawalAmountsReply, WithdrawalsReply } from '@/api/records/cardless'
import { steadyClock } from '@/platform/steadyClock'
import { parseInstant } from '@/utils/dateUtils'
import { having, normalize } from '@/utils/normalize'

export const normalizer = {
  cardlessWithdrawal: ({ cards, images }: CardlessCardsReply) => ({
    cards: normalize(cards, 'number'),
    images: normalize(images, 'imageId'),
  }),

  getAmounts: ({ amounts }: WithdrawalAmountsReply) => normalize(having(amounts, 'amount'), 'id'),

  withdrawals: ({ withdrawals, systemDate }: WithdrawalsReply) => ({
    ...normalize(withdrawals, 'requestId'),
    // Without the bank's time, the phone's must do.
    clockOffset: (parseInstant(systemDate)?.valueOf() ?? Date.now()) - steadyClock.now(),
  }),
}

export type Loaded<Name extends keyof typeof normalizer> = ReturnType<(typeof normalizer)[Name]>
