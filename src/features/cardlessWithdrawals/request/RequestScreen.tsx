import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { CardlessCard, WithdrawalAmount } from '@/api/records/cardless'
import { useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Banner from '@/ui/base/Banner'
import CurrencyBadge from '@/ui/base/CurrencyBadge'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import Fields from '@/ui/form/Fields'
import FormGroup from '@/ui/form/FormGroup'
import Picker from '@/ui/form/Picker'
import ScrollView from '@/ui/form/ScrollView'
import { useChoice } from '@/ui/lists/useChoice'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import ProgressHeader from '@/ui/screen/ProgressHeader'
import { useAttempt } from '@/ui/screen/useAttempt'
import { useLoadOnce } from '@/ui/screen/useLoad'
import { formatAmount } from '@/utils/formatters'
import { getCards, submitWithdrawal } from '../actions'
import CardlessWithdrawalCard from '../CardlessWithdrawalCard'
import { restartAt } from '../restartAt'
import { getCardlessCards, getWithdrawalAmounts } from '../selectors'
import { unavailable } from '../unavailable'
import SecretCodeDialog from './SecretCodeDialog'

export default function DCardlessWithdrawalRequestContainer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const { cardNumber } = useParams<'CardlessWithdrawalRequest'>()
  usePreload('CardlessWithdrawalStatus')

  // An earlier withdrawal may have changed the balance, which goes out with the order.
  const load = useLoadOnce(() => dispatch(getCards()))
  const card = useAppSelector(getCardlessCards).find(({ number }) => number === cardNumber)

  const amounts = useAppSelector(getWithdrawalAmounts)
  const [amountId, choose] = useChoice(
    amounts.map(({ id }) => id),
    amounts.find(({ isDefault }) => isDefault)?.id,
  )
  const chosen = amounts.find(({ id }) => id === amountId)
  const [showAlert, setShowAlert] = useState(false)

  function submit({ balance, currency }: CardlessCard, { id, amount }: WithdrawalAmount, secretCode: string) {
    setShowAlert(false)
    const order = { phoneToNotify: '', amountId: id, amount, cardNumber, balance, currency }
    const status = { routeName: 'CardlessWithdrawalStatus', params: order } as const
    attempt(dispatch(submitWithdrawal({ ...order, secretCode }, { status })))
  }

  const label = intl.formatMessage({ id: 'cardless.withdrawalAmount' })
  return (
    <Preloader load={load} empty={!card && <EmptyState {...unavailable} />} unavailable={unavailable}>
      <ProgressHeader
        title={intl.formatMessage({ id: 'cardless.request.title' })}
        step={1}
        maxSteps={2}
        onPressBack={() => dispatch(restartAt(cardNumber))}
      />
      <ScrollView
        submitTestID="continue"
        buttonLabel={intl.formatMessage({ id: 'app.continue' })}
        disableSubmit={!card || !chosen}
        onSubmit={() => setShowAlert(true)}
      >
        <Banner style={styles.banner}>
          {card && <CardlessWithdrawalCard card={card} headerTextColor="dark-light-solid" />}
          <Text type="bodybold" align="right">
            {formatAmount(card?.balance, intl)}
          </Text>
        </Banner>
        <Fields>
          <FormGroup last label={label}>
            <View style={styles.row}>
              <Picker
                testID="cardlessWithdrawal"
                label={label}
                data={amounts.map(({ id, amount }) => ({ label: String(amount), value: id }))}
                value={amountId}
                onValueChange={choose}
              >
                <Button.SelectLink testID="select">{formatAmount(chosen?.amount, intl)}</Button.SelectLink>
              </Picker>
              <CurrencyBadge label={card?.currency?.toUpperCase()} />
            </View>
          </FormGroup>
        </Fields>
      </ScrollView>
      <SecretCodeDialog
        isVisible={showAlert}
        onAccept={secretCode => card && chosen && submit(card, chosen, secretCode)}
        onDismiss={() => setShowAlert(false)}
      />
    </Preloader>
  )
}

const styles = StyleSheet.create({
  banner: { rowGap: spacings.xs, paddingHorizontal: '12%', paddingBottom: spacings.sm },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
