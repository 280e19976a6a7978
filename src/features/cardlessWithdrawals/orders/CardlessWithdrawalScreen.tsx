import { useCallback, useState } from 'react'
import { useIntl } from 'react-intl'
import type { RecoverWithdrawalBody, WithdrawalOrder } from '@/api/records/cardless'
import AccountWrapper from '@/features/accounts/carousel/AccountWrapper'
import HexagonPattern from '@/icons/HexagonPattern'
import { useIsFocused, useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import ParallaxList from '@/ui/lists/ParallaxList'
import { useChoice } from '@/ui/lists/useChoice'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import { useLoad } from '@/ui/screen/useLoad'
import { getAmounts, getCards, getWithdrawals } from '../actions'
import { getCardlessCards, getOrders, getWithdrawalAmounts } from '../selectors'
import { unavailable } from '../unavailable'
import CardList from './CardList'
import CardlessWithdrawalHeader from './CardlessWithdrawalHeader'
import OrderList, { OrderFilter } from './OrderList'
import OrderModalContainer from './OrderModalContainer'
import OrderRow from './OrderRow'

/** The cards that can withdraw, above the orders of the selected one. */
export default function DCardlessWithdrawalContainer() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const isFocused = useIsFocused()
  const params = useParams<'CardlessWithdrawalContainer'>()
  usePreload('CardlessWithdrawalRequest', 'CardlessWithdrawalCancelationStatus')

  const load = useLoad(() => {
    const cards = dispatch(getCards())
    // Without amounts there is no button for a new withdrawal, but the orders can still be seen.
    dispatch(getAmounts()).catch(() => {})
    return cards
  })
  const cards = useAppSelector(getCardlessCards)
  const amounts = useAppSelector(getWithdrawalAmounts)
  const [cardNumber, choose] = useChoice(load.hasLoaded ? cards.map(({ number }) => number) : [], params.cardNumber)
  const selectedCard = cards.find(({ number }) => number === cardNumber)

  const ordersLoad = useLoad(() => (cardNumber ? dispatch(getWithdrawals(cardNumber)) : undefined), cardNumber)
  const orders = useAppSelector(state => (ordersLoad.hasLoaded ? getOrders(state, cardNumber) : undefined))
  const [showAllWithdrawals, setShowAll] = useState(true)

  const [opened, setOpened] = useState<RecoverWithdrawalBody>()
  const [isModalVisible, setModalVisible] = useState(false)
  const openedOrder = orders?.find(
    ({ requestId }) => opened?.cardNumber === cardNumber && opened?.requestId === requestId,
  )

  const open = useSteadyCallback(({ requestId }: WithdrawalOrder) => {
    if (cardNumber) setOpened({ cardNumber, requestId })
    setModalVisible(true)
  })
  // Under another screen there is no need: the orders are loaded when this one shows again.
  const onExpiration = useSteadyCallback(() => isFocused && ordersLoad.reload())
  const renderOrder = useCallback(
    ({ item }: { item: WithdrawalOrder }) => <OrderRow item={item} onPress={open} onExpiration={onExpiration} />,
    [open, onExpiration],
  )

  const carousel = () =>
    selectedCard && (
      <CardList
        cards={cards}
        selectedCard={selectedCard}
        onCardChange={({ number }) => choose(number)}
        enableWithdrawal={amounts.length > 1}
        onWithdrawalPress={() => navigate('CardlessWithdrawalRequest', { cardNumber: selectedCard.number })}
      />
    )
  const hasOrders = Boolean(orders?.length)

  return (
    <Preloader load={load} empty={!selectedCard && <EmptyState {...unavailable} />} unavailable={unavailable}>
      <AccountWrapper backgroundComponent={<HexagonPattern />}>
        {({ backgroundColor }) => (
          <>
            <CardlessWithdrawalHeader title={intl.formatMessage({ id: 'cardless.header.title' })} />
            <ParallaxList
              scrollViewComponent={OrderList}
              snapToInterval
              scrollViewBackgroundColor={backgroundColor}
              renderForeground={carousel}
              ListHeaderComponent={
                hasOrders && <OrderFilter showAllWithdrawals={showAllWithdrawals} onFilterChange={setShowAll} />
              }
              orders={orders}
              load={ordersLoad}
              showAllWithdrawals={showAllWithdrawals}
              renderItem={renderOrder}
            />
          </>
        )}
      </AccountWrapper>
      {opened && openedOrder && (
        <OrderModalContainer
          key={opened.requestId}
          cardNumber={opened.cardNumber}
          item={openedOrder}
          isOpen={isModalVisible}
          onClose={() => setModalVisible(false)}
        />
      )}
    </Preloader>
  )
}
