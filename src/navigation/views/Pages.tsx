import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Screen, ScreenContainer, ScreenStack, ScreenStackItem } from 'react-native-screens'
import { Inert } from './Inert'

/** All pages stay mounted; the active one is shown. */
export type PagesProps = { pages: { key: string; isActive: boolean; content: ReactNode }[]; animated?: boolean }

export function StackPages({ pages, animated }: PagesProps) {
  return (
    <ScreenStack style={styles.fill}>
      {pages.map(({ key, isActive, content }) => (
        <ScreenStackItem
          key={key}
          screenId={key}
          gestureEnabled={false}
          headerConfig={noHeader}
          stackAnimation={animated ? 'default' : 'none'}
          style={StyleSheet.absoluteFill}
        >
          <Inert unless={isActive}>{content}</Inert>
        </ScreenStackItem>
      ))}
    </ScreenStack>
  )
}

export function TabPages({ pages }: PagesProps) {
  return (
    <ScreenContainer hasTwoStates style={styles.fill}>
      {pages.map(({ key, isActive, content }) => (
        <Screen key={key} activityState={isActive ? 2 : 0} style={StyleSheet.absoluteFill}>
          <Inert unless={isActive}>{content}</Inert>
        </Screen>
      ))}
    </ScreenContainer>
  )
}

const noHeader = { hidden: true }

const styles = StyleSheet.create({ fill: { flex: 1 } })
