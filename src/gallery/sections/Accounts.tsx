/*
 * Shows the account picker, the tiles and the selection modal on one set of made-up accounts.
 * Picker, tiles and modal share a single chosen account in local state, so a choice made in one
 * shows in the others. The tiles and the modal receive account numbers rather than accounts, which
 * is why the section is wrapped in a small store of its own.
 */
import { configureStore } from '@reduxjs/toolkit'
import { useState } from 'react'
import { Provider } from 'react-redux'
import AccountPicker from '@/features/accounts/AccountPicker'
import AccountSelectionModal from '@/features/accounts/AccountSelectionModal'
import { initialState } from '@/features/accounts/reducer'
import SourceAccountListItem from '@/features/accounts/SourceAccountListItem'
import type { Account } from '@/features/accounts/types'
import Button from '@/ui/buttons/Button'
import { doNothing } from '../doNothing'
import Specimen from '../Specimen'

/**
 * Chosen for their extremes: a default account, a negative balance, and a long accented name with
 * a ten-digit amount that strains the layout.
 */
const accounts: Account<'current'>[] = [
  { number: '44710093', name: 'Household', currency: 'EUR', balance: 12500.4, isDefault: true },
  { number: '44710127', name: 'Overdrawn', currency: 'USD', balance: -82.15, isDefault: false },
  {
    number: '44710168',
    name: 'Cooperativa Agrícola de Santa Marta de Penaguião',
    currency: 'AKZ',
    balance: 1_250_000_000.35,
    isDefault: false,
  },
]
/**
 * Serves as the store's list of current accounts and as the ids given to tiles and modal, so an id
 * used here has its entity in the store.
 */
const numbers = accounts.map(({ number }) => number)

// A tile finds its account in a store.
const state = {
  accounts: {
    ...initialState,
    result: { ...initialState.result, current: numbers },
    entities: Object.fromEntries(accounts.map(account => [account.number, account])),
  },
}
/**
 * The reducer ignores the action and returns the same object, so a dispatch from a sample cannot
 * change the accounts.
 */
const store = configureStore({ reducer: () => state })

export default function Accounts() {
  // Starts with the first account, so one tile is selected from the start. Tiles compare by
  // number, not by object identity.
  const [account, choose] = useState<Account | undefined>(accounts[0])
  const [isOpen, setOpen] = useState(false)

  return (
    <Provider store={store}>
      <Specimen label="Picker" flush>
        <AccountPicker accounts={accounts} account={account} onChange={choose} />
      </Specimen>
      <Specimen label="Nothing to choose from" flush>
        <AccountPicker accounts={[]} account={undefined} onChange={doNothing} />
      </Specimen>
      <Specimen label="Tiles">
        {numbers.map(id => (
          <SourceAccountListItem key={id} accountId={id} selected={id === account?.number} onPress={choose} />
        ))}
      </Specimen>
      <Specimen label="The list, with account types" row>
        <Button type="outline" testID="open-accounts" onPress={() => setOpen(true)}>
          open
        </Button>
      </Specimen>
      <AccountSelectionModal
        showAccountType
        headerTitle="Credit account"
        accountIds={numbers}
        selectedId={account?.number}
        isModalVisible={isOpen}
        onModalClose={() => setOpen(false)}
        onAccountSelection={choose}
      />
    </Provider>
  )
}
