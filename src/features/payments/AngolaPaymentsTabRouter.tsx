import { useMemo } from 'react'
import { useIntl } from 'react-intl'
import { useParams } from '@/navigation/hooks'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import { useAppSelector } from '@/reducers/hooks'
import { useTheme } from '@/theme/Provider'
import { useDraft, WalkOfTabs } from '@/ui/form/useDraft'
import EmptyState from '@/ui/screen/EmptyState'
import Header from '@/ui/screen/Header'
import Tabs from '@/ui/screen/Tabs'
import { lazy } from '@/utils/lazy'
import PaymentStepZero from './entity/PaymentStepZero'
import type { ReuseParams } from './params'
import { formKinds, paymentKinds } from './paymentKinds'

const screens = {
  service: PaymentStepZero,
  phonePayment: PaymentStepZero,
  phoneAccount: PaymentStepZero,
  taxes: lazy(() => import('./taxes/TaxesStepZero')),
}

/** A saved payment goes to the tab that is named with it, and to no other. */
function createAngolaPaymentsTabs(menuIds: string[], { initialRouteName, frequentOperation }: ReuseParams) {
  const routes = menuIds
    .flatMap(id => formKinds.find(kind => paymentKinds[kind].menuId === id) ?? [])
    .map(type => {
      const { route } = paymentKinds[type]
      const params = route === initialRouteName ? { type, frequentOperation } : { type }
      const item = Tabs.Item({ label: `payments.${type}`, textProps: label })
      return [route, { screen: screens[type], params, ...item }] as const
    })
  if (routes.length === 0) return undefined

  return Tabs<string>(Object.fromEntries(routes), {
    initialRouteName,
    tabBarPosition: 'top',
    tabBarOptions: { upperCaseLabel: true, scrollEnabled: true, tabStyle: { width: 220 } },
  })
}

const label = { align: 'center', numberOfLines: 2 } as const

/** The kinds of payment that the bank's menu doesn't list on their own, side by side. */
export default function AngolaPaymentsTabRouter() {
  const intl = useIntl()
  const theme = useTheme()
  const { initialRouteName, frequentOperation } = useParams<'AngolaPaymentsTab'>()
  const paymentsOptions = useAppSelector(state => state.menu['angola-payments']?.result)
  const navigator = useMemo(
    () => createAngolaPaymentsTabs(paymentsOptions ?? [], { initialRouteName, frequentOperation }),
    [paymentsOptions, initialRouteName, frequentOperation],
  )
  // The later steps open from this route and not from a tab, so it is this route that keeps what they held.
  const { walk } = useDraft({}, undefined)

  return (
    <>
      <Header>
        <Header.Title color={theme.inkOnGradient}>{intl.formatMessage({ id: 'payments.title' })}</Header.Title>
      </Header>
      {navigator ? (
        <WalkOfTabs value={walk}>
          <IndependentNavigator navigator={navigator} />
        </WalkOfTabs>
      ) : (
        <EmptyState titleId="payments.title" messageId="payments.entities.empty" />
      )}
    </>
  )
}
