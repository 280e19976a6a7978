import { useIntl } from 'react-intl'
import { useAppSelector } from './hooks'
import { getBank } from './system'

/** The configuration's name for the bank, else the edition's. */
export function useBankName() {
  const intl = useIntl()
  return useAppSelector(getBank)?.name || intl.formatMessage({ id: 'bank.name' })
}
