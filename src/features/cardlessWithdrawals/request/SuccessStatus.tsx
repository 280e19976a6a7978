import { useEffect, useEffectEvent } from 'react'
import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import { Permissions } from '@/api/Permissions'
import ReceiptButton from '@/features/orders/transaction/status/ReceiptButton'
import StatusActionBar from '@/features/orders/transaction/status/StatusActionBar'
import StatusHeader from '@/features/orders/transaction/status/StatusHeader'
import { useParams } from '@/navigation/hooks'
import { notifications } from '@/platform/notifications'
import { steadyClock } from '@/platform/steadyClock'
import { useAppSelector } from '@/reducers/hooks'
import { getSessionProfile } from '@/reducers/profiles/selectors'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import FeatureToggle from '@/ui/base/FeatureToggle'
import Text from '@/ui/base/Text'
import TextGroup from '@/ui/form/TextGroup'
import { parseInstant } from '@/utils/dateUtils'
import { spacingMask } from '@/utils/formatters'
import AmountAndCurrency from '../AmountAndCurrency'
import CardlessWithdrawalCode from '../CardlessWithdrawalCode'
import { expiryNotificationId } from '../expiryNotification'
import { getCardlessCard, getClockOffset } from '../selectors'

const hourAndMinute = { hour: 'numeric', minute: 'numeric' } as const

export function DCardlessWithdrawalSuccessStatus({
  onPressBack,
  style,
}: Themed<{ onPressBack: () => void }, typeof styles>) {
  const intl = useIntl()
  const { cardNumber, requestId, amount, currency, expirationDate, oneTimeCode, report } =
    useParams<'CardlessWithdrawalStatus'>()
  const clockOffset = useAppSelector(getClockOffset)
  const card = useAppSelector(state => getCardlessCard(state, cardNumber))
  const customer = useAppSelector(getSessionProfile)
  const expiry = parseInstant(expirationDate)?.toDate()

  const setNotification = useEffectEvent(() => {
    // A notification outlives a session that ends without a logout, and who isn't saved here leaves nothing behind.
    if (!expiry || !card || !customer || customer.isGuest) return
    notifications.schedule({
      id: expiryNotificationId(cardNumber, requestId),
      owner: customer.userId,
      kind: 'withdrawals',
      title: intl.formatMessage({ id: 'cardless.header.title' }),
      message: intl.formatMessage(
        { id: 'cardless.notification.message' },
        { number: spacingMask(card.permanentAccountNumber, 4).trim() },
      ),
      // The phone goes by its own clock, whatever that shows by now.
      date: new Date(Date.now() + expiry.getTime() - clockOffset - steadyClock.now()),
    })
  })
  useEffect(() => setNotification(), [])

  return (
    <>
      <StatusHeader
        status="success"
        testIDLeft="back"
        titleLeft={intl.formatMessage({ id: 'cardless.newWithdrawal' })}
        actionLeft={onPressBack}
      />
      <ScrollView bounces={false} contentContainerStyle={style.body}>
        {/* By the phone's clock, wherever it is by now: a formatter that is kept has the zone in which it was made. */}
        {expiry && (
          <TextGroup
            last
            label={intl.formatMessage({ id: 'cardless.expiration' })}
            value={`${expiry.toLocaleDateString(intl.locale)} ${expiry.toLocaleTimeString(intl.locale, hourAndMinute)}`}
            type="headline"
          />
        )}
        <AmountAndCurrency amount={amount} currency={currency} />
        {oneTimeCode ? <CardlessWithdrawalCode code={oneTimeCode} /> : null}
        <FeatureToggle>
          <Text type="captionsmall" align="center" numberOfLines={0}>
            {intl.formatMessage({ id: 'cardless.success.disclaimer' }).toUpperCase()}
          </Text>
        </FeatureToggle>
      </ScrollView>
      <View style={style.actions}>
        <StatusActionBar>
          <ReceiptButton
            link={report}
            fileName={intl.formatMessage({ id: 'cardless.withdraw' })}
            permissions={[Permissions.ReportCardlessWithdrawal]}
          />
        </StatusActionBar>
      </View>
    </>
  )
}
DCardlessWithdrawalSuccessStatus.displayName = 'CardlessWithdrawal.SuccessStatus'

const styles = () =>
  StyleSheet.create({
    body: { rowGap: spacings.md, padding: spacings.md },
    actions: { paddingBottom: spacings.md },
  })

export default inject(DCardlessWithdrawalSuccessStatus, styles)
