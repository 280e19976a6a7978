/*
 * Shows the operations open to a card as a menu under its banner, and leads from a pressed row to
 * the operation's first screen. The same filtered list feeds both the rows and the preloading, so
 * each screen that the menu can open is asked for ahead.
 */
import { useIntl } from 'react-intl'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import OptionsList from '@/ui/lists/OptionsList'
import BackHeader from '@/ui/screen/BackHeader'
import { useAvailableOperations } from '../details/useAvailableOperations'
import CardBanner from './CardBanner'
import { hasFirstRoute, operationRoutes } from './operationRoutes'

export default function DCardsOperations() {
  const intl = useIntl()
  const { navigate } = useNavigation()
  const { card, cardType, currency } = useParams<'CardsOperations'>()
  const operations = useAvailableOperations(card, cardType)
  const rows = operations.filter(hasFirstRoute)
  // `recharge-schedule` isn't a key of `operationRoutes` and so never becomes a row. It has to be
  // looked up in the unfiltered list, and travels on as a flag instead.
  const hasScheduleOperation = operations.includes('recharge-schedule')
  usePreload(...rows.map(operation => operationRoutes[operation]), 'CardsStatus')

  return (
    <>
      <BackHeader titleId="cards.details.options" />
      <CardBanner card={card} />
      <OptionsList
        data={rows}
        renderItem={(operation, isLast) => (
          <OptionsList.Item
            key={operation}
            testID={operation}
            title={intl.formatMessage({ id: `cards.${operation}` })}
            isSubOption
            isLast={isLast}
            onPress={() =>
              navigate(operationRoutes[operation], { card, cardType, hasScheduleOperation, currency, operation })
            }
          />
        )}
      />
    </>
  )
}
