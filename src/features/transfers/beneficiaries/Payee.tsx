/*
 * Renders a payee as one row, with an avatar beside the name when the beneficiary is known and the
 * bare account otherwise.
 */
import { View } from 'react-native'
import type { SavedBeneficiary } from '@/api/records/beneficiaries'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Avatar from '@/ui/base/Avatar'
import Text from '@/ui/base/Text'
import { initialOf } from './selectors'

/** Whom a listed transfer goes to: the saved beneficiary, or else the account. */
export default function Payee({ beneficiary, account }: { beneficiary?: SavedBeneficiary; account?: string }) {
  // An empty name would not give way to the account, as ?? passes over null and undefined alone.
  // The normalizer sees to it that listed beneficiaries have a name.
  return (
    <View style={styles.payee}>
      {beneficiary && <Avatar size="sm" letter={initialOf(beneficiary)} />}
      <Text type="caption" style={styles.name}>
        {beneficiary?.name ?? account}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  payee: { flexDirection: 'row', alignItems: 'center', gap: spacings.xs },
  name: { flexShrink: 1 },
})
