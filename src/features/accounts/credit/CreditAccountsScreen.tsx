import { useIntl } from 'react-intl'
import { Permissions } from '@/api/Permissions'
import { usePermissions } from '@/features/access/session/PermissionGate'
import HexagonPattern from '@/icons/HexagonPattern'
import { useNavigation } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import SimpleList from '@/ui/lists/SimpleList'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import AccountHeaderContainer from '../carousel/AccountHeaderContainer'
import AccountList from '../carousel/AccountList'
import AccountListItemContainer from '../carousel/AccountListItemContainer'
import AccountWrapper from '../carousel/AccountWrapper'
import { useAccountSelection } from '../carousel/useAccountSelection'
import { getSelectedAccount } from '../selectors'
import { useAccountTypeLoad } from '../useAccountTypeLoad'
import CreditMovement from './CreditMovement'
import CreditSubsection from './CreditSubsection'

export default function DCreditAccountMovements() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const permissions = usePermissions()
  usePreload('CreditAccountsDetails')

  const load = useAccountTypeLoad('credit')
  const selection = useAccountSelection('credit')
  const credit = useAppSelector(state => getSelectedAccount(state, 'credit'))
  const openDetails = () => navigate('CreditAccountsDetails')

  return (
    <Preloader
      isRoot
      load={load}
      empty={
        selection.accountIds.length === 0 && (
          <EmptyState titleId="accounts.credit.title" messageId="empty.accounts.credit" icon="credit-account" />
        )
      }
    >
      <AccountWrapper backgroundComponent={<HexagonPattern />}>
        {body => (
          <>
            <AccountHeaderContainer
              accountType="credit"
              hasLeft={permissions.includes(Permissions.GetAccountDetails)}
              onLeftPress={openDetails}
            />
            <AccountList
              {...selection}
              renderItem={number => (
                <AccountListItemContainer
                  accountId={number}
                  label={intl.formatMessage({ id: 'credit.debtCapital' })}
                  hasSubsection
                  onPress={openDetails}
                />
              )}
              renderSubsection={() => credit && <CreditSubsection data={credit} />}
            />
            <SimpleList
              tabIndex={0}
              data={credit?.nextMovements ?? []}
              renderItem={(movement, _, index) => <CreditMovement key={index} movement={movement} />}
              style={body}
              contentContainerStyle={styles.movements}
            />
          </>
        )}
      </AccountWrapper>
    </Preloader>
  )
}

const styles = StyleSheet.create({ movements: { rowGap: spacings.xs, padding: spacings.sm } })
