import { type ReactNode, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon from '@/ui/base/Icon'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'

type Props = {
  /** Followed whenever it changes; in between, the customer opens and closes the section. */
  collapsed?: boolean
  /** Told after each press whether the section is collapsed now. */
  callback?: (collapsed: boolean) => void
  header?: ReactNode
  content?: ReactNode
  /** Drawn while the section is collapsed. */
  openIcon?: ReactNode
  /** Drawn while it is open. */
  closeIcon?: ReactNode
  /** Of the row that is pressed. */
  testID?: string
  'aria-label'?: string
  style?: StyleProp<ViewStyle>
  headerStyle?: StyleProp<ViewStyle>
}

export default function Collapse({
  collapsed: given = true,
  callback,
  header,
  content,
  openIcon = <Icon name="chevron-up" size="xxxs" color="dark-light" />,
  closeIcon = <Icon name="chevron-down" size="xxxs" color="dark-light" />,
  testID = 'collapseHeader',
  'aria-label': name,
  style,
  headerStyle,
}: Props) {
  const [state, setState] = useState({ given, collapsed: given })
  if (state.given !== given) setState({ given, collapsed: given })
  const { collapsed } = state

  function toggle() {
    setState({ given, collapsed: !collapsed })
    callback?.(!collapsed)
  }

  return (
    <View testID="collapse" style={style}>
      <Touchable.WithoutFeedback
        testID={testID}
        aria-label={name}
        aria-expanded={!collapsed}
        onPress={toggle}
        style={[styles.row, headerStyle]}
      >
        <View style={styles.header}>{header}</View>
        {collapsed ? openIcon : closeIcon}
      </Touchable.WithoutFeedback>
      {!collapsed && content}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs, minHeight: minimumTarget },
  header: { flex: 1 },
})
