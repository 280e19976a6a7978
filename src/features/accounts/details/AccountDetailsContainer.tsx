/*
 * Connects the view of an account's facts to the store and to the page around it. It decides
 * whether sharing is offered, holds whether the rename alert is open, and turns an accepted name
 * into a store action. The view asks through callbacks, and the alert answers through `rename`.
 */
import { use, useState } from 'react'
import { accountsOperations } from '@/api/groups/accounts'
import { Permissions } from '@/api/Permissions'
import { plainRequest } from '@/api/plainRequest'
import type { AccountType } from '@/api/records/accounts'
import { usePermissions } from '@/features/access/session/PermissionGate'
import { useAppDispatch } from '@/reducers/hooks'
import { useAttempt } from '@/ui/screen/useAttempt'
import { personalizeAccount } from '../actions'
import type { Account } from '../types'
import AccountDetailsAlert from './AccountDetailsAlert'
import AccountDetailsInfo from './AccountDetailsInfo'
import { ShareDocument } from './AccountDetailsPage'
import type { DetailRow } from './DetailRows'

type Props = {
  account: Account
  type: AccountType
  detailsInfo: readonly DetailRow[]
  /** Offers the proof of the account's NIB and IBAN. */
  hasShare?: boolean
  /**
   * Passed on untouched; without it the view draws no button for the report.
   */
  onFinancialReport?: () => void
}

/** The facts of an account inside an `AccountDetailsPage`, with its renaming and its documents. */
export function DAccountDetailsContainer({ account, type, detailsInfo, hasShare, onFinancialReport }: Props) {
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  // The context's default does nothing, so a press on share has an effect only inside an
  // `AccountDetailsPage`.
  const share = use(ShareDocument)
  // One of two conditions for sharing, the other being `hasShare`. If either fails, the view gets
  // no handler and so draws no button.
  const mayShare = usePermissions().includes(Permissions.ReportAccountDetails)
  const [showAlert, setShowAlert] = useState(false)

  // Only the address and method are worked out here; the page fetches the document. `share`
  // expects the address under `path`, hence the change of key.
  function shareProof() {
    const { url, method } = plainRequest(accountsOperations.reportNibIbanDetails, account.number)
    share({ path: url, method })
  }

  // The alert closes first, whether or not anything is sent. Accepting the name unchanged sends no
  // request.
  function rename(name: string) {
    setShowAlert(false)
    if (name !== account.name) attempt(dispatch(personalizeAccount(name, type, account.number)))
  }

  return (
    <>
      <AccountDetailsInfo
        account={account}
        detailsInfo={detailsInfo}
        onCustomizePress={() => setShowAlert(true)}
        onSharePress={hasShare && mayShare ? shareProof : undefined}
        onFinancialReport={onFinancialReport}
      />
      <AccountDetailsAlert
        account={account}
        isVisible={showAlert}
        onAccept={rename}
        onDismiss={() => setShowAlert(false)}
      />
    </>
  )
}

export default DAccountDetailsContainer
