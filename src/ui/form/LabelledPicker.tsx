import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { sameStyle } from '@/theme/styleValues'
import Button from '@/ui/buttons/Button'
import FormGroup from './FormGroup'
import Picker, { type PickerItem } from './Picker'

type Props<Value> = {
  label: string
  data: readonly PickerItem<Value>[]
  value: Value | undefined
  onValueChange: (value: NoInfer<Value>) => void
  testID: string
  linkTestID?: string
  style?: StyleProp<ViewStyle>
}

/** A picker under its label, whose link names the choice. One that is not on offer reads "-". */
export default function LabelledPicker<Value>({ style, linkTestID = 'select', ...picker }: Props<Value>) {
  return (
    <FormGroup last label={picker.label} style={style}>
      <Picker {...picker} disabled={picker.data.length === 0}>
        <Button.SelectLink testID={linkTestID} style={styles.link}>
          {picker.data.find(({ value }) => sameStyle(value, picker.value))?.label ?? '-'}
        </Button.SelectLink>
      </Picker>
    </FormGroup>
  )
}

const styles = StyleSheet.create({ link: { justifyContent: 'flex-start' } })
