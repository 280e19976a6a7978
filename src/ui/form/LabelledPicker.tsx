import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import Button from '@/ui/buttons/Button'
import FormGroup from './FormGroup'
import Picker, { type PickerItem } from './Picker'

type Props<Value> = {
  label: string
  data: readonly PickerItem<Value>[]
  value: Value
  onValueChange: (value: NoInfer<Value>) => void
  testID: string
  style?: StyleProp<ViewStyle>
}

/** A picker under its label, whose link names the choice. */
export default function LabelledPicker<Value extends string | number>({ style, ...picker }: Props<Value>) {
  return (
    <FormGroup last label={picker.label} style={style}>
      <Picker {...picker}>
        <Button.SelectLink testID="select" style={styles.link}>
          {picker.data.find(({ value }) => value === picker.value)?.label ?? '-'}
        </Button.SelectLink>
      </Picker>
    </FormGroup>
  )
}

const styles = StyleSheet.create({ link: { justifyContent: 'flex-start' } })
