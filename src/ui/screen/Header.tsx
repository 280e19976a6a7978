import { createContext, type ReactNode, use, useState } from 'react'
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native'
import { useApplicationSize } from '@/platform/applicationSize'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon from '@/ui/base/Icon'
import Text, { type TextColor } from '@/ui/base/Text'
import TitleText from '@/ui/base/Title'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'
import IconButton, { type IconButtonProps } from '@/ui/buttons/IconButton'
import AnimatedHeader from './AnimatedHeader'
import { useHeaderHeight, useHeaderPadding } from './headerHeight'

/** Whether something else stands beside a link. */
const IsShared = createContext(false)

type HeaderProps = {
  headerLeft?: ReactNode
  headerMiddle?: ReactNode
  headerRight?: ReactNode
  /** Takes the height of its content instead of the usual one. */
  disableHeader?: boolean
  style?: StyleProp<ViewStyle>
  /** Stands in the middle, in place of `headerMiddle`. */
  children?: ReactNode
}

function Header({ headerLeft, headerMiddle, headerRight, disableHeader, style, children }: HeaderProps) {
  const [left, setLeft] = useState(0)
  const [right, setRight] = useState(0)
  const room = (event: LayoutChangeEvent) => event.nativeEvent.layout.width + spacings.sm
  const middle = children ?? headerMiddle
  const paddingTop = useHeaderPadding()
  const height = useHeaderHeight()

  return (
    <View style={[styles.container, { paddingTop }, !disableHeader && { height }, style]}>
      <IsShared value={[headerLeft, middle, headerRight].filter(Boolean).length > 1}>
        <View style={styles.row}>
          <View onLayout={event => setLeft(room(event))} style={styles.left}>
            {headerLeft}
          </View>
          {/* The wider side sets both margins, so the title is centred on the screen and runs under neither. */}
          <View style={[styles.middle, { marginHorizontal: Math.max(left, right) }]}>{middle}</View>
          <View onLayout={event => setRight(room(event))} style={styles.right}>
            {headerRight}
          </View>
        </View>
      </IsShared>
    </View>
  )
}
Header.displayName = 'Header'

/** A screen's title for the middle of a header. A long one takes a second line. */
function Title(props: { color?: TextColor; 'aria-label'?: string; children: ReactNode }) {
  return <TitleText type="headline" align="center" numberOfLines={2} maxGrowth={1.3} {...props} />
}

/** The way back, for the left of a header. */
function Back(props: Omit<IconButtonProps, 'name' | 'testID'> & { testID?: string }) {
  return <IconButton testID="back" name="chevron-left" noGutter noBackground {...props} />
}

type ActionProps = {
  title: string
  onPress?: () => void
  disabled?: boolean
  arrow?: boolean
  position?: 'left' | 'right'
  testID: string
}

function Action({ title, onPress, disabled, arrow, position = 'right', testID }: ActionProps) {
  const width = useApplicationSize().width - 2 * scale.horizontal(spacings.md)
  // Of two that share a header, a large text must not run from one into the other.
  const maxWidth = use(IsShared) ? width / 2 : width
  const chevron = (side: 'left' | 'right', style: ViewStyle) =>
    arrow &&
    position === side && (
      <Icon name={`chevron-${side}`} size="sm" color={disabled ? 'primary-light' : 'primary'} style={style} />
    )

  return (
    <Touchable.Opacity onPress={onPress} disabled={disabled} testID={testID} style={[styles.action, { maxWidth }]}>
      {chevron('left', styles.chevronBefore)}
      <Text
        type="callout"
        color="primary"
        align={position}
        disabled={disabled}
        numberOfLines={2}
        maxGrowth={1.2}
        style={styles.link}
      >
        {title}
      </Text>
      {chevron('right', styles.chevronAfter)}
    </Touchable.Opacity>
  )
}

const styles = StyleSheet.create({
  container: { justifyContent: 'center', paddingHorizontal: spacings.md },
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  left: { alignItems: 'flex-start', zIndex: 1 },
  middle: { ...StyleSheet.absoluteFillObject, alignItems: 'center', justifyContent: 'center' },
  right: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', zIndex: 1 },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: minimumTarget,
    minHeight: minimumTarget,
  },
  link: { flexShrink: 1 },
  chevronBefore: { marginRight: spacings.xxs },
  chevronAfter: { marginLeft: spacings.xxs },
})

export default Object.assign(Header, { Title, Back, Action, Animated: AnimatedHeader })
