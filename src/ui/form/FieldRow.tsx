import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import FormErrorMessage from './FormErrorMessage'
import type { CommonFieldProps } from './useTextField'

type Props = {
  field: Pick<CommonFieldProps, 'iconLeft' | 'iconRight' | 'error' | 'note' | 'hasErrorLink' | 'onErrorPress'>
  focused: boolean
  iconSize: 'xxs' | 'sm'
  children: ReactNode
}

const errorText = { align: 'left' } as const

/** A text field's input between its icons, with the error or the note under it. */
export default function FieldRow({ field, focused, iconSize, children }: Props) {
  const { iconLeft, iconRight, error, note, hasErrorLink, onErrorPress } = field

  const icon = (name?: string) =>
    name ? <Icon name={name} size={iconSize} color={focused ? 'primary' : 'dark-light'} /> : null
  const indent = (name?: string) => (name ? scale.vertical(Icon.DIMENSIONS[iconSize]) + spacings.xs : 0)

  return (
    <>
      <View style={styles.row}>
        {icon(iconLeft)}
        <View style={styles.middle}>{children}</View>
        {icon(iconRight)}
      </View>
      <View style={[styles.line, { marginLeft: indent(iconLeft), marginRight: indent(iconRight) }]}>
        {/* Holds the line's height at any text size, so that a message moves nothing. */}
        <View aria-hidden style={styles.strut}>
          <Text type="footnote">{'\u00a0'}</Text>
        </View>
        <View style={styles.middle}>
          <FormErrorMessage
            errorMessage={error}
            hasLink={hasErrorLink}
            onErrorPress={onErrorPress}
            textProps={errorText}
          />
          {!error && note ? (
            <Text type="caption" color="dark-light" numberOfLines={0}>
              {note}
            </Text>
          ) : null}
        </View>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  middle: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', marginTop: spacings.xxs },
  strut: { width: 0 },
})
