import { useState } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet } from 'react-native'
import { object } from 'yup'
import Button from '@/ui/buttons/Button'
import Alert from '@/ui/dialogs/Alert'
import { amountRule } from '@/ui/form/amountRule'
import FormGroup from '@/ui/form/FormGroup'
import { shortenCurrencyValue } from '@/utils/formatters'
import { validationMessages } from '@/utils/validationMessages'
import { amountLabel } from '../amountLabel'
import { shortAmount } from '../amounts'
import type { PlanValues } from '../params'
import PerDay from './PerDay'

type Props = { plan: PlanValues; max: number; onChange: (amount: number) => void }

/** The amount of each transfer, which a dialog changes. */
export default function TransferAmountLink({ plan, max, onChange }: Props) {
  const intl = useIntl()
  const [isAlertVisible, setAlertVisible] = useState(false)
  const { transferFrequency, transferAmount, dailyAmount } = plan
  const label = amountLabel(transferFrequency, intl)
  const tooMuch = validationMessages(intl).maxEqualAmount({ values: { max: shortenCurrencyValue(max, intl) } })

  function accept(amount: string) {
    setAlertVisible(false)
    onChange(Number(amount))
  }

  return (
    <FormGroup label={label} last style={styles.half}>
      <Button.SelectLink testID="selectAmount" label={label} onPress={() => setAlertVisible(true)} style={styles.link}>
        {shortAmount(transferAmount, intl)}
      </Button.SelectLink>
      <PerDay frequency={transferFrequency} amount={dailyAmount} />
      <Alert
        isVisible={isAlertVisible}
        title={label}
        description={intl.formatMessage({ id: 'savings.amount.message' })}
        hasInput
        inputType="amount"
        defaultValue={transferAmount}
        textInputProps={{ minimumFractionDigits: 0 }}
        validationSchema={() => object({ input: amountRule(intl).max(max, tooMuch) })}
        showError
        hasCancel
        onAccept={accept}
        onDismiss={() => setAlertVisible(false)}
      />
    </FormGroup>
  )
}

const styles = StyleSheet.create({ half: { flex: 1 }, link: { alignSelf: 'flex-start' } })
