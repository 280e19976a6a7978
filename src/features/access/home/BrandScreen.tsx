import { type ReactNode, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import LogoMark from '@/icons/LogoMark'
import { statusBar } from '@/platform/statusBar'
import { useTheme } from '@/theme/Provider'

const markSide = 96

/** The splash screen's look, with the mark raised to leave the middle to the loader, a dialog or a message. */
export function BrandScreen({ children }: { children?: ReactNode }) {
  const theme = useTheme()
  useEffect(() => statusBar.setStyle('light-content'), [])

  return (
    <View testID="brand" style={[styles.screen, { backgroundColor: theme.color('primary') }]}>
      <View style={styles.above}>
        <LogoMark width={markSide} height={markSide} fill={theme.color('white')} />
      </View>
      <View style={styles.below}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  above: { height: '40%', alignItems: 'center', justifyContent: 'center', paddingTop: markSide / 2 },
  below: { flex: 1 },
})
