import { useFormikContext } from 'formik'
import { useIntl } from 'react-intl'
import type { TransferCategory, TransferMotive } from '@/api/records/transfers'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import Fields from '@/ui/form/Fields'
import FormGroup from '@/ui/form/FormGroup'
import Picker from '@/ui/form/Picker'

/** The ids that the customer has chosen, now or when the transfer was saved. */
export type PurposeValues = { category?: string; motive?: string }

/** Each choice for as long as it is on offer, else the first. */
export function purposeOf(categories: readonly TransferCategory[], values: PurposeValues) {
  const category = categories.find(({ id }) => id === values.category) ?? categories[0]
  const motives = category?.motives ?? []
  return { category, motives, motive: motives.find(({ id }) => id === values.motive) ?? motives[0] }
}

/** What a transfer is for: one of the bank's categories, and one of that category's motives. */
export function Purpose({ categories }: { categories: readonly TransferCategory[] }) {
  const intl = useIntl()
  const { values, setFieldValue, setValues } = useFormikContext<PurposeValues>()
  const { category, motives, motive } = purposeOf(categories, values)

  return (
    <Fields>
      <Choice
        name="category"
        offered={categories}
        chosen={category}
        none="-"
        onChoose={id => setValues({ ...values, category: id, motive: undefined })}
      />
      <Choice
        name="motive"
        offered={motives}
        chosen={motive}
        none={intl.formatMessage({ id: 'transfers.external.noMotives' })}
        onChoose={id => setFieldValue('motive', id)}
      />
    </Fields>
  )
}

type ChoiceProps = {
  name: keyof PurposeValues
  offered: readonly TransferMotive[]
  chosen: TransferMotive | undefined
  /** Said when nothing is on offer. */
  none: string
  onChoose: (id: string) => void
}

function Choice({ name, offered, chosen, none, onChoose }: ChoiceProps) {
  const label = useIntl().formatMessage({ id: `transfers.external.${name}` })
  const data = offered.map(({ id, description }) => ({ value: id, label: description }))

  return (
    <FormGroup label={`${label}: `} last>
      {chosen ? (
        <Picker testID={name} label={label} data={data} value={chosen.id} onValueChange={onChoose}>
          <Button.SelectLink style={{ alignSelf: 'flex-start' }}>{chosen.description}</Button.SelectLink>
        </Picker>
      ) : (
        <Text type="caption" numberOfLines={0}>
          {none}
        </Text>
      )}
    </FormGroup>
  )
}
