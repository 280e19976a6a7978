/*
 * Shows an account's facts as rows, with a line of up to three buttons below: share, rename and
 * financial report. Each button has its own conditions, made up of a handler, loaded details or a
 * permission. It keeps no state, and presses go to the parent's callbacks.
 */
import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import { Permissions } from '@/api/Permissions'
import { PermissionGate } from '@/features/access/session/PermissionGate'
import type { MessageId } from '@/i18n/messages'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import IconButton from '@/ui/buttons/IconButton'
import type { Account } from '../types'
import DetailRows, { type DetailRow } from './DetailRows'

type Props = {
  account: Pick<Account, 'details'>
  /**
   * A row's value may be undefined. `DetailRows` draws that as a dash while there are no details,
   * and as an empty text once there are.
   */
  detailsInfo: readonly DetailRow[]
  /**
   * Required, unlike the two handlers below, since the permission alone decides whether its button
   * is drawn.
   */
  onCustomizePress: () => void
  /**
   * An optional handler is also a switch: leaving it out removes its button.
   */
  onSharePress?: () => void
  onFinancialReport?: () => void
  /** For a light background. */
  contrast?: boolean
}

export function DAccountDetailsInfo({
  account: { details },
  detailsInfo,
  onCustomizePress,
  onSharePress,
  onFinancialReport,
  theme,
  contrast = theme.inkOnGradient === 'dark',
}: Themed<Props>) {
  const intl = useIntl()
  // The press is wrapped so that the handler is called without the press event as an argument.
  const button = (testID: string, icon: string, labelId: MessageId, onPress: () => void) => (
    <IconButton
      testID={testID}
      name={icon}
      size="md"
      color={contrast ? 'dark' : 'white'}
      label={intl.formatMessage({ id: labelId })}
      onPress={() => onPress()}
    />
  )

  // Sharing waits for the details and checks no permission here; whoever passes the handler has to
  // do that. The other two check theirs at the gate and don't wait for the details.
  return (
    <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <DetailRows rows={detailsInfo} details={details} contrast={contrast} />
      <View style={styles.buttons}>
        {onSharePress && details && button('share', 'share', 'app.share', onSharePress)}
        <PermissionGate.Toggle permissions={[Permissions.PersonalizeAccount]}>
          {button('customize', 'edit', 'app.customize', onCustomizePress)}
        </PermissionGate.Toggle>
        <PermissionGate.Toggle permissions={[Permissions.GetCreditFinancialPlanReport]}>
          {onFinancialReport &&
            button('financialReport', 'arrow-to-bottom', 'accounts.credit.financialReport', onFinancialReport)}
        </PermissionGate.Toggle>
      </View>
    </ScrollView>
  )
}
DAccountDetailsInfo.displayName = 'AccountDetailsInfo'

/**
 * `space-between` holds the rows at the top and the buttons at the bottom when the content is
 * shorter than the page.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between', padding: spacings.md, paddingTop: spacings.sm },
  buttons: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-evenly' },
})

export default inject(DAccountDetailsInfo)
