import { getIn } from 'formik'
import { type ComponentType, memo, useEffect, useState } from 'react'
import { sameStyle } from '@/theme/styleValues'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import { useEntry } from './useEntry'

type FieldProps<Value> = {
  name: string
  /** The name, unless given. */
  testID?: string
  /** Shown in place of the form's value, and written into the form. */
  value?: Value
  /** Shown in place of the form's own. */
  error?: string
  validate?: (value: Value) => string | undefined
  /** Called after the form's value was set. */
  onValueChange?: (value: Value) => void
}

export type BoundProps<Props, Value = string> = Omit<Props, keyof FieldProps<Value>> & FieldProps<Value>

type Bindable<Value> = { error?: string; onValueChange?: (value: Value) => void }

/**
 * Binds a widget to the entry `name` of the form around it: the widget gets `value`, `error` and `onValueChange`.
 * The binding hears every change of the form, but its widget is drawn again only when its own props differ in value.
 */
export function withField<Props extends Bindable<Value>, Value = string>(
  Widget: ComponentType<Props>,
): ComponentType<BoundProps<Props, Value>>
export function withField(Widget: ComponentType<Bindable<unknown>>) {
  const SteadyWidget = memo((props: Bindable<unknown>) => <Widget {...props} />, sameStyle)

  return function Field(field: FieldProps<unknown>) {
    const { name, testID = name, value: given, validate, onValueChange, ...props } = field
    const { value, error, setValue, isHidden } = useEntry(name, validate)

    // What is seen is what is sent.
    const differs = given !== undefined && !sameStyle(given, value)
    useEffect(() => {
      if (differs) setValue(given)
    }, [differs, given, setValue])

    const widgetProps = useSteadyHandlers({
      ...props,
      testID,
      value: given === undefined ? value : given,
      error: props.error || error,
      onValueChange(next: unknown) {
        setValue(next)
        onValueChange?.(next)
      },
    })
    return isHidden ? null : <SteadyWidget {...widgetProps} />
  }
}

const isHandler = (name: string) => /^on[A-Z]/.test(name) || name === 'getInputRef'
const holdsHandlers = (name: string) => name === 'inputProps' || name === 'textInputProps'

/** Screens write their handlers in place, anew at every render: each gets a stand-in that calls the latest one. */
function useSteadyHandlers<Props extends object>(props: Props): Props {
  const call = useSteadyCallback((path: string, ...inputs: unknown[]) => getIn(props, path)?.(...inputs))
  const [standIns] = useState(() => new Map<string, unknown>())

  function standIn(path: string) {
    if (!standIns.has(path)) standIns.set(path, call.bind(null, path))
    return standIns.get(path)
  }

  function steady<Part extends object>(part: Part, prefix = ''): Part {
    const replaced = Object.entries(part).map(([name, value]) => {
      if (value && isHandler(name)) return [name, standIn(prefix + name)]
      return [name, value && holdsHandlers(name) ? steady(value, `${prefix}${name}.`) : value]
    })
    return Object.fromEntries(replaced)
  }

  return steady(props)
}
