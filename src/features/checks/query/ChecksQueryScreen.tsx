import { useCallback, useState } from 'react'
import { useIntl } from 'react-intl'
import type { CheckLot } from '@/api/records/checks'
import { PermissionGate } from '@/features/access/session/PermissionGate'
import AccountList from '@/features/accounts/carousel/AccountList'
import AccountListItem from '@/features/accounts/carousel/AccountListItem'
import AccountListItemContainer from '@/features/accounts/carousel/AccountListItemContainer'
import AccountWrapper from '@/features/accounts/carousel/AccountWrapper'
import HexagonPattern from '@/icons/HexagonPattern'
import { useNavigation } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import ParallaxList from '@/ui/lists/ParallaxList'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import type { CheckAccount } from '../params'
import { getInformations } from '../selectors'
import ChecksQueryDetails from './ChecksQueryDetails'
import ChecksQueryHeader from './ChecksQueryHeader'
import ChecksQueryList from './ChecksQueryList'
import ChecksQueryListItem from './ChecksQueryListItem'
import { useAccountChecks } from './useAccountChecks'

const unavailable = { titleId: 'checks.title', messageId: 'empty.checks', icon: 'checks-3' } as const

export default function DChecksQueryContainer() {
  const intl = useIntl()
  const { account, selection, load, listProps } = useAccountChecks()

  // Cheque numbers repeat across accounts, so an entry is opened together with its own.
  const [opened, setOpened] = useState<{ check: CheckLot; account: CheckAccount }>()
  const renderCheck = useCallback(
    ({ item: check }: { item: CheckLot }) => (
      <ChecksQueryListItem check={check} onPress={() => account && setOpened({ check, account })} />
    ),
    [account],
  )

  const carousel = () => (
    <AccountList
      {...selection}
      renderItem={accountId => (
        <AccountListItemContainer
          accountId={accountId}
          label={intl.formatMessage({ id: 'checks.query.accountlist.label' })}
          renderTitle={({ name, number }) => <AccountListItem.Name name={name} number={number} />}
        />
      )}
      renderSubsection={() => account && <DChecksQuerySubsection account={account} />}
    />
  )

  return (
    <>
      <Preloader load={load} unavailable={unavailable} empty={!account && <EmptyState {...unavailable} />}>
        <AccountWrapper backgroundComponent={<HexagonPattern />}>
          {({ backgroundColor }) => (
            <>
              <ChecksQueryHeader
                title={intl.formatMessage({ id: 'checks.query.headerTitle' })}
                currency={account?.currency}
              />
              <ParallaxList
                scrollViewComponent={ChecksQueryList}
                scrollViewBackgroundColor={backgroundColor}
                renderForeground={carousel}
                {...listProps}
                renderItem={renderCheck}
              />
            </>
          )}
        </AccountWrapper>
      </Preloader>
      {opened && <ChecksQueryDetails {...opened} onModalHide={() => setOpened(undefined)} />}
    </>
  )
}

function DChecksQuerySubsection({ account }: { account: CheckAccount }) {
  const intl = useIntl()
  const theme = useTheme()
  const { navigate } = useNavigation()
  const hasTypes = useAppSelector(state => getInformations(state, account.number).checkTypes.length > 0)
  if (!hasTypes) return null

  return (
    <PermissionGate.Toggle permissions={['requestChecks']}>
      <Button
        type="outline"
        testID="issueChecks"
        contrast={theme.inkOnGradient === 'white'}
        onPress={() => navigate('ChecksRequest', { account })}
        style={styles.request}
      >
        {intl.formatMessage({ id: 'checks.query.issueChecks' })}
      </Button>
    </PermissionGate.Toggle>
  )
}

const styles = StyleSheet.create({
  request: { marginHorizontal: spacings.md, marginVertical: spacings.sm },
})
