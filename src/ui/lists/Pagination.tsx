import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet, scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'

export type PaginationColors = { activeColor?: string; inactiveColor?: string }

type Props = PaginationColors & {
  length: number
  activeIndex: number
  onSelect: (index: number) => void
  /** On a white tab at the bottom edge of its parent. */
  float?: boolean
  contrast?: boolean
}

/** A line for each page of a carousel; pressing one goes there. */
export function DPagination({ length, activeIndex, onSelect, style }: Themed<Props, typeof styles>) {
  const intl = useIntl()
  const pages = Array.from({ length }, (_, index) => index)
  return (
    <View role="tablist" style={style.container}>
      {pages.map(index => (
        <Touchable.Opacity
          key={index}
          role="tab"
          testID={`page${index}`}
          aria-selected={index === activeIndex}
          aria-label={intl.formatMessage({ id: 'app.page' }, { page: index + 1, count: length })}
          debouncePress={false}
          onPress={() => onSelect(index)}
          style={[style.target, { width: minimumTarget }]}
        >
          <View style={[style.line, index === activeIndex && style.active]} />
        </Touchable.Opacity>
      ))}
    </View>
  )
}
DPagination.displayName = 'Carousel.Pagination'

const lineHeight = 3

const styles = (theme: Theme, { float, contrast, activeColor, inactiveColor }: Props) => {
  const onDark = contrast && !float
  const corner = scale.vertical(spacings.sm)
  return StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignSelf: 'center',
      maxWidth: '90%',
      ...(float
        ? {
            position: 'absolute',
            bottom: 0,
            paddingHorizontal: spacings.sm,
            borderTopLeftRadius: corner,
            borderTopRightRadius: corner,
            backgroundColor: theme.color('white'),
            boxShadow: `0 0 8px ${theme.color('dark', 'main', 'tertiary')}`,
          }
        : // The touch targets make up most of the margin around the lines.
          { marginVertical: spacings.md - (minimumTarget - lineHeight) / 2 }),
    },
    target: {
      minHeight: minimumTarget,
      flexShrink: 1,
      justifyContent: 'center',
      paddingHorizontal: spacings.xxs,
    },
    line: {
      height: lineHeight,
      borderRadius: lineHeight,
      backgroundColor:
        inactiveColor ?? (onDark ? theme.color('white', 'main', 'secondary') : theme.color('dark', 'lighter')),
    },
    active: { backgroundColor: activeColor ?? theme.color(onDark ? 'white' : 'primary') },
  })
}

export default inject(DPagination, styles)
