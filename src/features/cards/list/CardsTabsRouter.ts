/*
 * Builds the top tab bar of the card lists from the sections it is given. The first tab holds all
 * sections together, and one tab for each section follows in the config's order.
 */
import type { MessageId } from '@/i18n/messages'
import type { Preset } from '@/navigation/routes'
import Scene from '@/ui/screen/Scene'
import Tabs from '@/ui/screen/Tabs'
import CardsAll from './CardsAll'
import CardsMovements from './CardsMovements'
import type { CardsOfType } from './tabConfig'

/** `number` is the selected card's; without it, the first is selected. */
type TypeTabParams = Preset<{ cards: CardsOfType }> & { number?: string }

declare global {
  interface Routes {
    CardsAll: Preset<{ cards: CardsOfType[] }>
    Cardsdebit: TypeTabParams
    Cardscredit: TypeTabParams
    CardsprePaid: TypeTabParams
  }
}

const tab = (label: MessageId) =>
  Tabs.Item({ label, textProps: { type: 'caption', align: 'center', numberOfLines: 2 } })

const All = Scene(CardsAll, { barStyle: 'light-content' })
const Movements = Scene(CardsMovements, { barStyle: 'light-content' })

export default function CardsTabsRouter(config: CardsOfType[]) {
  // Route names are made from the type: `debit` gives `Cardsdebit` with the title
  // `cards.debit.title`. The names declared in `Routes` must keep the type's exact spelling. An
  // empty config leaves just the first tab.
  const typeTabs = config.map(cards => [
    `Cards${cards.type}`,
    { screen: Movements, params: { cards }, ...tab(`cards.${cards.type}.title`) },
  ])
  return Tabs(
    { CardsAll: { screen: All, params: { cards: config }, ...tab('cards.all') }, ...Object.fromEntries(typeTabs) },
    { tabBarPosition: 'top', tabBarOptions: { upperCaseLabel: true, tabStyle: { paddingHorizontal: 0 } } },
  )
}
