import { useEffect, useRef, useState } from 'react'
import { Animated, LayoutAnimation, type TextInputInstance, View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import { between, useProgress } from '@/ui/base/useProgress'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import Button from '@/ui/buttons/Button'
import Input, { type InputProps } from './Input'

type Props = {
  placeholder: string
  cancelButtonText: string
  placeholderIcon?: string
  disabled?: boolean
  resettable?: boolean
  onCancel?: () => void
  /** The quiet time, in milliseconds, after which `onChangeText` of `textInputProps` hears a text. */
  debounceTimeout?: number
  inputProps?: Partial<InputProps>
}

const gap = scale.vertical(spacings.xs)
const edge = scale.vertical(spacings.sm)

export function DSearchField({
  placeholder,
  cancelButtonText,
  placeholderIcon = 'search',
  disabled,
  resettable,
  onCancel,
  debounceTimeout = 1000,
  inputProps = {},
  style,
  theme,
}: Themed<Props, typeof styles>) {
  const { textInputProps = {} } = inputProps
  const input = useRef<TextInputInstance>(null)
  const { text, change, reportNow } = useSearchText(
    textInputProps.value ?? '',
    textInputProps.onChangeText,
    debounceTimeout,
  )
  // Lasts until the search is cancelled, also when the focus has gone on to the results.
  const [searching, setSearching] = useState(false)
  const open = searching || text !== ''
  const progress = useProgress(open, 200)
  const [stripWidth, setStripWidth] = useState(0)
  const [hintWidth, setHintWidth] = useState(0)
  const centred = Math.max(0, (stripWidth - hintWidth) / 2)

  function slideCancelLink(inView: boolean) {
    if (inView !== open) LayoutAnimation.easeInEaseOut()
    setSearching(inView)
  }

  function cancel() {
    input.current?.blur()
    slideCancelLink(false)
    change('')
    onCancel?.()
  }

  return (
    <View style={[style.row, style.parent]}>
      <View style={style.area}>
        <Input
          {...inputProps}
          testID="search"
          outline
          disabled={disabled}
          resettable={resettable}
          resettableIconColor="dark-light"
          style={style.box}
          getInputRef={instance => {
            input.current = instance
            inputProps.getInputRef?.(instance)
          }}
          textInputProps={{
            role: 'searchbox',
            'aria-label': placeholder,
            returnKeyType: 'search',
            onSubmitEditing: reportNow,
            ...textInputProps,
            style: [style.text, textInputProps.style],
            value: text,
            selectionColor: theme.color('dark', 'main', 'secondary'),
            cursorColor: theme.color('dark'),
            onChangeText: change,
            onFocus(event) {
              slideCancelLink(true)
              textInputProps.onFocus?.(event)
            },
          }}
        />
        <View aria-hidden style={style.strip} onLayout={event => setStripWidth(event.nativeEvent.layout.width)}>
          <Animated.View
            style={[
              style.hint,
              { opacity: hintWidth && 1, transform: [{ translateX: between(progress, centred, 0) }] },
            ]}
            onLayout={event => setHintWidth(event.nativeEvent.layout.width)}
          >
            <Icon name={placeholderIcon} size="xxs" color="dark-light" />
            <View style={[style.words, { opacity: text ? 0 : 1 }]}>
              <Text type="footnote" color={disabled ? 'dark-lighter' : 'dark-light-solid'}>
                {placeholder}
              </Text>
            </View>
          </Animated.View>
        </View>
      </View>
      {/* Outlives the link: an animation can't start on a view that has just gone. */}
      <Animated.View style={{ opacity: progress }}>
        {open && (
          <Button type="link" testID="cancelSearch" onPress={cancel} style={style.cancel}>
            <Text type="caption" color="primary">
              {cancelButtonText}
            </Text>
          </Button>
        )}
      </Animated.View>
    </View>
  )
}
DSearchField.displayName = 'SearchField'

/** The text in the field. It is reported after a quiet time; an empty one at once. */
function useSearchText(given: string, onChangeText: ((text: string) => void) | undefined, quietTime: number) {
  const [text, setText] = useState(given)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const known = useRef(given)

  const report = useSteadyCallback((reported: string) => {
    clearTimeout(timer.current)
    known.current = reported
    onChangeText?.(reported)
  })

  const change = useSteadyCallback((next: string) => {
    setText(next)
    clearTimeout(timer.current)
    if (next) timer.current = setTimeout(() => report(next), quietTime)
    else report(next)
  })

  useEffect(() => {
    // A report that comes back as the value must not undo what was typed since.
    if (given === known.current) return
    known.current = given
    change(given)
  }, [given, change])

  useEffect(() => () => clearTimeout(timer.current), [])

  return { text, change, reportNow: () => text !== known.current && report(text) }
}

const styles = (theme: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    area: { flex: 1 },
    box: {
      paddingLeft: 0,
      borderRadius: spacings.xxl,
      borderColor: 'transparent',
      backgroundColor: theme.color('dark', 'lighter'),
    },
    text: { paddingStart: edge + scale.vertical(Icon.DIMENSIONS.xxs) + gap },
    strip: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      start: edge,
      end: edge,
      flexDirection: 'row',
      pointerEvents: 'none',
    },
    hint: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', columnGap: gap },
    words: { flexShrink: 1 },
    cancel: { marginLeft: spacings.sm },
  })

export default inject(DSearchField, styles)
