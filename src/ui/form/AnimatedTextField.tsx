import { useState } from 'react'
import { Animated, PixelRatio, View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import { minimumTarget } from '@/ui/base/Touchable'
import { between, useProgress } from '@/ui/base/useProgress'
import FieldRow from './FieldRow'
import Input from './Input'
import { type CommonFieldProps, useTextField } from './useTextField'

export type AnimatedTextFieldProps = CommonFieldProps & {
  /** Once raised, the label stays up when the empty field loses the focus. */
  lockLabel?: boolean
}

const labelGrowth = 1.6
const raisedScale = 0.8

/** An underlined input whose label rests inside it and rises to make room for the text. */
export function DAnimatedTextField(props: Themed<AnimatedTextFieldProps, typeof styles>) {
  const { label, lockLabel, theme, style } = props
  const { input, focused, filled } = useTextField({ ...props, reportsEmptiedValue: true })
  const [wasRaised, setWasRaised] = useState(false)
  const raised = focused || filled || Boolean(lockLabel && wasRaised)
  if (raised && !wasRaised) setWasRaised(true)
  const progress = useProgress(raised, 300)

  const growth = Math.min(Math.max(1, PixelRatio.getFontScale()), labelGrowth)
  const [labelHeight, setLabelHeight] = useState(0)
  // Half of what its further lines take. The label rises and shrinks about its middle.
  const more = (raisedScale * Math.max(0, labelHeight - 1.2 * growth * theme.textSetting('xs').fontSize)) / 2
  const lift = scale.vertical(spacings.sm) * growth + more
  const transform = [{ translateY: between(progress, 0, -lift) }, { scale: between(progress, 1, raisedScale) }]

  return (
    <View style={[{ paddingTop: lift + more }, style.parent]}>
      <FieldRow field={props} focused={focused} iconSize="xxs">
        {/* A placeholder would show through the resting label. */}
        <Input {...input} textInputProps={{ ...input.textInputProps, ...(label && !raised && { placeholder: '' }) }} />
        {label ? (
          <Animated.View aria-hidden style={[style.label, { transform }]}>
            <View onLayout={({ nativeEvent }) => setLabelHeight(nativeEvent.layout.height)}>
              <Text maxGrowth={labelGrowth} type="caption" color="dark-light-solid" numberOfLines={2}>
                {label.toUpperCase()}
              </Text>
            </View>
          </Animated.View>
        ) : null}
      </FieldRow>
    </View>
  )
}
DAnimatedTextField.displayName = 'AnimatedTextField'

const styles = () =>
  StyleSheet.create({
    label: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      minHeight: minimumTarget,
      justifyContent: 'center',
      transformOrigin: 'left',
      pointerEvents: 'none',
    },
  })

export default inject(DAnimatedTextField, styles)
