import { type ReactNode, useEffect, useRef, useState } from 'react'
import { useIntl } from 'react-intl'
import { type GestureResponderEvent, StyleSheet, View } from 'react-native'
import { Drawer } from 'react-native-drawer-layout'
import { useApplicationSize } from '@/platform/applicationSize'
import { useEscapeKey } from '@/platform/useEscapeKey'
import { useReducedMotion } from '@/platform/useReducedMotion'
import { type PressEvent, presses } from '@/utils/presses'
import { closeDrawer, openDrawer } from '../actions'
import { DrawerOpenContext } from '../contexts'
import { useScope } from '../hooks'
import { clipped } from './clipped'
import { Inert } from './Inert'

type Props = { isOpen: boolean; menu: ReactNode; children: ReactNode }

/** On a phone, `Drawer` is also the gesture root of everything inside it. */
export default function DrawerView({ isOpen, menu, children }: Props) {
  const { dispatch, ErrorBoundary } = useScope().tree
  const intl = useIntl()
  const { width, height } = useApplicationSize()
  // On a phone the library has no other way not to slide: it only jumps where its width has changed.
  const jumping = { width: isOpen ? width + 0.01 : width, height }
  const layout = useReducedMotion() ? jumping : undefined
  // The library also reports the openings that it was asked for, on a phone so late that the drawer may have been
  // closed since. It announces those as a transition first, and a swipe never.
  const wasAskedToOpen = useRef(false)
  useEscapeKey(isOpen ? () => dispatch(closeDrawer()) : undefined)

  function onOpen() {
    if (!wasAskedToOpen.current && !isOpen) dispatch(openDrawer())
    wasAskedToOpen.current = false
  }

  // The library closes the drawer without telling where it was touched for that.
  const touch = useRef<PressEvent>(undefined)
  function noteTouch({ timeStamp, nativeEvent }: GestureResponderEvent) {
    touch.current = { timeStamp, nativeEvent }
    return false
  }

  function onClose() {
    if (!isOpen) return
    presses.note(touch.current)
    dispatch(closeDrawer())
  }

  return (
    <DrawerOpenContext value={isOpen}>
      <View onStartShouldSetResponderCapture={noteTouch} style={styles.fill}>
        <Drawer
          open={isOpen}
          layout={layout}
          onTransitionStart={isClosing => {
            wasAskedToOpen.current = !isClosing
          }}
          onOpen={onOpen}
          onClose={onClose}
          drawerType="front"
          drawerStyle={styles.drawer}
          style={clipped}
          overlayAccessibilityLabel={intl.formatMessage({ id: 'app.close' })}
          renderDrawerContent={() => (
            <Inert unless={isOpen} isStateless>
              <ErrorBoundary>{menu}</ErrorBoundary>
            </Inert>
          )}
        >
          <Inert unless={!isOpen}>{children}</Inert>
        </Drawer>
        {isOpen && <DoubleTapCover />}
      </View>
    </DrawerOpenContext>
  )
}

/** Any press beside the drawer closes it, even the second half of the double tap that has opened it. */
function DoubleTapCover() {
  const [isNeeded, setNeeded] = useState(true)
  useEffect(() => presses.afterDoubleTap(() => setNeeded(false)), [])
  return isNeeded && <View onStartShouldSetResponder={presses.note} style={styles.beside} />
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  drawer: { width: '75%', backgroundColor: 'transparent' },
  beside: { position: 'absolute', top: 0, bottom: 0, right: 0, width: '25%' },
})
