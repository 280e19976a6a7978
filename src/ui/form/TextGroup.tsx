import type { ReactNode } from 'react'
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
  return (
    <FormGroup {...group} alignLabel={align}>
      <Line beside={beside}>
        <Text type={type} align={align} numberOfLines={0} testID={testID}>
          {value || '-'}
        </Text>
      </Line>
    </FormGroup>
  )
}
