/*
 * Frames the details of the account that is selected in the store. It loads the details, together
 * with whatever `loadBeside` asks for, and gives its children two contexts: a function that shares
 * a document, and whether the load is still waiting. The children are drawn during the load and
 * after a failure too, with the failure card above them. Only when no account is selected are they
 * left out.
 */
import { createContext, type ReactNode } from 'react'
import type { OperationLink } from '@/api/requestAction'
import { useIsBarred } from '@/features/access/session/rights'
import { useDocument } from '@/features/documents/useDocument'
import HexagonPattern from '@/icons/HexagonPattern'
import { useNavigation } from '@/navigation/hooks'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getReport } from '@/reducers/reports'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import ListFailure from '@/ui/lists/ListFailure'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import { useLoad } from '@/ui/screen/useLoad'
import { carried } from '@/utils/carriedContexts'
import { getAccountDetails } from '../actions'
import AccountHeader from '../carousel/AccountHeader'
import { getSelectedAccount } from '../selectors'
import AccountDetailsWrapper from './AccountDetailsWrapper'
import { AwaitsDetails } from './DetailRows'

/** Shares a document under the account's number. It is the page's, so a change of tab doesn't lose one that is coming. */
export const ShareDocument = createContext<(link: OperationLink) => void>(() => {})
const ShareDocumentProvider = carried(ShareDocument)

type Props = {
  /**
   * Used both to find the selected account and to ask for its details, so the two can't differ in
   * kind.
   */
  accountType: 'current' | 'term' | 'credit'
  /** Asks for what the page shows beside the details. */
  loadBeside?: (accountNumber: string) => Promise<unknown>
  children: ReactNode
}

/** The frame of the selected account's details: it loads them, and draws the header, the background and a failure. */
export default function AccountDetailsPage({ accountType, loadBeside, children }: Props) {
  const dispatch = useAppDispatch()
  const { goBack } = useNavigation()
  const account = useAppSelector(state => getSelectedAccount(state, accountType))
  const number = account?.number

  // Both requests start together, and `Promise.all` fails as soon as one of them does. A
  // `loadBeside` whose failure shouldn't count as the page's must therefore catch it itself.
  // Without an account number nothing is asked for.
  const load = useLoad(
    () => (number ? Promise.all([loadBeside?.(number), dispatch(getAccountDetails(number, accountType))]) : undefined),
    number,
  )

  // Joined to the load below, so the failure card gets both.
  const isBarred = useIsBarred('getAccountDetails')
  const open = useDocument()
  // The document gets the account's number as its file name, whichever tab asked for it. React
  // redraws the consumers of a context when its value changes identity, so this function should
  // stay the same between renders.
  const share = useSteadyCallback(({ path, method }: OperationLink) =>
    open(getReport(path, method), { fileName: number }),
  )

  // There is nothing to frame without an account. The preloader follows the load and has the
  // message for an empty result; its child is null because there would be nothing to draw.
  if (!account) {
    return (
      <Preloader load={load} empty={<EmptyState titleId="accounts.details" messageId="accounts.empty" />}>
        {null}
      </Preloader>
    )
  }

  return (
    <>
      <AccountHeader account={account} hasGoBack onLeftPress={goBack} />
      <AccountDetailsWrapper backgroundComponent={<HexagonPattern />}>
        {load.status === 'failed' && (
          <Card style={styles.failure}>
            <ListFailure load={{ ...load, isBarred }} />
          </Card>
        )}
        <ShareDocumentProvider value={share}>
          <AwaitsDetails value={load.status === 'waiting'}>{children}</AwaitsDetails>
        </ShareDocumentProvider>
      </AccountDetailsWrapper>
    </>
  )
}

const styles = StyleSheet.create({ failure: { marginHorizontal: spacings.md, marginBottom: spacings.xs } })
