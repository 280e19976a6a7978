/*
 * Shows how far an operation has come as a thin bar, and gives the bar a translated label with
 * both numbers, since it draws no text.
 */
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import ProgressBar from './ProgressBar'

type Props = { max: number; value: number }

export function DTransactionStepIndicator({ max, value, style, theme }: Themed<Props, typeof styles>) {
  const intl = useIntl()
  return (
    <View style={style.parent}>
      <ProgressBar
        height="xxs"
        max={max}
        value={value}
        backgroundColor={theme.color('common', 'white')}
        aria-label={intl.formatMessage({ id: 'form.step' }, { step: value, steps: max })}
        style={style.bar}
      />
    </View>
  )
}
DTransactionStepIndicator.displayName = 'Transaction.StepIndicator'

/**
 * Only `bar` is declared here; `style.parent` isn't among these styles, so it has to come in
 * through `inject`.
 */
const styles = () => StyleSheet.create({ bar: { borderRadius: 0 } })

export default inject(DTransactionStepIndicator, styles)
