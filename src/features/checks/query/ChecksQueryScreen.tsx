import { useCallback, useMemo, useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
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
import Switch from '@/ui/form/Switch'
import EmptyList from '@/ui/lists/EmptyList'
import ParallaxList from '@/ui/lists/ParallaxList'
import ScrollableList from '@/ui/lists/ScrollableList'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import type { CheckAccount } from '../params'
import { getInformations } from '../selectors'
import ChecksQueryDetails from './ChecksQueryDetails'
import ChecksQueryHeader from './ChecksQueryHeader'
import ChecksQueryListItem from './ChecksQueryListItem'
import { useAccountChecks } from './useAccountChecks'

const unavailable = { titleId: 'checks.title', messageId: 'empty.checks', icon: 'checks-3' } as const

export default function DChecksQueryContainer() {
  const intl = useIntl()
  const theme = useTheme()
  const { account, selection, load, rows, listProps } = useAccountChecks()
  const [showBlocked, setShowBlocked] = useState(true)
  const listed = useMemo(() => rows.filter(check => showBlocked || !check.blocked), [rows, showBlocked])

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
  const filter = (
    <Switch
      testID="showBlocked"
      label={intl.formatMessage({ id: 'checks.query.filter.blocked' })}
      active={showBlocked}
      onChange={setShowBlocked}
      style={styles.filter}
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
              <ParallaxList scrollViewBackgroundColor={backgroundColor} renderForeground={carousel}>
                {scroll => (
                  <ScrollableList
                    {...listProps}
                    {...scroll}
                    testID="checks"
                    data={listed}
                    keyExtractor={check => check.id}
                    renderItem={renderCheck}
                    // Those that there are may all be blocked, and hidden.
                    ListEmptyComponent={
                      rows.length > 0 ? <EmptyList messageId="checks.query.empty" /> : listProps.ListEmptyComponent
                    }
                    ListHeaderComponent={rows.some(check => check.blocked) ? filter : <View style={styles.spacer} />}
                    showsVerticalScrollIndicator={false}
                    refreshProps={{ tintColor: theme.color(theme.inkOnGradient) }}
                  />
                )}
              </ParallaxList>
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
  filter: { alignSelf: 'flex-end', marginHorizontal: spacings.sm, marginTop: spacings.xxs },
  spacer: { height: spacings.xs },
  request: { marginHorizontal: spacings.md, marginVertical: spacings.sm },
})
