import { createContext, type ReactNode, use, useCallback, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { Screen } from '@/navigation/createNavigator'
import { useIsFocused } from '@/navigation/hooks'
import { type BarStyle, statusBar } from '@/platform/statusBar'
import { useTheme } from '@/theme/Provider'
import LinearGradient from '@/ui/base/LinearGradient'
import { BottomInset } from './BottomInset'
import ErrorBoundary from './ErrorBoundary'

export type SceneOptions = {
  /** Draws the screen over a gradient: the edition's, unless `gradientColors` are given. */
  background?: boolean
  gradientColors?: readonly string[]
  backgroundComponent?: ReactNode
  /** Light over a background, else dark, unless given. */
  barStyle?: BarStyle
}

/** Gives a screen, which may be lazy, its status bar, its background, an error boundary and room for the lower bar. */
export default function Scene(Content: Screen, options: SceneOptions = {}): Screen {
  const scene = (
    <ErrorBoundary>
      <SceneOverride {...options}>
        <Content />
      </SceneOverride>
    </ErrorBoundary>
  )
  return Object.assign(() => scene, {
    displayName: 'Scene',
    router: Content.router,
    preload: Content.preload,
  })
}

const EmptyStateContext = createContext(() => () => {})

/** For a screen that shows an empty state on a light surface: the call turns its status bar dark, and gives the undoing. */
export const useOnEmptyState = () => use(EmptyStateContext)

/** A scene without the error boundary. */
export function SceneOverride({
  background,
  gradientColors,
  backgroundComponent,
  barStyle = background ? 'light-content' : 'dark-content',
  children,
}: SceneOptions & { children: ReactNode }) {
  const hasLightGradient = useTheme().inkOnGradient === 'dark'
  const [isEmpty, setEmpty] = useState(false)
  const onEmptyState = useCallback(() => {
    setEmpty(true)
    return () => setEmpty(false)
  }, [])
  const content = <BottomInset>{children}</BottomInset>

  return (
    <EmptyStateContext value={onEmptyState}>
      {/* Ahead of the content, so that a scene inside this one has the last word. */}
      <StatusBarOnFocus barStyle={isEmpty || hasLightGradient ? 'dark-content' : barStyle} />
      {background ? (
        <LinearGradient colors={gradientColors} backgroundComponent={backgroundComponent} style={styles.fill}>
          {content}
        </LinearGradient>
      ) : (
        content
      )}
    </EmptyStateContext>
  )
}

export function StatusBarOnFocus({ barStyle }: { barStyle: BarStyle }) {
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) statusBar.setStyle(barStyle)
  }, [isFocused, barStyle])
  return null
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
