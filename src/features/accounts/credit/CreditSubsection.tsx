/*
 * Lays the figures of a credit out in two columns, amounts at the left and terms at the right.
 * Both lists are built as plain data first and then pass through the same `column` function, which
 * fills in the dash, the text type and the ink. A value left undefined is what becomes a dash, so
 * the formatting helpers decide what counts as unknown.
 */
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { CreditAccount } from '@/api/records/accounts'
import type { MessageId } from '@/i18n/messages'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Badge from '@/ui/base/Badge'
import Text, { type TextProps } from '@/ui/base/Text'
import ListGroup from '@/ui/lists/ListGroup'
import { formatAmount, formatDay, rateText } from '@/utils/formatters'

type Props = {
  data: Partial<CreditAccount>
  /** For a light background. */
  contrast?: boolean
}

/**
 * Without a `value` the figure is drawn as '-', and without a `type` as 'footnote'.
 */
type Figure = Pick<TextProps, 'type'> & { labelId: MessageId; value?: string; isWarning?: boolean }

/** What was borrowed and paid back, and the terms. */
export function DCreditSubsection({ data, contrast, style, theme }: Themed<Props, typeof styles>) {
  const intl = useIntl()
  // With `contrast` the ink is dark whatever the theme says.
  const ink = contrast ? 'dark' : theme.inkOnGradient
  // A missing amount counts as 0, and so does '', since Number('') is 0. These give undefined,
  // which later shows as a dash, while '43.5' is formatted as an amount.
  const unlessZero = (amount: number | string = 0) => (Number(amount) ? formatAmount(amount, intl) : undefined)
  const day = (date?: string) => formatDay(date, intl)
  // Worked out once because both the value and the warning hang on it: the badge is drawn only
  // around a real amount, never around a dash.
  const irregular = unlessZero(data.irregularCapital)

  // The solicited amount skips `unlessZero`, so a 0 there reads as 0.00 and not as a dash.
  const amounts: Figure[] = [
    {
      labelId: 'accounts.credit.solicitedAmount',
      value: formatAmount(data.solicitedAmount, intl),
      type: 'bodybold',
    },
    { labelId: 'accounts.credit.amortizedCapital', value: unlessZero(data.amortizedCapital) },
    { labelId: 'accounts.credit.irregularCapital', value: irregular, isWarning: Boolean(irregular) },
  ]
  const terms: Figure[] = [
    { labelId: 'accounts.credit.startDate', value: day(data.startDate) },
    { labelId: 'accounts.credit.maturityDate', value: day(data.maturityDate) },
    { labelId: 'accounts.credit.interestRate', value: rateText(data.interestRate) },
  ]

  // The label's id is also the React key, so an id may stand only once in a column. The default
  // dash replaces undefined only; an empty text would be drawn as it is.
  const column = (figures: Figure[], alignRight: boolean) => (
    <View style={style.column}>
      {figures.map(({ labelId, value = '-', type = 'footnote', isWarning }) => (
        <ListGroup.Item key={labelId} label={intl.formatMessage({ id: labelId })} color={ink} alignRight={alignRight}>
          {isWarning ? (
            // Orange can't be read on most gradients.
            <Badge fill color="white" label={value} textProps={{ type, color: 'warning' }} />
          ) : (
            <Text type={type} color={ink}>
              {value}
            </Text>
          )}
        </ListGroup.Item>
      ))}
    </View>
  )

  return (
    <View testID="creditSubsection" style={[style.block, style.parent]}>
      {column(amounts, false)}
      {column(terms, true)}
    </View>
  )
}
DCreditSubsection.displayName = 'CreditSubsection'

/**
 * Both columns may grow and shrink, so they share the width of the row, and a long value narrows
 * its column instead of pushing the other one out.
 */
const styles = () =>
  StyleSheet.create({
    block: {
      flexDirection: 'row',
      columnGap: spacings.xs,
      paddingHorizontal: spacings.md,
      paddingVertical: spacings.sm,
    },
    column: { flexGrow: 1, flexShrink: 1, justifyContent: 'space-between', rowGap: spacings.xs },
  })

export default inject(DCreditSubsection, styles)
