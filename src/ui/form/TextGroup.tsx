import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { hasLargeText } from '@/theme/scaling'
import Line from '@/ui/base/Line'
import Text, { type TextProps } from '@/ui/base/Text'
import FormGroup, { type FormGroupProps } from './FormGroup'

export type TextGroupProps = Omit<FormGroupProps, 'children' | 'alignLabel'> &
  Pick<TextProps, 'type' | 'testID'> & {
    /** Without one it shows "-". */
    value: string | null | undefined
    /** At the other end of the value's line. */
    beside?: ReactNode
    /** Of both the label and the value. */
    align?: FormGroupProps['alignLabel']
  }

/** A text under its label, never cut off. */
export default function TextGroup({ value, type = 'callout', beside, align, testID, ...group }: TextGroupProps) {
  // At the usual size a long number may run into the gap beside its column.
  const isAlone = !beside && !hasLargeText()
  const text = (
    <Text type={type} align={align} numberOfLines={0} testID={testID} style={isAlone && styles.alone}>
      {value || '-'}
    </Text>
  )
  return (
    <FormGroup {...group} alignLabel={align}>
      {isAlone ? <View style={styles.line}>{text}</View> : <Line beside={beside}>{text}</Line>}
    </FormGroup>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  alone: { flexGrow: 1, flexShrink: 1 },
})
