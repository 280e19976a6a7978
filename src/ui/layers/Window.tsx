import type { ReactNode } from 'react'
import { Modal } from 'react-native'

export type WindowProps = {
  /** It is on its way out. */
  leaving: boolean
  label?: string
  onRequestClose: () => void
  children: ReactNode
}

/** A see-through window over the whole application, which keeps the focus until it leaves. */
export const Window = ({ label, onRequestClose, children }: WindowProps) => (
  <Modal transparent statusBarTranslucent navigationBarTranslucent aria-label={label} onRequestClose={onRequestClose}>
    {children}
  </Modal>
)
