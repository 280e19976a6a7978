import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Avatar from '@/ui/base/Avatar'
import Badge from '@/ui/base/Badge'
import Text from '@/ui/base/Text'
import type { Payee } from './types'

type Props = {
  item: Payee
  /** Set by the edition. */
  squared?: boolean
}

/** A payee in a row: its picture, its number and its name. */
export function DPaymentItem({ item: { id, name, image }, squared, style }: Themed<Props, typeof styles>) {
  return (
    <View style={[style.row, style.parent]}>
      <Avatar image={image} letter={name?.[0]} squared={squared} style={squared && style.square} />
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
