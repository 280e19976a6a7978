/*
 * Shows a picture in a round or slightly rounded frame, or a capital letter where there is none to
 * show. The frame and the picture take their side from the same size entry, which also sets the
 * type of the letter.
 */
import { useState } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Text, { type TextProps } from './Text'

/**
 * `side` is in units of the reference screen and is stretched in `styles`.
 */
const sizes = {
  sm: { side: 32, type: 'body' },
  ml: { side: 32, type: 'body' },
  md: { side: 64, type: 'title' },
  lg: { side: 128, type: 'largetitle' },
} as const

export type AvatarSize = keyof typeof sizes

type Props = {
  /** An address or a packaged picture. */
  image?: string | ImageSourcePropType
  size?: AvatarSize
  /** Stands in where there is no picture, or it cannot be loaded. */
  letter?: string
  squared?: boolean
  textProps?: Partial<TextProps>
}

export function DAvatar({ image, size = 'sm', letter = '', textProps, style }: Themed<Props, typeof styles>) {
  // Keeps the picture that failed rather than a flag, so that another `image` is tried at once.
  // The comparison is by identity: an equal source object made anew counts as another picture.
  const [broken, setBroken] = useState<Props['image']>()
  return (
    <View style={[style.frame, style.parent]}>
      {image && image !== broken ? (
        <Image
          testID="avatarImage"
          source={typeof image === 'string' ? { uri: image } : image}
          onError={() => setBroken(image)}
          style={style.image}
        />
      ) : (
        <Text type={sizes[size].type} {...textProps}>
          {letter.toUpperCase()}
        </Text>
      )}
    </View>
  )
}
DAvatar.displayName = 'Avatar'

const styles = (theme: Theme, { size = 'sm', squared }: Props) => {
  // One factor serves both directions, or the circle would become an oval. At a vertical factor of
  // 1.5, `sm` has a side of 48 and a radius of 24.
  const side = scale.vertical(sizes[size].side)
  return StyleSheet.create({
    frame: {
      width: side,
      height: side,
      borderRadius: squared ? scale.vertical(spacings.xxs) : side / 2,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      backgroundColor: theme.color('dark', 'lightest'),
    },
    image: { width: side, height: side },
  })
}

export default inject(DAvatar, styles)
