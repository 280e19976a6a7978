import type { ComponentType, ReactNode } from 'react'
import type { Permission } from '@/api/Permissions'
import { useAppSelector } from '@/reducers/hooks'
import { getHeldPermissions } from './rights'

/** The operations that the customer may run, for a screen that decides on its own. */
export const usePermissions = () => useAppSelector(getHeldPermissions)

type Props = {
  /** An empty list lets nobody in. */
  permissions: readonly Permission[]
  /** One of them is enough. */
  oneOf?: boolean
  children: ReactNode
}

function DPermissionsToggle({ permissions, oneOf, children }: Props) {
  const available = usePermissions()
  const held = permissions.filter(permission => available.includes(permission))
  return held.length > 0 && (oneOf || held.length === permissions.length) ? children : null
}

export type Permitted = { permissions: string[] }

function withPermissions<Own extends object>(Component: ComponentType<Own & Permitted>) {
  return function WithPermissions(props: Own) {
    return <Component {...props} permissions={usePermissions()} />
  }
}

export const PermissionGate = {
  /** Draws an action only for a customer who may run the operation behind it. */
  Toggle: DPermissionsToggle,
  /** Hands a component `usePermissions()` as its prop `permissions`. Type its props as `Props & Permitted`. */
  With: withPermissions,
}
