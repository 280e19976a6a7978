import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import type { ApiError } from '@/api/apiError'
import { useMayOpen } from '@/features/access/session/rights'
import { setSelectedAccount } from '@/features/accounts/types'
import { textsOf } from '@/i18n/errorMessages'
import { navigateTo, reset } from '@/navigation/actions'
import { useAnyParams } from '@/navigation/hooks'
import type { RouteDescriptor, RouteName } from '@/navigation/routes'
import type { StatusParams } from '@/reducers/confirmations'
import { useAppDispatch } from '@/reducers/hooks'
import type { AccordionProps } from '@/ui/lists/Accordion'
import type { Status } from '@/utils/constants'
import ReceiptButton, { type Receipt } from './status/ReceiptButton'
import StatusActionBar from './status/StatusActionBar'
import StatusDetails, { type DetailRow } from './status/StatusDetails'
import StatusHeader from './status/StatusHeader'
import StatusResult from './status/StatusResult'
import StatusWrapper from './status/StatusWrapper'

type Props<Section> = {
  /** Names the operation: the result adds how it ended. */
  message: string
  /** In place of the result's two lines, unless the outcome is unknown. */
  messageComponent?: ReactNode
  /** In place of the route's, where the reply's entries say more than the reply: all of a batch may have failed. */
  resultStatus?: Status
  /** Rows, of which those without a value are left out, or sections that open. A failure shows its warnings instead. */
  details?: readonly DetailRow[] | AccordionProps<Section>
  /** Leaves the flow so that it starts empty the next time, as a `reset` of its stack does. */
  wayOut: { title: string; onPress: () => void; position?: 'left' | 'right' }
  /**
   * A second way, at the other side: out of the flow, and then on to this route, if the customer may open it. What was
   * left there before doesn't show.
   */
  onward?: { title: string; to: RouteDescriptor<Exclude<RouteName, 'OrderAccounts'>> }
  /** In its place: the number of the current account that paid, to whose movements the second way leads. */
  paidFrom?: string
  /** Offers the document behind the reply's `report` link. */
  receipt?: Receipt
  /** Further buttons beside the receipt's. */
  actions?: ReactNode
  /** Stands below the details. */
  children?: ReactNode
}

/** Why an order failed. Of an unknown outcome the result itself tells. */
export const warningsOf = (error?: ApiError, tell = textsOf) => (error && !error.unknownOutcome ? tell(error) : [])

const hasValue = ({ value }: DetailRow) => value === 0 || Boolean(value)

/** How an order ended, as its route's parameters tell it. A failure shows no details, receipt or actions. */
export default function StatusScreen<Section>(props: Props<Section>) {
  const { message, messageComponent, resultStatus, details = [], wayOut, paidFrom, receipt, actions, children } = props
  const intl = useIntl()
  const offered = paidFrom
    ? {
        title: intl.formatMessage({ id: 'transfers.status.showMovements' }),
        to: { routeName: 'OrderAccounts' } as const,
      }
    : props.onward
  const mayGoOnward = useMayOpen(offered?.to.routeName)
  const onward = mayGoOnward ? offered : undefined
  const { status = 'error', error, report } = useAnyParams<StatusParams>()
  const dispatch = useAppDispatch()
  const hasFailed = status === 'error'

  function goOnward() {
    wayOut.onPress()
    if (!onward) return
    if (paidFrom) dispatch(setSelectedAccount(paidFrom, 'current'))
    dispatch(reset(onward.to.routeName))
    dispatch(navigateTo(onward.to))
  }

  const ways =
    wayOut.position === 'right'
      ? { titleLeft: onward?.title, actionLeft: goOnward, titleRight: wayOut.title, actionRight: wayOut.onPress }
      : { titleLeft: wayOut.title, actionLeft: wayOut.onPress, titleRight: onward?.title, actionRight: goOnward }

  return (
    <>
      <StatusHeader status={status} {...ways} wayOut={wayOut.onPress} />
      <StatusWrapper
        result={<StatusResult status={resultStatus ?? status} message={message} messageComponent={messageComponent} />}
        details={
          hasFailed ? (
            <StatusDetails status={status} details={warningsOf(error)} />
          ) : (
            <>
              {'sections' in details ? (
                <StatusDetails status={status} collapsible details={details} />
              ) : (
                <StatusDetails status={status} details={details.filter(hasValue)} />
              )}
              {children}
            </>
          )
        }
        actionBar={
          !hasFailed && (
            <StatusActionBar>
              {receipt && <ReceiptButton link={report} {...receipt} />}
              {actions}
            </StatusActionBar>
          )
        }
      />
    </>
  )
}
