/*
 * Shows the summary and status screens of an order in the gallery, then a pair of dividers. Each
 * screen gets fixed sample props, is wrapped by `route` in a stack navigator of its own, and is
 * drawn by `Orders` in a labelled specimen. The outcome of a status comes from the route's params
 * and not from the props, so one component serves both the success and the refusal.
 */
import type { ComponentType } from 'react'
import StatusScreen from '@/features/orders/transaction/StatusScreen'
import SummaryScreen from '@/features/orders/transaction/SummaryScreen'
import SummaryRows from '@/features/orders/transaction/summary/SummaryRows'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import type { Params } from '@/navigation/types'
import Divider from '@/ui/base/Divider'
import IconButton from '@/ui/buttons/IconButton'
import { doNothing } from '../doNothing'
import Specimen from '../Specimen'

const beneficiary = { label: 'Beneficiary', value: 'Cooperativa Agrícola de Santa Marta de Penaguião' }

const Summary = () => (
  <SummaryScreen
    title="Transferência"
    steps={3}
    DetailsComponent={<SummaryRows rows={[{ label: 'Amount', value: '1 250 000,35 EUR' }]} />}
    expenses={[{ description: 'Comissão', amount: 1.2, currency: 'EUR' }]}
    optionalData={[beneficiary, { label: 'Description' }]}
    footnote="Transfers ordered after 15:00 leave on the next working day."
    onCancel={doNothing}
    onSubmit={doNothing}
  />
)

/**
 * `onward` leads to `SampleOrder`, the one route that `route` registers, so that name has to
 * change in both places together.
 */
const Status = () => (
  <StatusScreen
    message="Transferência"
    details={[{ label: 'Operation number', value: '20 417 553' }, beneficiary]}
    wayOut={{ title: 'Transferências', onPress: doNothing }}
    onward={{ title: 'Ver movimentos', to: { routeName: 'SampleOrder' } }}
    receipt={{ fileName: '20417553' }}
    actions={
      <IconButton testID="bookmark" name="bookmark" size="md" color="primary" label="Guardar" onPress={doNothing} />
    }
  />
)

const route = (screen: ComponentType, params?: Params) => createStackNavigator({ SampleOrder: { screen, params } })

/**
 * Built once, at module level: made during a render, every navigator would be a new object each
 * time. The keys are both the labels and the React keys, and the specimens follow the order
 * written here.
 */
const screens = {
  Summary: route(Summary),
  'Carried out': route(Status, { status: 'success', report: { path: 'receipts/sample', method: 'GET' } }),
  Refused: route(Status, { status: 'error', error: { coreMessages: ['Saldo insuficiente.'] } }),
}

export default function Orders() {
  return (
    <>
      {Object.entries(screens).map(([label, navigator]) => (
        <Specimen key={label} label={label} flush style={{ height: 568 }}>
          <IndependentNavigator navigator={navigator} />
        </Specimen>
      ))}
      <Specimen label="Dividers">
        <Divider />
        <Divider color="primary" />
      </Specimen>
    </>
  )
}
