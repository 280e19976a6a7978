import type { ReactNode } from 'react'
import Icon from '@/ui/base/Icon'
import Carousel from '@/ui/lists/Carousel'

type Props = {
  accountIds: readonly string[]
  renderItem: (accountNumber: string) => ReactNode
  /** Arrows beside the slide. */
  showBalanceButtons?: boolean
  /** For a dark background, unlike the other account widgets. */
  contrast?: boolean
}

const whiteArrow = (name: string) => (isUsable: boolean) => (
  <Icon name={name} size="sm" color={isUsable ? 'white' : 'white-disabled'} />
)

/** The balances that are shown before a login, one at a time. */
export default function AccountBalanceList({ accountIds, renderItem, showBalanceButtons, contrast }: Props) {
  return (
    <Carousel
      testID="balances"
      data={accountIds}
      renderItem={({ item }) => renderItem(item)}
      showPagination
      showButtons={showBalanceButtons}
      contrast={contrast}
      {...(contrast && { buttonLeft: whiteArrow('chevron-left'), buttonRight: whiteArrow('chevron-right') })}
    />
  )
}
AccountBalanceList.displayName = 'Account.Balance.List'
