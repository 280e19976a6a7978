import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Screen, ScreenContainer, ScreenStack, ScreenStackItem } from 'react-native-screens'
import { useScreenBarStyle } from '@/platform/statusBar'
import type { Entry } from '../createNavigator'
import { Inert } from './Inert'

/** All pages stay mounted; the active one is shown. */
export type PagesProps = { entries: Entry[]; draw: (entry: Entry) => ReactNode; animated?: boolean }

export function StackPages({ entries, draw, animated }: PagesProps) {
  const barStyle = useScreenBarStyle()
  return (
    <ScreenStack style={styles.fill}>
      {entries.map(entry => (
        <ScreenStackItem
          key={entry.route.key}
          screenId={entry.route.key}
          gestureEnabled={false}
          headerConfig={noHeader}
          statusBarStyle={barStyle}
          stackAnimation={animated ? 'default' : 'none'}
          style={StyleSheet.absoluteFill}
        >
          <Inert unless={entry.isActive}>{draw(entry)}</Inert>
        </ScreenStackItem>
      ))}
    </ScreenStack>
  )
}

export function TabPages({ entries, draw }: PagesProps) {
  return (
    <ScreenContainer hasTwoStates style={styles.fill}>
      {entries.map(entry => (
        <Screen key={entry.route.key} activityState={entry.isActive ? 2 : 0} style={StyleSheet.absoluteFill}>
          <Inert unless={entry.isActive}>{draw(entry)}</Inert>
        </Screen>
      ))}
    </ScreenContainer>
  )
}

const noHeader = { hidden: true }

const styles = StyleSheet.create({ fill: { flex: 1 } })
