import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import HexagonPattern from '@/icons/HexagonPattern'
import { useNavigation } from '@/navigation/hooks'
import EmptyState from '@/ui/screen/EmptyState'
import { type Load, outcomeOf } from '@/ui/screen/useLoad'
import type { PaymentType } from '@/utils/businessConstants'
import PaymentHeader from './PaymentHeader'

type Props = {
  kind: PaymentType
  /** From `useAccountsLoad`. */
  load: Load
  /** As of a `Preloader`, except that the form is there while it loads. */
  empty: ReactNode
  children: ReactNode
}

/** The page of a payment's first step: under its own header, or as one of the grouped payments' tabs. */
export default function FirstStep({ kind, load, empty, children }: Props) {
  const intl = useIntl()
  const isTab = Boolean(useNavigation().outer)
  const outcome = outcomeOf(load, Boolean(empty))
  const barred = outcome === 'failed' && load.isBarred && load.isRefused && (
    <EmptyState titleId="accountSelection.title" messageId="load.notPermitted" icon="current-account" />
  )
  return (
    <View style={styles.page}>
      {!isTab && (
        <PaymentHeader
          title={intl.formatMessage({ id: `payments.${kind}` })}
          backgroundComponent={<HexagonPattern type="header" />}
        />
      )}
      {barred || (outcome === 'empty' ? empty : children)}
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } })
