/*
 * Shows what stands below a result: sections that open, the warnings of an error, or rows of
 * labels and values. The form of `details` is checked first and the status second, so sections are
 * shown whatever the status is. Otherwise the list is split by type, strings being warnings and
 * records being rows, and anything else, such as a `null`, drops out.
 */
import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Announcement from '@/ui/base/Announcement'
import Text from '@/ui/base/Text'
import Accordion, { type AccordionProps } from '@/ui/lists/Accordion'
import ListGroup from '@/ui/lists/ListGroup'
import type { Status } from '@/utils/constants'
import { isRecord } from '@/utils/isRecord'

export type DetailRow = { label: string; value: ReactNode }

type Props<Section> = { status: Status; style?: StyleProp<ViewStyle> } & (
  | {
      collapsible?: boolean
      /** The warnings of an error, or the rows of a result. They never collapse. */
      details?: readonly (string | DetailRow)[]
    }
  | { collapsible: true; details: AccordionProps<Section> }
)

// The bank's list of warnings may hold a null.
const isRow = (detail: string | DetailRow): detail is DetailRow => isRecord(detail)

export default function StatusDetails<Section>(props: Props<Section>) {
  const { status, details = [], style } = props
  if ('sections' in details) {
    return (
      <ScrollView bounces={false} style={[styles.shrinks, style]}>
        <Accordion {...details} />
      </ScrollView>
    )
  }
  // Strings count just for an error. With "success", a list of one string and one row shows the
  // row alone.
  const warnings = details.filter(detail => typeof detail === 'string')
  // An error without texts falls through to the rows, so an empty list gives no titled block with
  // nothing in it.
  if (status === 'error' && warnings.length > 0) return <Warnings texts={warnings} style={style} />
  return <Rows rows={details.filter(isRow)} style={style} />
}

/**
 * The texts go to `says` as a list as well as on screen, so they are announced without the title.
 */
function Warnings({ texts, style }: { texts: string[]; style: StyleProp<ViewStyle> }) {
  const intl = useIntl()
  const theme = useTheme()
  return (
    <Announcement
      role="status"
      says={texts}
      style={[styles.shrinks, styles.warnings, { backgroundColor: theme.color('dark', 'lightest') }, style]}
    >
      <Text type="caption" color="dark-light-solid">
        {intl.formatMessage({ id: 'transaction.status.details.title' }).toUpperCase()}
      </Text>
      <ScrollView bounces={false} contentContainerStyle={styles.lines}>
        {texts.map((text, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the bank may say the same thing twice
          <Text key={index} type="caption" numberOfLines={0}>
            {text}
          </Text>
        ))}
      </ScrollView>
    </Announcement>
  )
}

/**
 * The scroll view can take the keyboard's focus when there are rows, so that a long list can be
 * scrolled without a pointer. When empty it is no tab stop and has no top border.
 */
function Rows({ rows, style }: { rows: DetailRow[]; style: StyleProp<ViewStyle> }) {
  const theme = useTheme()
  return (
    <ScrollView bounces={false} tabIndex={rows.length > 0 ? 0 : undefined} style={[styles.shrinks, style]}>
      <ListGroup
        row
        items={rows}
        style={rows.length > 0 && { borderTopWidth: 1, borderColor: theme.color('dark', 'lighter') }}
        renderItem={({ label, value }) => (
          <ListGroup.Item row label={label}>
            <Text type="callout" align="right" numberOfLines={0} style={styles.value}>
              {value}
            </Text>
          </ListGroup.Item>
        )}
      />
    </ScrollView>
  )
}

/**
 * `shrinks` keeps a block as high as its content until space runs out. Then it gives way and its
 * content scrolls, instead of pushing the action bar off the screen.
 */
const styles = StyleSheet.create({
  shrinks: { flexGrow: 0, flexShrink: 1 },
  warnings: { rowGap: spacings.sm, padding: spacings.sm, borderRadius: spacings.xs },
  lines: { rowGap: spacings.xs },
  // Else a browser doesn't break a long number.
  value: { maxWidth: '100%' },
})
