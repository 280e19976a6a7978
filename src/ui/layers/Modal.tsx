import { type ComponentProps, type ReactNode, useLayoutEffect } from 'react'
import { Easing, Platform, View } from 'react-native'
import { AboveKeyboard } from '@/platform/AboveKeyboard'
import { Animated } from '@/platform/Animated'
import { backButton } from '@/platform/backButton'
import { useReducedMotion } from '@/platform/useReducedMotion'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet, scale, screen } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import UnreadCover from '@/ui/base/UnreadCover'
import { between } from '@/ui/base/useProgress'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import { BottomInset } from '@/ui/screen/BottomInset'
import { useHeaderHeight } from '@/ui/screen/headerHeight'
import { presses, usePressFilter } from '@/utils/presses'
import { busy } from './busy'
import ModalHeader from './ModalHeader'
import { usePresence } from './usePresence'
import { Window } from './Window'

const slide = (progress: Animated.Value) => ({ transform: [{ translateY: between(progress, screen.height, 0) }] })
const fade = (progress: Animated.Value) => ({ opacity: progress })
const zoom = (progress: Animated.Value) => ({
  opacity: progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 1, 1] }),
  transform: [{ scale: between(progress, Platform.OS === 'android' ? 0.3 : 1.2, 1) }],
})

const entrances = { slideInUp: slide, zoomIn: zoom }
const exits = { slideOutDown: slide, fadeOut: fade }
const easing = Easing.out(Easing.cubic)

export type ModalProps = {
  modalVisible: boolean
  /** The customer pressed back, Escape or the backdrop. Without it, these do nothing. */
  onModalClose?: () => void
  onModalHide?: () => void
  /** A floating dialog that brings its own surface, instead of a white panel below the header. */
  float?: boolean
  /** A panel with square corners. */
  flat?: boolean
  animationIn?: keyof typeof entrances
  animationOut?: keyof typeof exits
  /** Nothing in it sends anything, so it can be answered as soon as it stands still, and not only once it can be read. */
  isMereChoice?: boolean
  backdropColor?: string
  backdropOpacity?: number
  /** What a screen reader calls the dialog. */
  'aria-label'?: string
  /** Built afresh at each opening. */
  children: ReactNode
}

export function DModal({
  modalVisible,
  onModalClose,
  onModalHide,
  float,
  animationIn = float ? 'zoomIn' : 'slideInUp',
  animationOut = float ? 'fadeOut' : 'slideOutDown',
  isMereChoice,
  backdropOpacity = 0.4,
  'aria-label': label,
  style,
  children,
}: Themed<ModalProps, typeof styles>) {
  const duration = float ? 200 : 300
  const { present, progress } = usePresence(modalVisible, { duration, easing, onGone: onModalHide })
  const marginTop = useHeaderHeight()
  const named = modalVisible ? entrances[animationIn] : exits[animationOut]
  const animate = useReducedMotion() ? fade : named
  // Back would close a panel whose answer is on its way to the bank.
  const requestClose = useSteadyCallback(() => {
    if (modalVisible && busy.loaders === 0) onModalClose?.()
  })

  useLayoutEffect(() => {
    if (!present) return
    return backButton.subscribe(() => {
      requestClose()
      return true
    })
  }, [present, requestClose])

  if (!present) return null
  return (
    <Window leaving={!modalVisible} label={label} onRequestClose={requestClose}>
      <View style={StyleSheet.absoluteFillObject}>
        <Backdrop onPress={requestClose} style={[style.backdrop, { opacity: between(progress, 0, backdropOpacity) }]} />
        {/* What moves keeps its size: an iPhone puts a view back to where it started when a keyboard makes it smaller. */}
        <Animated.View style={[style.frame, animate(progress)]}>
          <AboveKeyboard style={style.frame}>
            <View style={[float ? style.dialog : [style.panel, { marginTop }], style.parent]}>
              {float ? children : <BottomInset>{children}</BottomInset>}
            </View>
          </AboveKeyboard>
        </Animated.View>
        {/* What was answered and is on its way out must not be answered again. */}
        {modalVisible ? (
          <UnreadCover duration={isMereChoice ? duration : undefined} />
        ) : (
          <View onStartShouldSetResponder={presses.note} style={style.shield} />
        )}
      </View>
    </Window>
  )
}
DModal.displayName = 'Modal'

type BackdropProps = { onPress: () => void; style: ComponentProps<typeof Animated.View>['style'] }

function Backdrop({ onPress, style }: BackdropProps) {
  const isMeant = usePressFilter()
  return (
    <Animated.View
      testID="modalBackdrop"
      onStartShouldSetResponder={() => true}
      onResponderRelease={event => isMeant(event) && onPress()}
      style={style}
    />
  )
}

const styles = (theme: Theme, { flat, backdropColor = theme.color('dark') }: ModalProps) => {
  const corner = flat ? 0 : scale.vertical(spacings.sm)
  return StyleSheet.create({
    backdrop: { ...StyleSheet.absoluteFillObject, backgroundColor: backdropColor },
    frame: { flex: 1, pointerEvents: 'box-none' },
    panel: {
      flex: 1,
      borderTopLeftRadius: corner,
      borderTopRightRadius: corner,
      backgroundColor: theme.color('white'),
      overflow: 'hidden',
    },
    dialog: {
      flex: 1,
      marginVertical: spacings.xxxl,
      marginHorizontal: spacings.md,
      borderRadius: spacings.sm,
      overflow: 'hidden',
    },
    shield: StyleSheet.absoluteFillObject,
  })
}

export default Object.assign(inject(DModal, styles), { Header: ModalHeader })
