import { getIn, useFormikContext } from 'formik'
import { use, useEffect } from 'react'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import { HiddenEntries, Section } from './formContexts'

/** The entry `name` of the form around. Its user is drawn again at every change of that form. */
export function useEntry<Value>(name: string, validate?: (value: Value) => string | undefined) {
  const { values, errors, touched, status, submitCount, registerField, unregisterField, ...form } = useFormikContext()
  const hidden = use(HiddenEntries)
  const section = use(Section)
  const isHidden = section?.isOpen === false

  useEffect(() => void section?.names.add(name), [section, name])
  useEffect(() => {
    if (isHidden) {
      hidden?.add(name)
      return () => void hidden?.delete(name)
    }
    registerField(name, { validate })
    return () => unregisterField(name)
  }, [name, validate, isHidden, hidden, registerField, unregisterField])

  const refusal = getIn(status, name)
  const setValue = useSteadyCallback((next: Value) => {
    form.setFieldValue(name, next)
    // The refusal was of the value before.
    if (refusal) form.setStatus({ ...status, [name]: undefined })
  })

  const value: Value = getIn(values, name)
  const error = firstText(refusal || ((submitCount > 0 || getIn(touched, name)) && getIn(errors, name)))
  return { value, error, setValue, isHidden }
}

/** An entry that is a record has a record of errors. */
function firstText(error: unknown): string {
  if (typeof error === 'string') return error
  return (error instanceof Object && Object.values(error).map(firstText).find(Boolean)) || ''
}
