import { useIntl } from 'react-intl'
import type { Permission } from '@/api/Permissions'
import type { OperationLink } from '@/api/requestAction'
import { usePermissions } from '@/features/access/session/PermissionGate'
import type { DocumentOptions } from '@/features/documents/openDocument'
import { useDocument } from '@/features/documents/useDocument'
import { getReport } from '@/reducers/reports'
import IconButton from '@/ui/buttons/IconButton'

export type Receipt = DocumentOptions & {
  /** The customer must hold them all. */
  permissions?: readonly Permission[]
}

/** Shares the receipt behind a link. Without the link or the right to it there is no button. */
export default function ReceiptButton({ link, permissions = [], ...options }: Receipt & { link?: OperationLink }) {
  const intl = useIntl()
  const held = usePermissions()
  const open = useDocument()
  if (!link?.path || !permissions.every(permission => held.includes(permission))) return null

  return (
    <IconButton
      testID="share"
      name="share"
      size="md"
      color="primary"
      label={intl.formatMessage({ id: 'app.share' })}
      onPress={() => open(getReport(link.path, link.method), options)}
    />
  )
}
