import type { CardlessCardsReply, WithdrawalAmountsReply, WithdrawalsReply } from '@/api/records/cardless'
import { normalize } from '@/utils/normalize'

export const normalizer = {
  cardlessWithdrawal({ cards, images }: CardlessCardsReply) {
    if (!cards) throw new Error('The reply lists no cards')
    return { cards: normalize(cards, 'number'), images: normalize(images, 'imageId') }
  },

  getAmounts: ({ amounts }: WithdrawalAmountsReply) => normalize(amounts, 'id'),

  withdrawals: ({ withdrawals, systemDate }: WithdrawalsReply) => ({
    ...normalize(withdrawals, 'requestId'),
    // Without the bank's time, the phone's must do.
    clockOffset: Date.parse(systemDate) - Date.now() || 0,
  }),
}

export type Loaded<Name extends keyof typeof normalizer> = ReturnType<(typeof normalizer)[Name]>
