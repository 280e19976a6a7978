import type { ReactNode } from 'react'
import { useConfirm } from './useConfirm'

export function DSummaryConfirmationContainer({ children }: { children: (onConfirm: () => void) => ReactNode }) {
  return children(useConfirm())
}

export default DSummaryConfirmationContainer
