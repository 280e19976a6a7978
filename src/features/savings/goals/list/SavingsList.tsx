import { useCallback, useState } from 'react'
import type { GoalSaving } from '@/api/records/savings'
import { usePermissions } from '@/features/access/session/PermissionGate'
import AccountWrapper from '@/features/accounts/carousel/AccountWrapper'
import HexagonPattern from '@/icons/HexagonPattern'
import { useNavigation } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import EmptyList from '@/ui/lists/EmptyList'
import ParallaxList from '@/ui/lists/ParallaxList'
import ScrollableList from '@/ui/lists/ScrollableList'
import { useAttempt } from '@/ui/screen/useAttempt'
import { getSavingsDetails, getSavingsList } from '../actions'
import { getGoals, getSavingsCurrency } from '../selectors'
import SavingsDetails from './SavingsDetails'
import SavingsHeader from './SavingsHeader'
import SavingsItem from './SavingsItem'
import SavingsQueryForeground from './SavingsQueryForeground'

export default function DSavingsQueryListContainer() {
  const theme = useTheme()
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const { navigate } = useNavigation()
  const maySeeDetails = usePermissions().includes('getSavingsDetails')
  const goals = useAppSelector(getGoals)
  const total = useAppSelector(({ savings }) => savings.amount)
  const currency = useAppSelector(state => getSavingsCurrency(state, goals[0]))
  usePreload('SavingsStepZero', 'SavingsStatus')

  // The goal stays while its panel closes.
  const [opened, setOpened] = useState<{ id: number; isVisible: boolean }>()
  const details = goals.find(({ id }) => id === opened?.id)?.details
  const open = useSteadyCallback(async (id: number) => {
    if (maySeeDetails && (await attempt(dispatch(getSavingsDetails(id))))) setOpened({ id, isVisible: true })
  })

  const renderGoal = useCallback(
    ({ item }: { item: GoalSaving }) => (
      <Card touch="opacity" testID={`saving-${item.id}`} onPress={() => open(item.id)} style={styles.card}>
        <SavingsItem saving={item} />
      </Card>
    ),
    [open],
  )

  const foreground = () => (
    <SavingsQueryForeground
      amount={total}
      onPress={() => navigate('SavingsStepZero', { currency, setupCompleted: true })}
    />
  )

  return (
    <>
      <AccountWrapper backgroundComponent={<HexagonPattern />}>
        {({ backgroundColor }) => (
          <>
            <SavingsHeader currency={currency} />
            <ParallaxList
              scrollViewComponent={ScrollableList<GoalSaving>}
              scrollViewBackgroundColor={backgroundColor}
              renderForeground={foreground}
              testID="savings"
              data={goals}
              keyExtractor={({ id }) => String(id)}
              renderItem={renderGoal}
              ListEmptyComponent={<EmptyList messageId="savings.query.empty" />}
              onRefresh={() => attempt(dispatch(getSavingsList()))}
              refreshProps={{ tintColor: theme.color(theme.inkOnGradient) }}
              showsVerticalScrollIndicator={false}
              contentContainerStyle={styles.rows}
            />
          </>
        )}
      </AccountWrapper>
      {opened && details && (
        <SavingsDetails
          details={details}
          isModalVisible={opened.isVisible}
          onModalClose={() => setOpened({ ...opened, isVisible: false })}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({ rows: { paddingTop: spacings.sm }, card: { padding: spacings.sm } })
