import { FormikProvider, type FormikValues, useFormik } from 'formik'
import { cloneElement, type ReactElement, type ReactNode, useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import { minimumTarget } from '@/ui/base/Touchable'
import Button from '@/ui/buttons/Button'
import IconButton from '@/ui/buttons/IconButton'
import { EnterKey } from '@/ui/form/EnterKey'
import ScrollView from '@/ui/form/ScrollView'
import Modal from '@/ui/layers/Modal'

export type FilterFormProps<Values> = {
  values: Values
  setFieldValue: <Name extends keyof Values & string>(name: Name, value: Values[Name]) => void
}

type Props<Values> = {
  /** Taken once. A day that follows from today is left out, and put in where it is shown and asked for. */
  initialValues: Values
  onFilter: (values: Values) => void
  onReset: () => void
  modalTitle?: string
  /** The fields. Bound ones find their entry by name; an element gets `values` and `setFieldValue` besides. */
  children: ReactElement<Partial<FilterFormProps<Values>>> | ((form: FilterFormProps<Values>) => ReactNode)
}

/** The bar above a list, and the panel in which its filter is set. */
export function DFilter<Values extends FormikValues>({
  initialValues,
  onFilter,
  onReset,
  modalTitle,
  children,
}: Props<Values>) {
  const [isVisible, setVisible] = useState(false)
  const [hasActiveFilter, setActive] = useState(false)
  const form = useFormik({ initialValues, onSubmit: apply })
  const { values, setFieldValue } = form

  function apply(values: Values) {
    onFilter(values)
    setActive(true)
    setVisible(false)
  }

  function reset() {
    form.resetForm()
    setActive(false)
    setVisible(false)
    onReset()
  }

  function close() {
    if (!hasActiveFilter) form.resetForm()
    setVisible(false)
  }

  return (
    <>
      <FilterBar hasActiveFilter={hasActiveFilter} onOpen={() => setVisible(true)} onReset={reset} />
      <FilterModal isVisible={isVisible} title={modalTitle} onClose={close} onFilter={form.submitForm} onReset={reset}>
        <FormikProvider value={form}>
          {typeof children === 'function' ? children(form) : cloneElement(children, { values, setFieldValue })}
        </FormikProvider>
      </FilterModal>
    </>
  )
}

type BarProps = { hasActiveFilter?: boolean; onOpen: () => void; onReset: () => void }

export function FilterBar({ hasActiveFilter, onOpen, onReset }: BarProps) {
  const intl = useIntl()
  return (
    <View style={styles.bar}>
      {hasActiveFilter && (
        <Button type="rounded" testID="resetFilter" onPress={onReset}>
          {intl.formatMessage({ id: 'app.filter.reset' })}
        </Button>
      )}
      <IconButton
        testID="search"
        name="search"
        size="md"
        color="primary"
        noBackground
        noGutter
        onPress={onOpen}
        style={styles.search}
      />
    </View>
  )
}

type ModalProps = {
  isVisible?: boolean
  title?: string
  onClose: () => void
  onFilter: () => void
  onReset: () => void
  children: ReactNode
}

export function FilterModal({ isVisible = false, title, onClose, onFilter, onReset, children }: ModalProps) {
  const intl = useIntl()
  const [footer, setFooter] = useState(0)
  const label = title || intl.formatMessage({ id: 'app.filter' })
  return (
    <Modal isMereChoice modalVisible={isVisible} onModalClose={onClose} aria-label={label}>
      <Modal.Header label={label.toUpperCase()} onModalClose={onClose} />
      {/* The buttons stay above the keyboard, and the fields above them. */}
      <ScrollView extraScrollHeight={footer + spacings.md} contentContainerStyle={styles.fields}>
        <EnterKey>{children}</EnterKey>
      </ScrollView>
      <View onLayout={({ nativeEvent }) => setFooter(nativeEvent.layout.height)} style={styles.buttons}>
        <Button type="outline" testID="Filter" onPress={onFilter} style={styles.button}>
          {intl.formatMessage({ id: 'app.filter.apply' })}
        </Button>
        <Button type="outline" testID="Clear" onPress={onReset} style={styles.button}>
          {intl.formatMessage({ id: 'app.clear' })}
        </Button>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: minimumTarget, paddingHorizontal: spacings.sm },
  search: { marginLeft: 'auto' },
  fields: { paddingHorizontal: spacings.sm },
  buttons: { flexDirection: 'row', columnGap: spacings.sm, padding: spacings.sm },
  button: { flex: 1 },
})

export default DFilter
