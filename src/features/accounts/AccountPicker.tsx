import { useState } from 'react'
import { useIntl } from 'react-intl'
import { Keyboard } from 'react-native'
import Banner from '@/ui/base/Banner'
import Text from '@/ui/base/Text'
import AccountBanner from '@/ui/form/AccountBanner'
import FormGroup from '@/ui/form/FormGroup'
import AccountSelectionModal from './AccountSelectionModal'
import type { Account } from './types'

type Props<Chosen> = {
  /** Those on offer. */
  accounts: readonly Chosen[]
  /** None while there is nothing to choose from. */
  account: Chosen | undefined
  /** Not called when the current account is chosen again. */
  onChange: (account: Chosen) => void
  /** Whether the money leaves the account or reaches it, where the banner has to say so. */
  side?: keyof typeof sides
  /** Of the list, in place of "source account" or "destination account". */
  title?: string
}

const sides = {
  from: { captionId: 'app.from', titleId: 'transfers.modal.debitAccount.header.title' },
  to: { captionId: 'app.to', titleId: 'transfers.modal.creditAccount.header.title' },
} as const

/** A step's account as a banner that opens the list of those on offer, itself first. */
export default function AccountPicker<Chosen extends Account>(props: Props<Chosen>) {
  const { accounts, account, onChange, side, title } = props
  const intl = useIntl()
  const [isOpen, setOpen] = useState(false)
  const headerTitle = title ?? intl.formatMessage({ id: sides[side ?? 'from'].titleId })

  if (!account) {
    return (
      <Banner>
        <FormGroup label={headerTitle} last>
          <Text>-</Text>
        </FormGroup>
      </Banner>
    )
  }

  function open() {
    Keyboard.dismiss()
    setOpen(true)
  }

  const others = accounts.filter(({ number }) => number !== account.number)
  function choose({ number }: Account) {
    const chosen = others.find(other => other.number === number)
    if (chosen) onChange(chosen)
  }

  return (
    <>
      <AccountBanner
        account={account}
        caption={side && intl.formatMessage({ id: sides[side].captionId })}
        label={headerTitle}
        onPress={open}
        last
      />
      <AccountSelectionModal
        headerTitle={headerTitle}
        accountIds={[account, ...others].map(({ number }) => number)}
        selectedId={account.number}
        isModalVisible={isOpen}
        onModalClose={() => setOpen(false)}
        onAccountSelection={choose}
      />
    </>
  )
}
