import { useState } from 'react'
import { useIntl } from 'react-intl'
import ConfirmationsModal from '@/features/orders/confirmation/ConfirmationsModal'
import { textsOf } from '@/i18n/errorMessages'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { useAttempt } from '@/ui/screen/useAttempt'
import type { OpenAccountConfirmationType } from '@/utils/businessConstants'
import {
  clearConfirmationError,
  recoverConfirmationCode,
  requestConfirmationCode,
  submitConfirmationCode,
} from '../actions'
import { DOpenAccountCodeForm } from './CodeForm'

/** Holds a type once its code is confirmed. */
type SubmissionIds = Partial<Record<OpenAccountConfirmationType, string>>

type Props = { phone: string; email: string; onConfirmationSuccess(submissionIds: SubmissionIds): void }

/** Opens at once, for the code that has just been sent by SMS, and goes on to one by e-mail. It serves one round. */
export function DOpenAccountConfirmationModal({ phone, email, onConfirmationSuccess }: Props) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const { operationId = '', otp, recoverLimit } = useAppSelector(state => state.openAccount.confirmation)
  const errorMessage = textsOf(useAppSelector(state => state.openAccount.error)).join('\n')
  const [isOpen, setOpen] = useState(true)
  const [type, setType] = useState<OpenAccountConfirmationType>('SMS')
  const [submissionIds, setSubmissionIds] = useState<SubmissionIds>({})
  const resetErrors = () => dispatch(clearConfirmationError())

  function close() {
    setOpen(false)
    resetErrors()
  }

  async function submit(code: string) {
    const { value } = await dispatch(submitConfirmationCode(operationId, code))
    setSubmissionIds({ ...submissionIds, [type]: value?.submissionId ?? undefined })
    if (type === 'SMS' && (await attempt(dispatch(requestConfirmationCode('EMAIL', email))))) setType('EMAIL')
    // Both are confirmed, or the second was not sent and there is nothing to type.
    else close()
  }

  function recover() {
    resetErrors()
    dispatch(recoverConfirmationCode(type, type === 'SMS' ? phone : email, operationId))
  }

  const title = intl.formatMessage({ id: `openAccount.confirmation.${type}` })
  return (
    <ConfirmationsModal
      isModalVisible={isOpen}
      onModalClose={close}
      onModalHide={() => 'EMAIL' in submissionIds && onConfirmationSuccess(submissionIds)}
      title={title.toUpperCase()}
      step={type === 'SMS' ? 1 : 2}
      maxStep={2}
    >
      <DOpenAccountCodeForm
        key={type}
        inputInfo={otp}
        recoverLimit={Number(recoverLimit) || 0}
        title={title}
        message={intl.formatMessage({ id: 'openAccount.confirmation.message' }, { type })}
        errorMessage={errorMessage}
        resetErrors={resetErrors}
        onSubmit={submit}
        onRecover={recover}
      />
    </ConfirmationsModal>
  )
}
