/*
 * Runs the actions against a mock store with canned replies, then checks the state or what the
 * selectors make of it. Each test awaits its dispatch before it reads.
 */
import { mockStore } from '@/mocks/mockStore'
import { getBeneficiariesDetails as rui } from '@/mocks/replies/beneficiaries'
import { getBeneficiaries, getBeneficiariesDetails } from './actions'
import { getBeneficiaryOf, getBeneficiarySections } from './selectors'

test("letters keep the bank's order, also under numeric ids, and digits stand before them", async () => {
  const names = ['Eva', 'ana', '7 Mares', 'Edu', null]
  // The ids run from 9 down to 5, so reading them off an object's keys would reverse the bank's
  // order. The one without a name goes by its account, hence the section '0'.
  const beneficiaries = names.map((name, index) => ({ ...rui, name, id: String(9 - index) }))
  const { store } = mockStore({ replies: { 'GET beneficiaries': { beneficiaries } } })
  await store.dispatch(getBeneficiaries())

  const sections = getBeneficiarySections(store.getState())
  expect(sections.map(({ title, data }) => [title, ...data.map(({ name }) => name)])).toEqual([
    ['0', rui.reference],
    ['7', '7 Mares'],
    ['E', 'Eva', 'Edu'],
    ['A', 'ana'],
  ])
})

test('one who is saved by NIB is found by the IBAN, under which the bank lists an order', async () => {
  // A Portuguese IBAN is PT50 followed by the 21 digits of the NIB.
  const nib = '009703450001288430172'
  const { store } = mockStore({ replies: { 'GET beneficiaries': { beneficiaries: [{ ...rui, reference: nib }] } } })
  await store.dispatch(getBeneficiaries())
  expect(getBeneficiaryOf(store.getState(), `PT50${nib}`)?.name).toBe(rui.name)
})

test('the details of one who is no longer listed are dropped', async () => {
  const { store } = mockStore({ replies: { 'GET beneficiaries/7': rui } })
  // The list was never loaded, so there is no entry 7 for the details to go to.
  await store.dispatch(getBeneficiariesDetails('7'))
  expect(store.getState().beneficiaries.entities).toEqual({})
})
