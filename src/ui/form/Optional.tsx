import { getIn, useFormikContext } from 'formik'
import { type ReactNode, useEffect, useEffectEvent, useMemo, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import FormOptional from './FormOptional'
import { Section } from './formContexts'
import { useEntry } from './useEntry'

type Props = {
  /** The entry that is true while the section is open. */
  name: string
  label: string
  /** Overrules the entry once, when the section is built. */
  openOnMount?: boolean
  validate?: (isOpen: boolean) => string | undefined
  /** Called after the form's value was set. */
  onOptionalChange?: (isOpen: boolean) => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A form's optional section. Closing it empties the texts of its fields, and while closed they are not validated. */
export default function Optional({ name, label, openOnMount, validate, onOptionalChange, style, children }: Props) {
  const { values, setFieldValue, validateForm } = useFormikContext()
  const { value, setValue } = useEntry(name, validate)
  const isOpen = Boolean(value)
  const [names] = useState(() => new Set<string>())
  const section = useMemo(() => ({ isOpen, names }), [isOpen, names])

  const start = useEffectEvent(() => {
    if (openOnMount !== undefined && openOnMount !== isOpen) setValue(openOnMount)
  })
  useEffect(() => start(), [])

  // biome-ignore lint/correctness/useExhaustiveDependencies: other fields count once it has opened or closed
  useEffect(() => void validateForm(), [isOpen, validateForm])

  const change = useSteadyCallback((open: boolean) => {
    setValue(open)
    for (const field of open ? [] : names) {
      if (typeof getIn(values, field) === 'string') setFieldValue(field, '', false)
    }
    onOptionalChange?.(open)
  })

  return (
    <Section value={section}>
      <FormOptional {...{ label, isOpen, style }} onOptionalChange={change}>
        {children}
      </FormOptional>
      {/* Bound fields draw nothing here, but tell the form their names, also when the section was never open. */}
      {!isOpen && <View style={styles.hidden}>{children}</View>}
    </Section>
  )
}

const styles = StyleSheet.create({ hidden: { display: 'none' } })
