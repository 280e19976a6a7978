/*
 * Offers a list of labelled options as pills, leaving the choosing to `PillGroup` and the drawing
 * to `Pill`.
 */
import Pill from './Pill'
import PillGroup from './PillGroup'

type Props<Option> = {
  /** Without a test id, an option takes its label. */
  options: readonly Option[]
  selectedIndex: number
  onChange: (option: Option, index: number) => void
  disabled?: boolean
  name?: string
  'aria-label'?: string
}

export default function PillChoice<Option extends { label: string; testID?: string }>(props: Props<Option>) {
  // `disabled` is taken out because it goes to each pill; the group gets the rest unchanged,
  // `selectedIndex` and `onChange` included.
  const { options, disabled, ...group } = props
  return (
    <PillGroup
      {...group}
      data={options}
      renderItem={({ label, testID = label }, active, onPress) => (
        <Pill {...{ label, testID, active, disabled, onPress }} />
      )}
    />
  )
}
