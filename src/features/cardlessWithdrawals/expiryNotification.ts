/** Names the notification of an order's expiry, for whoever schedules it and whoever withdraws it. */
export const expiryNotificationId = (cardNumber: string, requestId: string | undefined) =>
  `withdrawal-${cardNumber}-${requestId}`
