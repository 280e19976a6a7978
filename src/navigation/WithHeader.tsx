import { createContext, type ReactNode, use } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RouteConfig } from './createNavigator'
import { useAnyParams } from './hooks'

export const HeaderContext = createContext<Pick<RouteConfig, 'header' | 'headerFloats'>>({})

const headerPlaced = {}

/** The header of the nearest route with its content. The header is there while the content is still loading. */
export function WithHeader({ children }: { children: ReactNode }) {
  const { header, headerFloats } = use(HeaderContext)
  const params = useAnyParams()

  return (
    <HeaderContext value={headerPlaced}>
      {header ? (
        <View style={[styles.header, headerFloats && styles.floating]}>
          {typeof header === 'function' ? header(params) : header}
        </View>
      ) : null}
      <View style={styles.content}>{children}</View>
    </HeaderContext>
  )
}

const styles = StyleSheet.create({
  header: { zIndex: 1, pointerEvents: 'box-none' },
  floating: { position: 'absolute', top: 0, left: 0, right: 0 },
  content: { flex: 1 },
})
