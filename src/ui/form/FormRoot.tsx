import {
  FormikContext,
  type FormikErrors,
  type FormikHelpers,
  type FormikProps,
  type FormikValues,
  getIn,
  prepareDataForValidation,
  setIn,
  useFormik,
} from 'formik'
import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react'
import type { Schema, ValidationError } from 'yup'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import { carried } from '@/utils/carriedContexts'
import { EnterKey } from './EnterKey'
import { HiddenEntries, Submission } from './formContexts'
import { reportUnexpected } from './reportUnexpected'

const FormProvider = carried(FormikContext)

/** What a form tells its view. */
export type FormProps<Values> = Pick<
  FormikProps<Values>,
  | 'values'
  | 'errors'
  | 'touched'
  | 'isValid'
  | 'isSubmitting'
  | 'setFieldValue'
  | 'setFieldTouched'
  | 'setValues'
  | 'resetForm'
> & {
  /** Errors by field name, shown before those of the validation. */
  setStatus: (status: Partial<Record<keyof Values, string>>) => void
  /** Includes a value set just before it, and does nothing while a submission is under way. */
  handleSubmit: () => void
}

export type FormRootProps<Values> = {
  initialValues: Values
  enableReinitialize?: boolean
  validateOnMount?: boolean
  /** A function where the rules depend on the values. */
  validationSchema?: Schema | ((values: Values) => Schema)
  validate?: (values: Values) => FormikErrors<Values>
  /** The form counts as submitting until what this returns has settled. */
  onSubmit: (values: Values, helpers: FormikHelpers<Values>) => unknown
  /** Elements stay as they are while the customer types. A function is drawn again at every change. */
  children: ReactNode | ((form: FormProps<Values>) => ReactNode)
}

/** Holds the values of the bound fields below it. */
export function FormRoot<Values extends FormikValues>({
  validationSchema,
  validate,
  onSubmit,
  children,
  ...start
}: FormRootProps<Values>) {
  const [hidden] = useState(() => new Set<string>())
  const form = useFormik<Values>({
    ...start,
    async validate(values) {
      const schema = typeof validationSchema === 'function' ? validationSchema(values) : validationSchema
      const faults = [...Object.entries(validate?.(values) ?? {}), ...(schema ? await faultsOf(values, schema) : [])]
      return faults
        .filter(([path, fault]) => fault && ![...hidden].some(name => `${path}.`.startsWith(`${name}.`)))
        .reduce((errors, [path, fault]) => (getIn(errors, path) ? errors : setIn(errors, path, fault)), {})
    },
    // Formik ends the submitting state only after a promise.
    onSubmit: async (values, helpers) => onSubmit(values, helpers),
  })
  const { values, errors, touched, isValid, isSubmitting } = form
  const { setFieldValue, setFieldTouched, setValues, setStatus, resetForm } = form
  const { isHeld, hold } = useHolds()
  const { submit, ended } = useSingleSubmit(form, isHeld)
  const submission = useMemo(
    () => ({ submit, isSubmitting, isHeld, hold, ended }),
    [submit, isSubmitting, isHeld, hold, ended],
  )

  return (
    <FormProvider value={form}>
      <HiddenEntries value={hidden}>
        <Submission value={submission}>
          <EnterKey onSubmit={submit}>
            {typeof children === 'function'
              ? children({
                  ...{ values, errors, touched, isValid, isSubmitting },
                  ...{ setFieldValue, setFieldTouched, setValues, setStatus, resetForm, handleSubmit: submit },
                })
              : children}
          </EnterKey>
        </Submission>
      </HiddenEntries>
    </FormProvider>
  )
}

const isRefusal = (error: unknown): error is ValidationError =>
  error instanceof Error && error.name === 'ValidationError'

async function faultsOf(values: FormikValues, schema: Schema): Promise<[path: string, message: string][]> {
  const data = prepareDataForValidation(values)
  try {
    await schema.validate(data, { abortEarly: false, context: data })
    return []
  } catch (error) {
    if (!isRefusal(error)) throw error
    // A rule over the whole form has no path, and must hold it back all the same.
    return (error.inner.length > 0 ? error.inner : [error]).map(({ path, message }) => [path || 'form', message])
  }
}

function useHolds() {
  const [count, setCount] = useState(0)
  const hold = useCallback(() => {
    setCount(others => others + 1)
    return () => setCount(others => others - 1)
  }, [])
  return { isHeld: count > 0, hold }
}

/** Submits from the next render, for in the tick of a change Formik would validate and send the values before it. */
function useSingleSubmit(
  { submitForm, setSubmitting }: Pick<FormikProps<unknown>, 'submitForm' | 'setSubmitting'>,
  isHeld: boolean,
) {
  const [attempt, setAttempt] = useState(0)
  const [ended, setEnded] = useState(0)
  const started = useRef(attempt)
  const underWay = useRef(false)

  useEffect(() => {
    if (started.current === attempt) return
    started.current = attempt
    submitForm()
      .catch(failure => {
        // After a rule that throws, Formik doesn't.
        setSubmitting(false)
        reportUnexpected(failure)
      })
      .finally(() => {
        underWay.current = false
        setEnded(attempt)
      })
  }, [attempt, submitForm, setSubmitting])

  const submit = useSteadyCallback(() => {
    if (underWay.current || isHeld) return
    underWay.current = true
    setAttempt(attempt + 1)
  })
  return { submit, ended }
}
