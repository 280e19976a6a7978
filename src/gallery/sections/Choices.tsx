/*
 * Shows switches, pickers, check boxes and a radio list. One boolean drives nearly all the
 * switches and check boxes, some of them inverted, so pressing one moves the others and both
 * states are in view at once. The disabled ones are fixed as active, and the radio list is
 * separate from this state.
 */
import { useState } from 'react'
import Text from '@/ui/base/Text'
import Touchable from '@/ui/base/Touchable'
import Button from '@/ui/buttons/Button'
import CheckBox from '@/ui/form/CheckBox'
import OptionSwitch from '@/ui/form/OptionSwitch'
import Picker from '@/ui/form/Picker'
import Radio from '@/ui/form/Radio'
import RadioList from '@/ui/form/RadioList'
import Switch from '@/ui/form/Switch'
import Specimen from '../Specimen'

/**
 * The id equals the position in the list, which the picker sample relies on when it looks up
 * `towns[town.id]`: id 1 gives "Benguela". Reordering is harmless here, but ids of another kind
 * would break that lookup.
 */
const towns = ['Luanda', 'Benguela', 'Huambo', 'Lubango', 'Cabinda'].map((label, id) => ({ label, value: { id } }))
const categories = ['Groceries', 'Restaurants', 'Transport']
const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' } as const
/**
 * Overrides the stage's usual gap of 12, because a specimen applies its `style` last.
 */
const close = { gap: 0 }

export default function Choices() {
  const [on, setOn] = useState(true)
  // Equal in content to the value of the second town, but not the same object, so a comparison by
  // identity would not find it.
  const [town, setTown] = useState({ id: 1 })
  // Uses the updater form, so two calls in one press would cancel out: true, false, true. In the
  // pressable row both the row and its switch carry this handler, so a press must reach just one
  // of them.
  const flip = () => setOn(was => !was)

  // The radio list's items are indexes into `categories`, so `selectedIndex` 1 marks
  // "Restaurants". Its change handler is empty: nothing in this component follows the selection.
  return (
    <>
      <Specimen label="Switch" style={close}>
        <Switch testID="on" label="Save user" active={on} onChange={flip} />
        <Switch
          testID="off"
          label="Send the one-time code by e-mail instead of a text message"
          active={!on}
          onChange={flip}
        />
        <Switch testID="disabled" label="Disabled" active disabled onChange={flip} />
        <Touchable.Opacity role="none" onPress={flip} style={row}>
          <Text type="callout">In a pressable row</Text>
          <Switch testID="inRow" aria-label="In a pressable row" active={on} onChange={flip} />
        </Touchable.Opacity>
        <OptionSwitch leftLabel="Expenses" rightLabel="Income" active={on} onChange={flip} />
      </Specimen>
      <Specimen label="Switch with contrast" gradient>
        <Switch testID="contrast" label="Save user" contrast active={on} onChange={flip} />
      </Specimen>
      <Specimen label="Picker" row>
        {[false, true].map(disabled => (
          <Picker
            key={String(disabled)}
            label="Branch"
            data={towns}
            value={town}
            onValueChange={setTown}
            disabled={disabled}
          >
            <Button.SelectLink>{towns[town.id]?.label}</Button.SelectLink>
          </Picker>
        ))}
      </Specimen>
      <Specimen label="Check box" style={close}>
        <CheckBox label="I have read and accept the terms and conditions" active={on} onPress={flip} />
        <CheckBox label="Small" size="sm" active={!on} onPress={flip} />
        <CheckBox label="Disabled" active disabled onPress={flip} />
      </Specimen>
      <Specimen label="Radio list" flush>
        <RadioList
          data={[0, 1, 2]}
          selectedIndex={1}
          onChange={() => {}}
          renderItem={(item, selected, select) => (
            <Radio label={categories[item]} active={selected} onPress={select} style={{ paddingHorizontal: 24 }} />
          )}
        />
      </Specimen>
    </>
  )
}
