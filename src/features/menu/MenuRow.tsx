import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import Touchable from '@/ui/base/Touchable'
import { StateBadge } from './StateBadge'
import type { DrawerRow } from './selectors'

type Props = DrawerRow & { onPress: () => void }

export function DMenuRow({ entry, isSelected, isExpanded, onPress, style }: Themed<Props, typeof styles>) {
  const isFolder = Boolean(entry.items)
  const isCurrent = isSelected && !isFolder
  const isSoon = entry.state === 'soon'

  return (
    <Touchable.Highlight
      testID={`menu-${entry.id}`}
      aria-expanded={isExpanded}
      aria-current={isCurrent ? 'page' : undefined}
      disabled={isSoon}
      debouncePress={!isFolder}
      onPress={onPress}
      style={[style.row, isCurrent && style.current]}
    >
      <Text
        type={isExpanded ? 'bodybold' : 'callout'}
        color={isCurrent ? 'primary' : 'dark'}
        numberOfLines={2}
        style={[style.title, isSoon && style.dimmed]}
      >
        {entry.title}
      </Text>
      <StateBadge state={entry.state} />
      {isFolder && (
        <Icon
          name={isExpanded ? 'chevron-up' : 'chevron-down'}
          size="xxs"
          color={isExpanded ? 'primary' : 'dark-light'}
          style={style.chevron}
        />
      )}
    </Touchable.Highlight>
  )
}
DMenuRow.displayName = 'Menu.Item'

const HEIGHT = spacings.xxl

const styles = (theme: Theme, { folderId }: Props) =>
  StyleSheet.create({
    row: {
      minHeight: HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacings.xs,
      paddingLeft: folderId ? spacings.lg + spacings.xxs : spacings.sm + spacings.xxs,
      paddingRight: spacings.md,
      borderLeftWidth: spacings.xxs,
      borderLeftColor: 'transparent',
      outlineOffset: -2,
    },
    current: { borderLeftColor: theme.color('primary'), backgroundColor: theme.color('primary', 'lightest') },
    title: { flexShrink: 1 },
    dimmed: { opacity: 0.5 },
    chevron: { marginLeft: 'auto' },
  })

export default Object.assign(inject(DMenuRow, styles), { HEIGHT })
