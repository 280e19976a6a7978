import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Line from '@/ui/base/Line'
import { Question } from '@/ui/base/Question'
import Text from '@/ui/base/Text'

export type FormGroupProps = {
  label: string
  children: ReactNode
  /** Stands at the other end of the label's line. */
  labelSideContent?: ReactNode
  /** Leaves out the gap below. */
  last?: boolean
  alignLabel?: 'left' | 'center' | 'right'
  style?: StyleProp<ViewStyle>
}

export default function FormGroup({ label, children, labelSideContent, last, alignLabel, style }: FormGroupProps) {
  return (
    <View style={[!last && styles.gap, style]}>
      <Line beside={labelSideContent} style={styles.heading}>
        <Text type="captionsmall" color="dark-light" align={alignLabel} numberOfLines={0}>
          {label.toUpperCase()}
        </Text>
      </Line>
      <Question value={label}>{children}</Question>
    </View>
  )
}

const styles = StyleSheet.create({
  gap: { marginBottom: spacings.sm },
  heading: { marginBottom: spacings.xs },
})
