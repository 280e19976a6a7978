import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import type { Theme } from '@/theme/themeCreator'
import Text from '@/ui/base/Text'
import TransactionStepIndicator from '@/ui/progress/TransactionStepIndicator'
import Header from './Header'

type Props = {
  title: string
  maxSteps: number
  /** Counted from 1. */
  step: number
  onPressBack: (maxSteps: number, step: number) => void
}

/** The header of each screen of an operation that takes several steps. */
export function DProgressHeader({ title, maxSteps, step, onPressBack, style }: Themed<Props, typeof styles>) {
  const intl = useIntl()
  // All steps have the same title, and whoever hears nothing else would think that "Next" has done nothing.
  const name = `${title}, ${intl.formatMessage({ id: 'form.step' }, { step, steps: maxSteps })}`
  return (
    <View style={[style.container, style.parent]}>
      <Header
        headerLeft={<Header.Back debouncePress={false} onPress={() => onPressBack(maxSteps, step)} />}
        headerMiddle={<Header.Title aria-label={name}>{title}</Header.Title>}
        headerRight={<Text type="caption">{`${step}/${maxSteps}`}</Text>}
      />
      <TransactionStepIndicator max={maxSteps} value={step} />
    </View>
  )
}
DProgressHeader.displayName = 'ProgressHeader'

const styles = (theme: Theme) => StyleSheet.create({ container: { backgroundColor: theme.color('common', 'white') } })

export default inject(DProgressHeader, styles)
