import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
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
  return (
    <FormGroup {...group} alignLabel={align}>
      <View style={styles.line}>
        <Text type={type} align={align} numberOfLines={0} testID={testID} style={styles.value}>
          {value || '-'}
        </Text>
        {beside}
      </View>
    </FormGroup>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  value: { flexGrow: 1, flexShrink: 1 },
})
