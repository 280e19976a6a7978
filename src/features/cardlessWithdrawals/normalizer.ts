import type { CardlessCardsReply, WithdrawalAmountsReply, WithdrawalsReply } from '@/api/records/cardless'
import { normalize } from '@/utils/normalize'
import { withoutNulls } from '@/utils/withoutNulls'

/** Leaves out the rows that lack what a request about them must send. */
const having = <Row>(rows: readonly Row[] | undefined, ...fields: (keyof Row)[]) =>
  rows?.filter(row => fields.every(field => row[field] !== undefined))

export const normalizer = {
  cardlessWithdrawal(reply: CardlessCardsReply) {
    const { cards, images } = withoutNulls(reply)
    if (!cards) throw new Error('The reply lists no cards')
    return { cards: normalize(having(cards, 'number'), 'number'), images: normalize(images, 'imageId') }
  },

  getAmounts: (reply: WithdrawalAmountsReply) => normalize(having(withoutNulls(reply).amounts, 'id', 'amount'), 'id'),

  withdrawals: ({ withdrawals, systemDate }: WithdrawalsReply) => ({
    ...normalize(withdrawals, 'requestId'),
    // Without the bank's time, the phone's must do.
    clockOffset: Date.parse(systemDate) - Date.now() || 0,
  }),
}

export type Loaded<Name extends keyof typeof normalizer> = ReturnType<(typeof normalizer)[Name]>
