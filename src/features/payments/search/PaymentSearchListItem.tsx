import { useAppSelector } from '@/reducers/hooks'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Card from '@/ui/base/Card'
import Text from '@/ui/base/Text'
import PaymentItem from '../PaymentItem'
import type { Payee } from '../types'

type Props = { item: Payee; onPress: () => void }

export function DPaymentSearchListItem({ item, onPress, style }: Themed<Props, typeof styles>) {
  const categories = useAppSelector(state => state.payments.entities.categories)
  const category = categories.find(({ acronym }) => acronym && acronym === item.acronym)

  return (
    <Card touch="opacity" testID={`entity-${item.id}`} onPress={onPress} style={style.box}>
      {category && (
        <Text type="caption" color="dark-light-solid">
          {category.name}
        </Text>
      )}
      <PaymentItem item={item} />
    </Card>
  )
}
DPaymentSearchListItem.displayName = 'Payment.Search.List.Item'

const styles = (theme: Theme) =>
  StyleSheet.create({
    box: { rowGap: spacings.xs, padding: spacings.sm, borderWidth: 1, borderColor: theme.color('dark', 'lighter') },
  })

export default inject(DPaymentSearchListItem, styles)
