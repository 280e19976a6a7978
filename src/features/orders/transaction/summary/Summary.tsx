import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import type { Charges } from '@/api/records/money'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Divider from '@/ui/base/Divider'
import Text from '@/ui/base/Text'
import UnreadCover from '@/ui/base/UnreadCover'
import Button from '@/ui/buttons/Button'
import { type FormProps, withForm } from '@/ui/form/withForm'
import SummaryExpenses, { listCharges } from './SummaryExpenses'
import SummaryRows, { type SummaryRow } from './SummaryRows'
import { type Confirming, withTransaction } from './withTransaction'

export type SummaryProps = {
  DetailsComponent?: ReactNode
  extraData?: readonly SummaryRow[]
  /** The charges of the reply that asked, unless `ExpensesComponent` draws them another way. */
  expenses?: Charges
  /** Of charges that the bank gives no name. */
  expensesLabel?: string
  ExpensesComponent?: ReactNode
  optionalData?: readonly SummaryRow[]
  footnote?: string
  onCancel?: () => void
  /** Sends a `plainOrder`, and disables the button until it has settled. Without this the button confirms the order. */
  onSubmit?: () => unknown
}

type NoValues = Record<string, never>

export function DSummary({
  DetailsComponent,
  extraData = [],
  expenses,
  expensesLabel,
  ExpensesComponent,
  optionalData = [],
  footnote,
  onCancel,
  handleSubmit,
  isSubmitting,
  style,
}: Themed<SummaryProps & FormProps<NoValues>, typeof styles>) {
  const intl = useIntl()
  const charges = listCharges(expenses)
  const costs = ExpensesComponent ?? (charges.length > 0 && <SummaryExpenses charges={charges} label={expensesLabel} />)

  return (
    <View testID="summary" style={[style.summary, style.parent]}>
      {/* Nothing in it takes the focus, so a keyboard needs the page itself to scroll it. */}
      <ScrollView bounces={false} tabIndex={0}>
        {DetailsComponent}
        <SummaryRows rows={extraData} />
        {costs ? <Divider style={style.divider} /> : null}
        {costs}
        {optionalData.some(Boolean) && <Divider style={style.divider} />}
        <SummaryRows rows={optionalData} />
        {footnote ? (
          <Text type="captionsmall" align="center" numberOfLines={0} style={style.footnote}>
            {footnote}
          </Text>
        ) : null}
      </ScrollView>
      <View style={style.bar}>
        {onCancel && (
          <View style={style.button}>
            <Button type="link" testID="cancel" onPress={onCancel}>
              {intl.formatMessage({ id: 'app.alert.cancel' })}
            </Button>
          </View>
        )}
        <View style={style.button}>
          <Button testID="confirm" disabled={isSubmitting} onPress={handleSubmit}>
            {intl.formatMessage({ id: 'app.alert.confirm' })}
          </Button>
        </View>
        <UnreadCover />
      </View>
    </View>
  )
}
DSummary.displayName = 'Summary'

const styles = () =>
  StyleSheet.create({
    summary: { flex: 1 },
    divider: { marginHorizontal: spacings.md },
    footnote: { margin: spacings.md },
    bar: { flexDirection: 'row', alignItems: 'center', padding: spacings.md, paddingTop: spacings.sm },
    button: { flex: 1 },
  })

const SummaryForm = withForm<SummaryProps & Confirming, NoValues>({
  displayName: 'Summary',
  mapPropsToValues: () => ({}),
  handleSubmit: (_, { props: { onSubmit, onConfirm } }) => (onSubmit ?? onConfirm)(),
})(inject(DSummary, styles))

export default withTransaction(SummaryForm)
