import { useIntl } from 'react-intl'
import { useAppSelector } from '@/reducers/hooks'
import { getBank } from '@/reducers/system'

export function useBankName() {
  const intl = useIntl()
  return useAppSelector(getBank)?.name || intl.formatMessage({ id: 'bank.name' })
}
