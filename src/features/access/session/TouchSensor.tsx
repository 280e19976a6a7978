import { type ReactNode, useEffect } from 'react'
import { signsOfLife } from '@/utils/signsOfLife'

export type TouchSensorProps = { onTouch: () => void; children: ReactNode }

/** Notices whatever the customer does, in any window, and takes none of it. */
export function TouchSensor({ onTouch, children }: TouchSensorProps) {
  useEffect(() => signsOfLife.subscribe(onTouch), [onTouch])
  return children
}
