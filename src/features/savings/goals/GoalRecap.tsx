import { useIntl } from 'react-intl'
import { View } from 'react-native'
import DebitAccountRow from '@/features/accounts/DebitAccountRow'
import type { DebitAccount } from '@/features/accounts/types'
import type { MessageId } from '@/i18n/messages'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import { Recap, RecapRow } from '@/ui/form/Recap'
import { exactAmount } from './amounts'

export type GoalFigures = {
  /** Pays the initial amount of a first goal. */
  account?: DebitAccount
  savingsName: string
  currency: string
  /** The goal. */
  amount: number
  initialAmount?: number
  currentAmount?: number
}

/** A goal's name and amounts, at the head of a step or of a summary. */
export default function GoalRecap(props: GoalFigures & { transparent?: boolean }) {
  const { account, savingsName, currency, amount, initialAmount = 0, currentAmount, transparent } = props
  const intl = useIntl()

  const figure = (id: MessageId, value: number) => (
    <RecapRow
      label={intl.formatMessage({ id })}
      value={exactAmount(value, intl)}
      type="bodybold"
      style={styles.figure}
    />
  )

  return (
    <Recap transparent={transparent}>
      {account && <DebitAccountRow account={account} />}
      <RecapRow label={intl.formatMessage({ id: 'savings.name' })} value={savingsName} />
      <View style={styles.row}>
        {figure('savings.goal', amount)}
        {initialAmount > 0 && figure('savings.initialAmount', initialAmount)}
        {currentAmount !== undefined && figure('savings.saved', currentAmount)}
        <View>
          <CurrencyBadge label={currency} />
        </View>
      </View>
    </Recap>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: spacings.sm },
  figure: { flexGrow: 1 },
})
