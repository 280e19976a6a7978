/*
 * Draws the header given by the nearest `HeaderContext` and tells everything below that it is
 * placed. A nested `WithHeader` then finds no header in the context and draws just its content,
 * until a provider further in supplies another.
 */
import { createContext, type ReactNode, use } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RouteConfig } from './createNavigator'
import { useAnyParams } from './hooks'

export const HeaderContext = createContext<Pick<RouteConfig, 'header' | 'headerFloats'> & { isPlaced?: true }>({})

/**
 * One constant object, so a redraw doesn't give the context's readers a new value.
 */
const headerPlaced = { isPlaced: true } as const

export const useHasRouteHeader = () => use(HeaderContext).isPlaced

/** The header of the nearest route with its content. It is there while the content's code still loads. */
export function WithHeader({ children }: { children: ReactNode }) {
  const route = use(HeaderContext)
  const { header, headerFloats } = route
  const params = useAnyParams()

  // `renderHeader: false` hides the header but still marks it as placed, so no nested `WithHeader`
  // draws it instead.
  return (
    <HeaderContext value={header ? headerPlaced : route}>
      {header && params.renderHeader !== false ? (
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
