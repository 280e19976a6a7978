/*
 * Draws the block under a term account: its length and interest rate, a bar for the time elapsed,
 * its two dates, and buttons for the operations on offer. Which buttons appear is decided by the
 * caller through two flags, and pressing one just calls back. Colours follow the theme's ink on
 * the gradient unless the props say otherwise.
 */
import dayjs, { type Dayjs } from 'dayjs'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { TermAccount } from '@/api/records/accounts'
import type { MessageId } from '@/i18n/messages'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import ListGroup from '@/ui/lists/ListGroup'
import ProgressBar from '@/ui/progress/ProgressBar'
import { parseDate } from '@/utils/dateUtils'
import { formatDay, rateText } from '@/utils/formatters'
import type { TermOperationType } from './params'

type Props = {
  /**
   * Partial, so the block can be drawn while some of the terms are missing, such as the maturity
   * date.
   */
  data: Partial<TermAccount>
  canReinforce: boolean
  canMobilize: boolean
  reinforceAction: () => void
  mobilizeAction: () => void
  /** For a light background. */
  contrast?: boolean
  /** Buttons in the edition's colour instead of white. */
  disableButtonContrast?: boolean
}

/** A deposit's terms, how much of its time has passed, and what may be done with it. */
export function DTermSubsection({
  data: { paydays, interestRate, constitutionDate, maturityDate },
  canReinforce,
  canMobilize,
  reinforceAction,
  mobilizeAction,
  theme,
  contrast = theme.inkOnGradient === 'dark',
  disableButtonContrast = contrast,
  style,
}: Themed<Props, typeof styles>) {
  const intl = useIntl()
  // With no `contrast` prop, a theme with dark ink on its gradient gives dark text. The buttons
  // follow the same choice unless `disableButtonContrast` is set on its own.
  const color = contrast ? 'dark' : 'white'
  const faint = theme.color('common', 'white', 'secondary')
  const day = (date?: string) => formatDay(date, intl)
  // Counts whole days from the constitution date, and gives both ends of the bar. A deposit made
  // 100 days ago that matures in 300 has a value of 100 and a maximum of 400, so the bar stands at
  // 25%. Without an end date the count is 0.
  const daysUntil = (end?: Dayjs) => end?.diff(parseDate(constitutionDate), 'day') ?? 0

  // The value is also handed to the placeholder, which tells it whether there is something to
  // show. A value of 0 is still printed.
  const figure = (labelId: MessageId, value: string | number | undefined, alignRight = false) => (
    <ListGroup.Item label={intl.formatMessage({ id: labelId })} color={color} alignRight={alignRight}>
      <Text type="bodybold" color={color} placeholder={{ onReady: value, width: 64, color: faint }}>
        {value}
      </Text>
    </ListGroup.Item>
  )
  // The operation's name serves as the test id and as the end of the label's message id, so
  // renaming an operation affects both.
  const button = (operation: TermOperationType, onPress: () => void) => (
    <Button type="outline" testID={operation} contrast={!disableButtonContrast} onPress={onPress} style={style.button}>
      {intl.formatMessage({ id: `accounts.term.${operation}` })}
    </Button>
  )

  return (
    <View testID="termSubsection" style={[style.block, style.parent]}>
      <View style={style.row}>
        {figure('accounts.term.paydays', paydays)}
        {figure('accounts.term.interestrate', rateText(interestRate), true)}
      </View>
      <ProgressBar
        aria-label={intl.formatMessage({ id: 'accounts.term.elapsed' })}
        max={daysUntil(parseDate(maturityDate))}
        value={daysUntil(dayjs())}
        backgroundColor={contrast ? theme.color('white') : faint}
        progressColor={theme.color('success')}
      />
      <View style={style.row}>
        {figure('accounts.term.constitution', day(constitutionDate))}
        {figure('accounts.term.salary', day(maturityDate), true)}
      </View>
      {(canReinforce || canMobilize) && (
        <View style={[style.row, style.buttons]}>
          {canReinforce && button('reinforce', reinforceAction)}
          {canMobilize && button('mobilize', mobilizeAction)}
        </View>
      )}
    </View>
  )
}
DTermSubsection.displayName = 'AccountTermSubsection'

/**
 * `flex: 1` makes two buttons share the row equally and lets a single one fill it.
 */
const styles = () =>
  StyleSheet.create({
    block: { rowGap: spacings.xs, paddingHorizontal: spacings.md, paddingVertical: spacings.sm },
    row: { flexDirection: 'row', justifyContent: 'space-between', columnGap: spacings.xs },
    buttons: { marginTop: spacings.xs },
    button: { flex: 1 },
  })

/**
 * The default export is the one to render: the bare component reads `theme` and `style`, which
 * `inject` supplies.
 */
export default inject(DTermSubsection, styles)
