import { useField } from 'formik'
import { type IntlShape, useIntl } from 'react-intl'
import { string } from 'yup'
import { useAppSelector } from '@/reducers/hooks'
import { getSelectedProfile } from '@/reducers/profiles/selectors'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import { amountRule } from '@/ui/form/amountRule'
import InputField from '@/ui/form/InputField'
import LabelledPicker from '@/ui/form/LabelledPicker'
import type { PickerItem } from '@/ui/form/Picker'
import { denormalize } from '@/utils/normalize'
import { validationMessages } from '@/utils/validationMessages'
import { formatLimit, getCatalogue } from './catalogue'
import type { ChosenProduct } from './params'

/** Both bounds pass. A bound of 0 is none. */
export function creditLimitRule({ minLimit, maxLimit }: ChosenProduct, intl: IntlShape) {
  const messages = validationMessages(intl)
  let rule = amountRule(intl)
  if (minLimit) rule = rule.min(minLimit, messages.minAmount({ values: { min: formatLimit(minLimit, intl) } }))
  if (maxLimit) rule = rule.max(maxLimit, messages.maxAmount({ values: { max: formatLimit(maxLimit, intl) } }))
  return rule
}

function holderNameRule(max: number | undefined, intl: IntlShape) {
  const messages = validationMessages(intl)
  const rule = string().required(messages.required()).matches(/\S/, messages.required())
  return max ? rule.max(max, messages.max({ values: { max } })) : rule
}

/** What has no code can't be ordered, and what has no name goes by its code. */
const choiceOf = (name: string | undefined, code: string | undefined) =>
  code === undefined ? [] : { label: String(name || code), value: code }

/** What the forms start from and offer for a product. */
export function useCardRequestFields({ type, product, component }: ChosenProduct) {
  const intl = useIntl()
  const holderName = useAppSelector(state => getSelectedProfile(state)?.name ?? '')
  const { entities, result } = useAppSelector(getCatalogue)
  const terms = entities[type].product[product]?.components.find(({ id }) => id === component)
  const branches = denormalize({ entities: entities.branch, result: result.branch })
  const holders = denormalize({ entities: entities.entities, result: result.entities })

  return {
    holderName,
    holderNameRule: holderNameRule(terms?.cardNameCharacterLimit, intl),
    delivery: branches.flatMap(({ name, code }) => choiceOf(name, code)),
    payment: (terms?.paymentOptions ?? []).map(option => ({ label: `${option}%`, value: option })),
    entity: holders.flatMap(({ name, number }) => choiceOf(name, number)),
  }
}

export function HolderNameField() {
  return <InputField name="holderName" label={useIntl().formatMessage({ id: 'cards.requestCard.name' })} />
}

type ChoiceProps = { name: 'delivery' | 'payment' | 'entity'; options: readonly PickerItem<string | number>[] }

export function ChoiceField({ name, options }: ChoiceProps) {
  const intl = useIntl()
  const [{ value }, , { setValue }] = useField<string | number>(name)
  return (
    <LabelledPicker
      testID={name}
      linkTestID={`${name}Option`}
      label={intl.formatMessage({ id: `cards.requestCard.${name}` })}
      data={options}
      value={value}
      onValueChange={choice => setValue(choice)}
      style={styles.choice}
    />
  )
}

const styles = StyleSheet.create({ choice: { marginTop: spacings.xs } })
