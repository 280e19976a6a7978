/*
 * Draws one recharge, made or scheduled, as a row of two lines: dates or operation number above,
 * description and amount below. It doesn't ask which kind it was given, but goes by the fields
 * that are present. If the caller passes `actions`, a swipe uncovers a button to delete and one to
 * edit.
 */
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { PrepaidCharge, RechargeSchedule } from '@/api/records/recharges'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Line from '@/ui/base/Line'
import Text from '@/ui/base/Text'
import IconButton from '@/ui/buttons/IconButton'
import FormattedDate from '@/ui/dates/FormattedDate'
import { deleteButton, swipeButtonWidth } from '@/ui/lists/deleteButton'
import Swipeout from '@/ui/lists/Swipeout'
import { rechargesStatus } from '@/utils/businessConstants'
import { capitalizeWord, formatDay, formatListedAmount, listTexts } from '@/utils/formatters'

type Props = {
  /**
   * The optional dates are added to the union so that they can be read from either kind without
   * narrowing it first.
   */
  recharge: (PrepaidCharge | RechargeSchedule) & { chargeDate?: string; startDate?: string; endDate?: string }
  /** Uncovered by a swipe. */
  actions?: { editAction: () => void; deleteAction: () => void }
}

/**
 * The status shows only as the colour of the description. Any status other than applied or refused
 * gets the neutral colour, so a new one still draws.
 */
function colorOf(status: string) {
  if (status === rechargesStatus.APPLIED) return 'success'
  return status === rechargesStatus.REFUSED ? 'warning' : 'dark-light-solid'
}

export default function RechargeListItem({ recharge, actions }: Props) {
  const intl = useIntl()
  const theme = useTheme()
  const { documentNumber, operationNumber, chargeDate, startDate, endDate, description, status, amount } = recharge

  // The date and the amount tell this row's buttons from the same buttons of other rows, as both
  // get this text as `about`.
  const about = listTexts(formatDay(chargeDate ?? startDate, intl), formatListedAmount(amount, intl))
  // Undefined without `actions`, so that the row has no buttons to uncover.
  const buttons = actions && [
    deleteButton(theme, {
      testID: 'deleteRecharge',
      'aria-label': intl.formatMessage({ id: 'cards.schedule.cancel' }),
      about,
      onPress: actions.deleteAction,
    }),
    {
      backgroundColor: theme.color('common', 'white'),
      component: (
        <IconButton
          testID="editRecharge"
          name="edit"
          color="primary"
          size="sm"
          noBackground
          aria-label={intl.formatMessage({ id: 'cards.operations.recharge-schedule' })}
          about={about}
          onPress={actions.editAction}
        />
      ),
    },
  ]

  // The charge date goes before the start date. With an end date, the first line shows both ends
  // of the period; without one, the operation number takes the second place. A recharge with just
  // a `chargeDate` thus shows that date and its number.
  return (
    <Swipeout
      testID={`recharge-${documentNumber}`}
      rightButtons={buttons}
      rightButtonWidth={swipeButtonWidth}
      style={[styles.frame, { borderColor: theme.color('dark', 'lighter') }]}
    >
      <View style={styles.lines}>
        <View style={styles.line}>
          <FormattedDate date={chargeDate ?? startDate} color="dark-light-solid" style={styles.fill} />
          {endDate ? (
            <FormattedDate date={endDate} color="dark-light-solid" />
          ) : (
            <Text type="caption" color="dark-light-solid">
              {operationNumber}
            </Text>
          )}
        </View>
        <Line
          beside={
            <>
              <Text type="headline">{formatListedAmount(amount, intl)}</Text>
              <CurrencyBadge label={recharge.currency} />
            </>
          }
        >
          <Text type="callout" color={colorOf(status)}>
            {capitalizeWord(description)}
          </Text>
        </Line>
      </View>
    </Swipeout>
  )
}

/**
 * `fill` gives the first date all the free width of its line, which pushes the end date or the
 * number to the right edge.
 */
const styles = StyleSheet.create({
  frame: { borderBottomWidth: 1 },
  lines: { rowGap: spacings.xs, paddingVertical: spacings.sm, paddingHorizontal: spacings.md },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
  fill: { flex: 1 },
})
