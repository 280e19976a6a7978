import type { CardlessCardsReply, WithdrawalAmountsReply, WithdrawalsReply } from '@/api/records/cardless'
import { parseDate } from '@/utils/dateUtils'
import { having, normalize } from '@/utils/normalize'
import { withoutNulls } from '@/utils/withoutNulls'

export const normalizer = {
  cardlessWithdrawal(reply: CardlessCardsReply) {
    const { cards, images } = withoutNulls(reply)
    return { cards: normalize(cards, 'number'), images: normalize(images, 'imageId') }
  },

  getAmounts: (reply: WithdrawalAmountsReply) => normalize(having(withoutNulls(reply).amounts, 'amount'), 'id'),

  withdrawals: ({ withdrawals, systemDate }: WithdrawalsReply) => ({
    ...normalize(withdrawals, 'requestId'),
    // Without the bank's time, the phone's must do.
    clockOffset: (parseDate(systemDate)?.valueOf() ?? Date.now()) - Date.now(),
  }),
}

export type Loaded<Name extends keyof typeof normalizer> = ReturnType<(typeof normalizer)[Name]>
