import { useEffect } from 'react'
import { useIntl } from 'react-intl'
import { resetConfirmations } from '@/reducers/confirmations'
import { raiseGlobalError } from '@/reducers/errors'
import { useAppDispatch } from '@/reducers/hooks'

/** Gives the transaction up and says so. */
export default function GivenUp() {
  const intl = useIntl()
  const dispatch = useAppDispatch()

  useEffect(() => {
    dispatch(resetConfirmations())
    const coreMessages = [intl.formatMessage({ id: 'app.unavailable.message' })]
    dispatch(raiseGlobalError({ message: intl.formatMessage({ id: 'app.unavailable' }), coreMessages }))
  }, [dispatch, intl])

  return null
}
