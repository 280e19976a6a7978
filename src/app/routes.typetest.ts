import type { PlainRequest } from '@/api/requestAction'
import { navigate, reset } from '@/navigation/actions'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { useNavigation, useParams } from '@/navigation/hooks'
import type { Preset, RouteDescriptor } from '@/navigation/routes'
import { type StatusParams, type SummaryParams, type TransactionRoutes, transactional } from '@/reducers/confirmations'

declare global {
  interface Routes {
    TestedList: undefined
    TestedCheque: { number: string; back?: RouteDescriptor }
    TestedKind: Preset<{ kind: 'term' | 'credit' }>
    TestedChequeSummary: { lots: number } & SummaryParams<{ fee: number }>
    TestedChequeStatus: StatusParams<{ reference: string }>
  }
}

const screen = () => null

// The compiler runs these: it fails on every expected error that does not come.
export const checks = {
  navigate(either: 'TestedList' | 'TestedCheque') {
    navigate('TestedList')
    navigate('TestedKind')
    navigate('TestedCheque', { number: '1', back: { routeName: 'TestedList' } })
    // @ts-expect-error a misspelt name
    navigate('Dashbord')
    // @ts-expect-error no parameters
    navigate('TestedCheque')
    // @ts-expect-error a wrong type
    navigate('TestedCheque', { number: 1 })
    // @ts-expect-error a misspelt parameter
    navigate('TestedCheque', { number: '1', bakc: undefined })
    // @ts-expect-error parameters for a route that takes none
    navigate('TestedList', { number: '1' })
    // @ts-expect-error one of the two needs parameters
    navigate(either)
    // @ts-expect-error only the chain brings the status by itself
    navigate('TestedChequeStatus')
  },

  reset() {
    reset('Checks', [{ routeName: 'TestedList' }, { routeName: 'TestedCheque', params: { number: '1' } }])
    // @ts-expect-error a misspelt stack
    reset('Cheks', [{ routeName: 'TestedList' }])
    // @ts-expect-error no parameters
    reset('Checks', [{ routeName: 'TestedCheque' }])
  },

  descriptors: (): TransactionRoutes[] => [
    { summary: { routeName: 'TestedChequeSummary', params: { lots: 1 } }, status: { routeName: 'TestedChequeStatus' } },
    // @ts-expect-error a misspelt name
    { status: { routeName: 'ChequeStatsu' } },
    // @ts-expect-error the chain doesn't know the lots
    { summary: { routeName: 'TestedChequeSummary' } },
    // @ts-expect-error a wrong type
    { summary: { routeName: 'TestedChequeSummary', params: { lots: '1' } } },
  ],

  orders(request: PlainRequest) {
    transactional({ type: 'ORDER', request, meta: { account: '1', status: { routeName: 'TestedChequeStatus' } } })
    // @ts-expect-error a misspelt name
    transactional({ type: 'ORDER', request, meta: { status: { routeName: 'ChequeStatsu' } } })
  },

  useScreen() {
    useParams<'TestedChequeSummary'>() satisfies { lots: number; fee: number }
    useParams<'TestedKind'>() satisfies { kind: string }
    // @ts-expect-error a misspelt name
    useParams<'Dashbord'>()
    // @ts-expect-error no name
    useParams().number
    // @ts-expect-error another route's parameter
    useParams<'TestedList'>().number
    // @ts-expect-error a failure has no reference
    useParams<'TestedChequeStatus'>().reference.length
    // @ts-expect-error no parameters
    useNavigation().navigate('TestedCheque')
    // @ts-expect-error a wrong type
    useNavigation<'TestedCheque'>().setParams({ number: 1 })
  },

  tables() {
    createStackNavigator({ TestedList: { screen }, TestedKind: { screen, params: { kind: 'term' } } })
    // @ts-expect-error an undeclared name
    createStackNavigator({ Dashbord: { screen } })
    // @ts-expect-error no preset
    createStackNavigator({ TestedKind: { screen } })
    // @ts-expect-error another navigator's route
    createStackNavigator({ TestedList: { screen } }, { initialRouteName: 'TestedCheque' })
  },
}
