import { type ReactNode, useId, useState } from 'react'
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import { sameStyle } from '@/theme/styleValues'
import type { Theme } from '@/theme/themeCreator'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import Title from '@/ui/base/Title'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'
import Modal from '@/ui/layers/Modal'
import Checkable from './Checkable'

export type PickerItem<Value> = { label: string; value: Value }

type Props<Value = unknown> = {
  data?: readonly PickerItem<Value>[]
  /** Records count by their content: a stored choice finds its entry. */
  value?: Value
  /** The entry for no choice. It stands first, and its index is -1. An empty record is none. */
  placeholder?: PickerItem<Value> | { label?: undefined }
  /** Not called when the current choice is chosen again. */
  onValueChange(value: Value, index: number): void
  /** Called once the list is gone, with or without a choice. */
  onClose?: () => void
  /** What is being chosen: the list's heading, and the control's name for screen readers. */
  label?: string
  disabled?: boolean
  testID?: string
  /** The closed face. It is only shown: the picker takes the press. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

// The face is often a button of the kit, at which a browser's Tab key or Android's screen reader would stop in vain.
const inert = { inert: true, importantForAccessibility: 'no-hide-descendants' } as const

export function DPicker<Value>({
  data = [],
  value,
  placeholder,
  onValueChange,
  onClose,
  label,
  disabled,
  testID = 'Picker',
  children,
  style,
}: Themed<Props<Value>, typeof styles>) {
  const [open, setOpen] = useState(false)
  const listId = useId()
  const close = () => setOpen(false)
  const items = placeholder?.label ? [placeholder, ...data] : data
  const current = items.find(item => sameStyle(item.value, value))

  function choose(item: PickerItem<Value>) {
    close()
    if (item !== current) onValueChange(item.value, data.indexOf(item))
  }

  return (
    <>
      <Touchable.Opacity
        role="combobox"
        aria-label={[label, current?.label].filter(Boolean).join(': ') || undefined}
        aria-expanded={open}
        {...{ 'aria-haspopup': 'dialog', 'aria-controls': open ? listId : undefined }}
        disabled={disabled}
        debouncePress={false}
        testID={testID}
        onPress={() => setOpen(true)}
        style={[style.control, style.parent]}
      >
        <View style={style.face} {...inert}>
          {children}
        </View>
      </Touchable.Opacity>
      <Modal
        float
        isMereChoice
        modalVisible={open}
        onModalClose={close}
        onModalHide={onClose}
        aria-label={label}
        style={style.panel}
      >
        {label ? (
          <Title type="headline" numberOfLines={2} style={style.heading}>
            {label}
          </Title>
        ) : null}
        {/* On the list itself, this role would hide from Android's screen reader that there is more to scroll to. */}
        <View id={listId} role="radiogroup" aria-label={label} style={style.list}>
          <ScrollView bounces={false}>
            {items.map((item, index) => (
              <Checkable
                // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat, and values may be records
                key={index}
                role="radio"
                checked={item === current}
                testID={`${testID}-${data.indexOf(item)}`}
                onPress={() => choose(item)}
                style={[style.item, item === current && style.current]}
              >
                <Text numberOfLines={0} style={style.itemLabel}>
                  {item.label}
                </Text>
                {item === current && <Icon name="checked" size="xs" color="primary" />}
              </Checkable>
            ))}
          </ScrollView>
        </View>
      </Modal>
    </>
  )
}
DPicker.displayName = 'Picker'

const styles = (theme: Theme, { disabled }: Pick<Props, 'disabled'>) =>
  StyleSheet.create({
    control: { minHeight: minimumTarget, justifyContent: 'center', opacity: disabled ? 0.4 : 1 },
    face: { pointerEvents: 'none' },
    // As high as its entries, and in the middle.
    panel: {
      flex: -1,
      maxHeight: '80%',
      marginVertical: 'auto',
      padding: spacings.xs,
      backgroundColor: theme.color('white'),
    },
    heading: { paddingHorizontal: spacings.sm, paddingVertical: 12 },
    list: { flexShrink: 1 },
    item: {
      outlineOffset: -2,
      paddingHorizontal: spacings.sm,
      paddingVertical: 12,
      columnGap: spacings.sm,
      borderRadius: spacings.xs,
    },
    current: { backgroundColor: theme.color('primary', 'lighter') },
    itemLabel: { flex: 1 },
  })

// The themed form would otherwise forget that `onValueChange` gets the values of `data`.
const Picker: <Value>(props: Props<Value>) => ReactNode = inject(DPicker, styles)

export default Picker
