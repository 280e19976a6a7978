/** What the feature's screens say without a card to withdraw with. */
export const unavailable = {
  titleId: 'cardless.header.title',
  messageId: 'empty.cardless',
  icon: 'withdrawal-3',
} as const
