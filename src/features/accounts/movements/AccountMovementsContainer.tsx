import { memo, type ReactNode, useCallback, useMemo, useState } from 'react'
import { useIntl } from 'react-intl'
import { getMovementSearchPeriod } from '@/features/access/profiles/selectors'
import { usePermissions } from '@/features/access/session/PermissionGate'
import AccountSubsectionContainer from '@/features/accounts/AccountSubsectionContainer'
import AccountHeaderContainer from '@/features/accounts/carousel/AccountHeaderContainer'
import AccountList from '@/features/accounts/carousel/AccountList'
import AccountListItemContainer from '@/features/accounts/carousel/AccountListItemContainer'
import AccountWrapper from '@/features/accounts/carousel/AccountWrapper'
import { useAccountSelection } from '@/features/accounts/carousel/useAccountSelection'
import type { Account } from '@/features/accounts/types'
import HexagonPattern from '@/icons/HexagonPattern'
import { useAppSelector } from '@/reducers/hooks'
import { useToday } from '@/ui/dates/useToday'
import ParallaxList from '@/ui/lists/ParallaxList'
import Preloader from '@/ui/screen/Preloader'
import MovementDetailsContainer from './details/MovementDetailsContainer'
import { conditionsOf, type FilterValues } from './filter/filterValues'
import MovementFilter from './filter/MovementFilter'
import MovementItemContainer from './list/MovementItemContainer'
import MovementList from './list/MovementList'
import type { Movement } from './types'
import { useAccountMovements } from './useAccountMovements'

type Props = {
  accountType: 'current' | 'term'
  /** The whole screen of a customer who has no account of the type. */
  empty: ReactNode
  /** Opens the selected account's details: from its slide and, with the permission, from the header. */
  onBalancePress: () => void
  /** The block under the selected account's slide. */
  renderSubsection?: (account: Account) => ReactNode
  hasSearch?: boolean
}

/** A whole screen, with its cover and header: the accounts of a type above the movements of the selected one. */
export function DAccountMovementsContainer({ accountType, empty, onBalancePress, renderSubsection, hasSearch }: Props) {
  const maySeeDetails = usePermissions().includes('getAccountDetails')
  const [filter, setFilter] = useState<FilterValues>()
  const period = useAppSelector(getMovementSearchPeriod) ?? undefined
  useToday()
  const conditions = filter && conditionsOf(filter, period)
  const { selectedAccount, load, listProps } = useAccountMovements(accountType, conditions)
  // Without accounts the filter's bar goes, and it comes back as one that filters nothing.
  if (filter && !selectedAccount) setFilter(undefined)

  const [opened, setOpened] = useState({ movementId: '', isVisible: false })
  const renderMovement = useCallback(
    ({ item }: { item: Movement }) => (
      <MovementItemContainer
        movement={item}
        accountType={accountType}
        // One without an id has no details to ask for.
        onPress={item.id ? () => setOpened({ movementId: item.id, isVisible: true }) : undefined}
      />
    ),
    [accountType],
  )

  // Made once, so that the arrival of a page draws nothing but the list.
  const filterBar = useMemo(() => hasSearch && <MovementFilter onChange={setFilter} />, [hasSearch])

  return (
    <Preloader isRoot load={load} empty={!selectedAccount && empty}>
      <AccountWrapper backgroundComponent={<HexagonPattern />}>
        {({ backgroundColor }) => (
          <>
            <AccountHeaderContainer accountType={accountType} hasLeft={maySeeDetails} onLeftPress={onBalancePress} />
            <ParallaxList
              scrollViewComponent={MovementList}
              scrollViewBackgroundColor={backgroundColor}
              renderForeground={() => <AccountCarousel {...{ accountType, onBalancePress, renderSubsection }} />}
              ListHeaderComponent={filterBar}
              {...listProps}
              renderItem={renderMovement}
            />
          </>
        )}
      </AccountWrapper>
      {selectedAccount && (
        <MovementDetailsContainer
          accountType={accountType}
          accountNumber={selectedAccount}
          selectedMovementId={opened.movementId}
          isModalVisible={opened.isVisible}
          onModalClose={() => setOpened({ ...opened, isVisible: false })}
          showReport={accountType === 'current'}
        />
      )}
    </Preloader>
  )
}

type CarouselProps = Pick<Props, 'accountType' | 'onBalancePress' | 'renderSubsection'>

const AccountCarousel = memo(function AccountCarousel({
  accountType,
  onBalancePress,
  renderSubsection,
}: CarouselProps) {
  const intl = useIntl()
  const selection = useAccountSelection(accountType)
  return (
    <AccountList
      {...selection}
      renderItem={accountId => (
        <AccountListItemContainer
          accountId={accountId}
          label={intl.formatMessage({ id: 'accounts.availableBalance' })}
          hasSubsection={Boolean(renderSubsection)}
          onPress={onBalancePress}
        />
      )}
      renderSubsection={
        renderSubsection &&
        (accountId => <AccountSubsectionContainer accountId={accountId} renderSection={renderSubsection} />)
      }
    />
  )
})

export default DAccountMovementsContainer
