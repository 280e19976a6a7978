import { StyleSheet, View } from 'react-native'
import { useTheme } from '@/theme/Provider'
import { scale } from '@/theme/scaling'
import Icon from '@/ui/base/Icon'

/** The disc of a check box or a radio. `side` is in units of the reference screen. */
export default function CheckMark({ active, side }: { active: boolean; side: number }) {
  const theme = useTheme()
  const diameter = scale.vertical(side)
  const colors = active
    ? { backgroundColor: theme.color(), borderColor: theme.color() }
    : { backgroundColor: theme.color('white'), borderColor: theme.color('dark', 'light') }

  return (
    <View style={[styles.disc, colors, { width: diameter, height: diameter, borderRadius: diameter }]}>
      {active && <Icon name="checked" size="xxxs" color="white" />}
    </View>
  )
}

const styles = StyleSheet.create({ disc: { borderWidth: 1, alignItems: 'center', justifyContent: 'center' } })
