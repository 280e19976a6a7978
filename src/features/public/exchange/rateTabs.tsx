import type { ExchangeRateType } from '@/api/records/exchangeRates'
import type { MessageId } from '@/i18n/messages'
import { NAVIGATE, type NavigateAction } from '@/navigation/actions'
import Text from '@/ui/base/Text'
import Tabs from '@/ui/screen/Tabs'
import DExchangeRateContainer from './RatesScreen'

declare global {
  interface Routes {
    /** No tab has this name: it stands for each "ExchangeRate" + name of a configured type. */
    ExchangeRateTab: { rateType: ExchangeRateType; filterCurrency?: string | null }
  }
}

const tabName = ({ name }: ExchangeRateType) => `ExchangeRate${name}`

/** The tabs are named by the configuration, so `navigate` doesn't know them. */
export const showOnly = (rateType: ExchangeRateType, filterCurrency: string): NavigateAction => ({
  type: NAVIGATE,
  routeName: tabName(rateType),
  params: { filterCurrency } satisfies Partial<Routes['ExchangeRateTab']>,
})

const labels = new Map<string, MessageId>([
  ['foreign', 'exchange.type.foreign'],
  ['notes', 'exchange.type.notes'],
])

function tabLabel({ name }: ExchangeRateType, onLight: boolean) {
  const label = labels.get(name)
  if (label) return Tabs.Item({ label, ...(onLight && { activeColor: 'dark', inactiveColor: 'dark-light-solid' }) })
  // A type that is newer than the application's texts.
  return {
    tabBarLabel: () => (
      <Text type="footnote" color={onLight ? 'dark' : 'white'}>
        {name.toUpperCase()}
      </Text>
    ),
  }
}

export const createExchangeTabs = (types: ExchangeRateType[], onLight: boolean) =>
  Tabs(
    Object.fromEntries(
      types.map(rateType => [
        tabName(rateType),
        { screen: DExchangeRateContainer, params: { rateType }, ...tabLabel(rateType, onLight) },
      ]),
    ),
    { tabBarPosition: 'top', tabBarOptions: { dark: onLight, upperCaseLabel: true } },
  )
