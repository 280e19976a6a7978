import type { ReactNode } from 'react'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import type { Theme } from '@/theme/themeCreator'
import Banner from './Banner'
import Touchable from './Touchable'

type Props = { onPress: () => void; testID?: string; children: ReactNode }

export function DTouchableBanner({ onPress, testID = 'banner', children, style }: Themed<Props, typeof styles>) {
  return (
    <Touchable.Opacity activeOpacity={0.9} onPress={onPress} testID={testID} style={style.area}>
      <Banner style={[style.band, style.parent]}>{children}</Banner>
    </Touchable.Opacity>
  )
}
DTouchableBanner.displayName = 'TouchableBanner'

const styles = (theme: Theme) =>
  StyleSheet.create({ area: { outlineOffset: -2 }, band: { backgroundColor: theme.color('primary', 'lighter') } })

export default inject(DTouchableBanner, styles)
