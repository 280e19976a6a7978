/*
 * Lets the dates and the period of a scheduled recharge be changed, as the first of two steps. The
 * card and the recharge come from the route's params, while the periods on offer are loaded once
 * and read from the store. On a press, `getSchedule` hands over what was chosen, and `order`
 * dispatches it together with the recharge's unchanged amount and description, naming the summary
 * screen as the next step.
 */
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Banner from '@/ui/base/Banner'
import Button from '@/ui/buttons/Button'
import { todayAtEarliest } from '@/ui/dates/days'
import SchedulePeriod from '@/ui/dates/SchedulePeriod'
import type { Schedule } from '@/ui/dates/schedule'
import Preloader from '@/ui/screen/Preloader'
import ProgressHeader from '@/ui/screen/ProgressHeader'
import { useLoadOnce } from '@/ui/screen/useLoad'
import { type DateValue, dayText, parseDate } from '@/utils/dateUtils'
import { editScheduledRecharge, getCardPeriods } from '../actions'
import CardBanner from '../operations/CardBanner'
import OperationRows from '../operations/OperationRows'
import { orderRoutes } from '../operations/operationRoutes'
import { useAccountInformation } from './chargeInformation'
import RechargeListItem from './RechargeListItem'

/** The calendars know days only, and the order sends what they hold. */
function dayOf(date: DateValue) {
  // A date that can't be parsed is passed on as the empty result it gave, so callers have to allow
  // for it, as the start date does with `??`.
  const parsed = parseDate(date)
  return parsed && dayText(parsed)
}

export default function DCardsRechargesEditSchedule() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { goBack } = useNavigation()
  const { card, recharge } = useParams<'CardsRechargesEditSchedule'>()
  const periods = useAppSelector(state => state.cards.periods)
  const load = useLoadOnce(() => dispatch(getCardPeriods('update')))
  // The account in the card's details goes first, and the recharge's own is used if that is
  // missing or empty. With neither, the button is disabled and `order` returns before it sends
  // anything.
  const accountNumber = card.details?.accountNumber || recharge.originAccount
  const accountInformation = useAccountInformation(accountNumber)
  usePreload('CardsRechargesEditScheduleSummary')

  function order({ periodId, periodicity, startDate, endDate }: Schedule) {
    if (!accountNumber) return
    // `periodId` is sent as `recurringFrequency`, the same field that fills the chooser when the
    // screen opens. `periodicity` goes along because the summary shows it.
    const body = {
      operationNumber: recharge.operationNumber,
      sequenceNumber: recharge.sequenceNumber,
      accountNumber,
      amount: recharge.amount,
      periodicity,
      initialDate: startDate,
      finalDate: endDate,
      description: recharge.description,
      observations: null,
      recurringFrequency: periodId,
    }
    // The summary gets the same body that is sent, so its rows can't differ from the order. A
    // field renamed here has to be renamed there too.
    const summary = { routeName: 'CardsRechargesEditScheduleSummary', params: { ...body, card } } as const
    dispatch(editScheduledRecharge(card.number, body, orderRoutes(card, 'recharge-schedule', summary)))
  }

  const title = intl.formatMessage({ id: 'cards.operations.recharge-schedule' })
  // Without any periods, a row for the periodicity with no value stands above the chooser, which
  // is drawn either way.
  return (
    <Preloader load={load}>
      <ProgressHeader title={title} step={1} maxSteps={2} onPressBack={goBack} />
      <CardBanner card={card} />
      <RechargeListItem recharge={recharge} />
      {periods.length === 0 && (
        <Banner>
          <OperationRows rows={[[{ labelId: 'cards.schedule.periodicity' }]]} />
        </Banner>
      )}
      <View style={styles.chooser}>
        <SchedulePeriod
          periods={periods}
          schedule={{
            periodId: recharge.recurringFrequency,
            startDate: todayAtEarliest(dayOf(recharge.startDate) ?? ''),
            endDate: dayOf(recharge.endDate),
          }}
          renderButton={getSchedule => (
            <Button
              type="light"
              testID="submit"
              disabled={!accountNumber}
              onPress={() => order(getSchedule())}
              style={styles.button}
            >
              {intl.formatMessage({ id: 'app.continue' })}
            </Button>
          )}
        >
          <View style={styles.account}>
            <OperationRows rows={[accountInformation]} />
          </View>
        </SchedulePeriod>
      </View>
    </Preloader>
  )
}

/**
 * The chooser's side padding is `md` less `sm` because the button adds a margin of `sm`: together
 * they come to `md`.
 */
const styles = StyleSheet.create({
  chooser: { flex: 1, paddingTop: spacings.sm, paddingHorizontal: spacings.md - spacings.sm },
  account: { marginBottom: spacings.xs },
  button: { margin: spacings.sm, marginBottom: spacings.md },
})
