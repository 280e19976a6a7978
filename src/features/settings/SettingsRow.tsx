import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'

type Props = {
  label: string
  value?: string
  /** Without it the row only shows its value. */
  onPress?: () => void
  disabled?: boolean
  /** For the face of a picker, which takes the press itself. */
  arrow?: boolean
  last?: boolean
  testID: string
}

export function DSettingsRow({ label, value, onPress, disabled, arrow, last, testID }: Props) {
  const opens = Boolean(onPress) && !disabled
  return (
    <Card
      type={last ? 'bordered-last' : 'bordered'}
      touch={opens ? 'opacity' : 'simple'}
      onPress={onPress}
      testID={testID}
      style={styles.row}
    >
      <Text type="callout" numberOfLines={2} style={styles.label}>
        {label}
      </Text>
      <Text type="caption" color="dark-light-solid" align="right" numberOfLines={0} style={styles.value}>
        {value || '-'}
      </Text>
      {(opens || arrow) && <Icon name="chevron-right" size="sm" color="dark-light" />}
    </Card>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: spacings.xs,
    paddingHorizontal: spacings.md,
    paddingVertical: spacings.sm,
  },
  label: { maxWidth: '50%' },
  // A browser would not break a long address otherwise, and push the row's end out of sight.
  value: { flex: 1, minWidth: 0 },
})
