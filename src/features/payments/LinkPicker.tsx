import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import { sameStyle } from '@/theme/styleValues'
import Button from '@/ui/buttons/Button'
import FormGroup from '@/ui/form/FormGroup'
import Picker, { type PickerItem } from '@/ui/form/Picker'

type Props<Value> = {
  label: string
  data: PickerItem<Value>[]
  value: Value
  onValueChange: (value: Value) => void
  testID: string
  linkTestID?: string
}

/** A choice under its label, shown as a link that opens the list. One that is not on offer reads "-". */
export default function LinkPicker<Value>({ linkTestID = 'select-link', ...picker }: Props<Value>) {
  const { label, data, value } = picker
  return (
    <FormGroup label={label} last style={styles.group}>
      <Picker {...picker} disabled={data.length === 0}>
        <Button.SelectLink testID={linkTestID} style={styles.link}>
          {data.find(item => sameStyle(item.value, value))?.label ?? '-'}
        </Button.SelectLink>
      </Picker>
    </FormGroup>
  )
}

const styles = StyleSheet.create({
  group: { marginTop: spacings.xs },
  link: { alignSelf: 'flex-start', maxWidth: '100%' },
})
