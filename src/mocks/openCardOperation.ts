import { fireEvent, screen } from '@testing-library/react-native'
import { Permissions } from '@/api/Permissions'
import { Cards } from '@/features/cards/Cards'
import type { BankCardDetails } from '@/features/cards/types'
import type { CardAction } from '@/utils/businessConstants'
import type { Replies } from './cannedBank'
import { press, renderScreens, settle } from './renderScreens'
import { accountsSample } from './replies/accountsSample'
import { getCardDetails, getCards } from './replies/cards'
import { loggedIn, savedProfile, systemSpecsFixtures } from './samples'

type Options = { replies?: Replies; details?: BankCardDetails; features?: Record<string, object> }

/** Walks to an operation of the first sample card of a type. `orders` gives the bodies that went out. */
export async function openCardOperation(type: 'credit' | 'prePaid', operation: CardAction, options: Options = {}) {
  const { replies, details, features } = options
  const { number } = getCards[type][0]
  const { sent } = await renderScreens(Cards, {
    state: {
      ...loggedIn(savedProfile({}, { permissions: Object.values(Permissions) })),
      system: { ...systemSpecsFixtures, config: { ...systemSpecsFixtures.config, features } },
    },
    replies: {
      'GET accounts': accountsSample,
      'GET cards': { [type]: [getCards[type][0]] },
      [`GET cards/${number}`]: { [type]: { ...getCardDetails[type], ...details } },
      [`GET cards/${number}/movements`]: { movements: [] },
      ...replies,
    },
  })
  await press(`card-${number}`)
  await press(`card-${number}`)
  await fireEvent.press(screen.getByRole('button', { name: 'Options' }))
  await settle()
  await press(operation)
  return { sent, orders: () => sent.filter(({ route }) => !route.startsWith('GET')).map(({ body }) => body) }
}
