/*
 * Draws a settings row with a label, a switch and an optional message below. It holds no state:
 * both the row and the switch report the wanted value through onChange, and the display changes
 * only when the parent passes a new active.
 */
import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import Text from '@/ui/base/Text'
import Touchable from '@/ui/base/Touchable'
import Switch from '@/ui/form/Switch'

type Props = { label: string; message?: string; active: boolean; onChange: (active: boolean) => void; testID: string }

// The whole row takes a finger's press. A keyboard or a screen reader meets only the switch.
const forFingersOnly = { role: 'none', accessible: false, tabIndex: -1 } as const

/**
 * A press on the row has no value of its own, so it sends the opposite of active, while the switch
 * passes on the value it reports.
 */
export function DSettingsSwitchRow({ label, message, active, onChange, testID }: Props) {
  // The visible label is hidden from screen readers because the switch already carries the same
  // text as its aria-label. An empty message counts as none, for the border as well as for the
  // text.
  return (
    <Touchable.Opacity {...forFingersOnly} testID={testID} activeOpacity={0.8} onPress={() => onChange(!active)}>
      <Card type={message ? 'bordered-last' : 'bordered'} style={styles.card}>
        <View style={styles.row}>
          <View aria-hidden style={styles.label}>
            <Text type="callout" numberOfLines={0}>
              {label}
            </Text>
          </View>
          <Switch testID="active" aria-label={label} active={active} onChange={onChange} />
        </View>
        {message ? (
          <Text type="caption" color="dark-light-solid" numberOfLines={0} style={styles.message}>
            {message}
          </Text>
        ) : null}
      </Card>
    </Touchable.Opacity>
  )
}

/**
 * The label takes the free width, which pushes the switch to the row's end.
 */
const styles = StyleSheet.create({
  // Neighbouring rows share one line.
  card: { marginBottom: -1, paddingHorizontal: spacings.md, paddingVertical: spacings.xs },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.sm },
  label: { flex: 1 },
  message: { marginBottom: spacings.xs },
})
