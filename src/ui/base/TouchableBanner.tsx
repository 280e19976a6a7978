/*
 * Makes a whole banner pressable: the touch layer outside carries the press, the spoken name and
 * the outline, while the `Banner` inside paints the tinted band and takes the style that the
 * parent hands in.
 */
import type { ReactNode } from 'react'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import type { Theme } from '@/theme/themeCreator'
import Banner from './Banner'
import Touchable, { type TouchableProps } from './Touchable'

type Props = Pick<TouchableProps, 'aria-label' | 'testID'> & { onPress: () => void; children: ReactNode }

export function DTouchableBanner({
  onPress,
  testID = 'banner',
  'aria-label': name,
  children,
  style,
}: Themed<Props, typeof styles>) {
  return (
    <Touchable.Opacity activeOpacity={0.9} onPress={onPress} testID={testID} aria-label={name} style={style.area}>
      <Banner style={[style.band, style.parent]}>{children}</Banner>
    </Touchable.Opacity>
  )
}
DTouchableBanner.displayName = 'TouchableBanner'

/**
 * The negative offset pulls the outline inside the edge, so a parent that clips its content does
 * not cut it off.
 */
const styles = (theme: Theme) =>
  StyleSheet.create({ area: { outlineOffset: -2 }, band: { backgroundColor: theme.color('primary', 'lighter') } })

export default inject(DTouchableBanner, styles)
