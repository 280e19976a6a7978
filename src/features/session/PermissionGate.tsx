import type { ReactNode } from 'react'
import type { Permission } from '@/api/Permissions'
import { useAppSelector } from '@/reducers/hooks'
import { getSelectedProfile } from '@/reducers/profiles/selectors'

const none: string[] = []

/** The operations that the customer may run, for a screen that decides on its own. */
export const usePermissions = () => useAppSelector(state => getSelectedProfile(state)?.permissions ?? none)

type Props = {
  /** An empty list lets nobody in. */
  permissions: readonly Permission[]
  /** One of them is enough. */
  oneOf?: boolean
  children: ReactNode
}

/** Draws an action only for a customer who may run the operation behind it. */
export function PermissionGate({ permissions, oneOf, children }: Props) {
  const available = usePermissions()
  const held = permissions.filter(permission => available.includes(permission))
  return held.length > 0 && (oneOf || held.length === permissions.length) ? children : null
}
