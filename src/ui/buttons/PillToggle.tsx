import { useState } from 'react'
import Pill from './Pill'

type Props = {
  label: string
  onToggle: (active: boolean) => void
  /** The state at the start; from then on the pill keeps its own. */
  active?: boolean
  iconLeft?: string
  iconRight?: string
  testID?: string
}

export default function PillToggle({ onToggle, active = false, testID = 'toggle', ...pill }: Props) {
  const [isActive, setIsActive] = useState(active)

  function toggle() {
    setIsActive(!isActive)
    onToggle(!isActive)
  }

  return <Pill {...pill} testID={testID} active={isActive} onPress={toggle} />
}
