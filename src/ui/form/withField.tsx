import { type FormikContextType, getIn, useFormikContext } from 'formik'
import { type ComponentType, memo, useEffect, useState } from 'react'
import { sameStyle } from '@/theme/styleValues'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'

type FieldProps<Value> = {
  name: string
  validate?: (value: Value) => string | undefined
  /** Called after the form's value was set. */
  onValueChange?: (value: Value) => void
}

type Bindable<Value> = { error?: string; onValueChange?: (value: Value) => void }

/**
 * Binds a widget to the entry `name` of the form around it. What the widget shows still comes from the caller.
 * The binding hears every change of the form, but its widget is drawn again only when its own props differ in value.
 */
export function withField<Props extends Bindable<Value>, Value = string>(Widget: ComponentType<Props>) {
  const SteadyWidget = memo((props: Props) => <Widget {...props} />, sameStyle)

  return function Field(props: Props & FieldProps<Value>) {
    const { name, validate, onValueChange } = props
    const form = useFormikContext()
    const { registerField, unregisterField, setFieldValue } = form

    useEffect(() => {
      registerField(name, { validate })
      return () => unregisterField(name)
    }, [name, validate, registerField, unregisterField])

    const widgetProps = useSteadyHandlers({
      ...props,
      name: undefined,
      validate: undefined,
      error: errorOf(form, name),
      onValueChange(value: Value): void {
        setFieldValue(name, value)
        onValueChange?.(value)
      },
    })
    return <SteadyWidget {...widgetProps} />
  }
}

function errorOf({ status, errors, touched, isSubmitting }: FormikContextType<unknown>, name: string): string {
  return getIn(status, name) || ((isSubmitting || getIn(touched, name)) && getIn(errors, name)) || ''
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
