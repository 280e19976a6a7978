import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { Permission } from '@/api/Permissions'
import type { GoalSaving } from '@/api/records/savings'
import { PermissionGate } from '@/features/access/session/PermissionGate'
import { useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import IconButton from '@/ui/buttons/IconButton'
import { getGoals } from '../selectors'
import type { Operation } from './operationRoutes'

type Props = { saving: GoalSaving; onPress: (operation: Operation) => void }

/** The operations that the goal and the customer's permissions allow. */
export default function DSavingsDetailsFooter({ saving, onPress }: Props) {
  const intl = useIntl()
  const goals = useAppSelector(getGoals)
  const { currentAmount, transferState } = saving
  const finishRights: Permission[] = ['terminateSavingToAccount']
  // A goal that holds nothing has nothing to bring to another.
  if (currentAmount > 0 && goals.length > 1) finishRights.push('terminateSavingToSaving')

  const icon = (operation: 'edit' | 'reinforce' | 'mobilize', name: string, permission: Permission) => (
    <PermissionGate.Toggle permissions={[permission]}>
      <IconButton
        testID={operation}
        name={name}
        size="md"
        color="primary"
        label={intl.formatMessage({ id: `savings.details.${operation}` })}
        onPress={() => onPress(operation)}
      />
    </PermissionGate.Toggle>
  )

  const button = (operation: Operation, label: 'suspend' | 'reactivate' | 'finish', ...permissions: Permission[]) => (
    <PermissionGate.Toggle permissions={permissions} oneOf>
      <View style={styles.button}>
        <Button type="outline" testID={operation} onPress={() => onPress(operation)}>
          {intl.formatMessage({ id: `savings.details.${label}` })}
        </Button>
      </View>
    </PermissionGate.Toggle>
  )

  return (
    <View style={styles.footer}>
      <View style={[styles.row, { justifyContent: currentAmount > 0 ? 'space-between' : 'space-around' }]}>
        {icon('edit', 'edit', 'updateSaving')}
        {icon('reinforce', 'arrow-to-bottom', 'reinforceSaving')}
        {currentAmount > 0 && icon('mobilize', 'arrow-to-top', 'mobilizeSaving')}
      </View>
      <View style={styles.row}>
        {transferState !== 'none' &&
          button('suspendReactivate', transferState === 'suspended' ? 'reactivate' : 'suspend', 'updateSavingsStatus')}
        {button('finish', 'finish', ...finishRights)}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  footer: { rowGap: spacings.md, padding: spacings.md, paddingTop: spacings.sm },
  row: { flexDirection: 'row', columnGap: spacings.sm },
  button: { flex: 1 },
})
