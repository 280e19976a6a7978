import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Card from '@/ui/base/Card'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import SimpleList, { type SimpleListProps } from './SimpleList'

type ItemProps = {
  title: string
  onPress: () => void
  testID: string
  isLast?: boolean
  disabled?: boolean
  isSubOption?: boolean
}

export function DOptionsListItem({
  title,
  onPress,
  testID,
  isLast,
  disabled,
  isSubOption,
  style,
}: Themed<ItemProps, typeof styles>) {
  return (
    <Card
      type={isLast ? 'bordered-last' : 'bordered'}
      touch={disabled ? 'simple' : 'opacity'}
      onPress={onPress}
      testID={testID}
    >
      <View style={[style.row, style.parent]}>
        <Text
          type={isSubOption ? 'callout' : 'body'}
          color={disabled ? 'dark-light' : 'dark'}
          numberOfLines={2}
          style={style.title}
        >
          {title}
        </Text>
        <Icon name="chevron-right" size="sm" color="dark-light" />
      </View>
    </Card>
  )
}
DOptionsListItem.displayName = 'List.Options.Item'

const styles = (_: Theme, { isSubOption }: ItemProps) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: spacings.xs,
      paddingHorizontal: spacings.md,
      paddingVertical: isSubOption ? spacings.sm : spacings.md,
    },
    title: { flex: 1 },
  })

/** A menu with one option in each row. */
function OptionsList<Option>(props: SimpleListProps<Option>) {
  return <SimpleList alwaysBounceVertical={false} {...props} />
}

export default Object.assign(OptionsList, { displayName: 'List.Options', Item: inject(DOptionsListItem, styles) })
