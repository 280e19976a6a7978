import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Avatar from '@/ui/base/Avatar'
import Badge from '@/ui/base/Badge'
import Text from '@/ui/base/Text'

/** An entity, or a number that no listed entity has. */
export type Payee = { id: string; name?: string; image?: string }

type Props = {
  item: Payee
  defaultImage?: string
  /** Set by the edition. */
  squared?: boolean
}

/** An entity in a row: its picture, its number and its name. */
export function DPaymentItem({
  item: { id, name, image },
  defaultImage,
  squared,
  style,
}: Themed<Props, typeof styles>) {
  return (
    <View style={[style.row, style.parent]}>
      <Avatar image={image || defaultImage} letter={name?.[0]} squared={squared} style={squared && style.square} />
      {id ? <Badge label={id} color="dark-light" pill /> : null}
      {name ? (
        <Text type="callout" numberOfLines={2} style={style.name}>
          {name}
        </Text>
      ) : null}
    </View>
  )
}
DPaymentItem.displayName = 'Payment.Item'

const styles = (theme: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
    square: { borderWidth: 1, borderColor: theme.color('dark', 'lighter') },
    name: { flexShrink: 1 },
  })

export default inject(DPaymentItem, styles)
