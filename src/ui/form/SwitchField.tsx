/*
 * Lets a form field drive the switch: the field's value becomes `active`, a press goes back
 * through `onValueChange`, and `error` is held back from the switch.
 */
import type { ComponentProps } from 'react'
import Switch from './Switch'
import { withField } from './withField'

type Props = Omit<ComponentProps<typeof Switch>, 'active' | 'onChange'> & {
  value?: boolean
  error?: string
  onValueChange?: (active: boolean) => void
}

export default withField<Props, boolean>(({ value, error: _, onValueChange, ...props }) => (
  <Switch {...props} active={value} onChange={active => onValueChange?.(active)} />
))
