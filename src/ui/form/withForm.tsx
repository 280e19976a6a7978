import {
  type FormikErrors,
  type FormikHelpers,
  type FormikProps,
  FormikProvider,
  type FormikValues,
  useFormik,
} from 'formik'
import { type ComponentType, memo, useEffect, useRef, useState } from 'react'
import { type IntlShape, useIntl } from 'react-intl'
import type { Schema } from 'yup'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import { EnterKey } from './EnterKey'
import { reportUnexpected } from './reportUnexpected'

/** The configuration stands outside any component, so it is handed `intl` beside the caller's props. */
type WithIntl<Props> = Props & { intl: IntlShape }

type FormConfig<Props, Values> = {
  displayName?: string
  /** Starts the form afresh whenever `mapPropsToValues` gives other values. */
  enableReinitialize?: boolean
  validateOnMount?: boolean
  mapPropsToValues: (props: WithIntl<Props>) => Values
  validationSchema?: (props: WithIntl<Props>) => Schema
  validate?: (values: Values, props: WithIntl<Props>) => FormikErrors<Values>
  /** The form counts as submitting until what this returns has settled. */
  handleSubmit: (values: Values, bag: FormikHelpers<Values> & { props: WithIntl<Props> }) => unknown
}

/** What the wrapped view receives beside the caller's props. */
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

/** `withForm<Props, Values>(config)(View)`, where `View` takes `Props & FormProps<Values>`. */
export function withForm<Props extends object, Values extends FormikValues>(config: FormConfig<Props, Values>) {
  const { displayName = 'Form', enableReinitialize, validateOnMount, validationSchema, validate } = config

  return (View: ComponentType<Props & FormProps<Values>>) => {
    // Formik also draws for the start and the end of each validation, of which the view shows nothing.
    const SteadyView = memo((props: Props & FormProps<Values>) => <View {...props} />)

    function Form(props: Props) {
      const given = { ...props, intl: useIntl() }
      const form = useFormik<Values>({
        enableReinitialize,
        validateOnMount,
        initialValues: config.mapPropsToValues(given),
        validationSchema: validationSchema && (() => validationSchema(given)),
        validate: validate && (values => validate(values, given)),
        // Formik ends the submitting state only after a promise.
        onSubmit: async (values, helpers) => config.handleSubmit(values, { ...helpers, props: given }),
      })
      const handleSubmit = useSingleSubmit(form.submitForm)

      const { values, errors, touched, isValid, isSubmitting } = form
      const { setFieldValue, setFieldTouched, setValues, setStatus, resetForm } = form
      return (
        <FormikProvider value={form}>
          <EnterKey onSubmit={handleSubmit}>
            <SteadyView
              {...props}
              {...{ values, errors, touched, isValid, isSubmitting }}
              {...{ setFieldValue, setFieldTouched, setValues, setStatus, resetForm, handleSubmit }}
            />
          </EnterKey>
        </FormikProvider>
      )
    }

    return Object.assign(Form, { displayName })
  }
}

/** Submits from the next render, for in the tick of a change Formik would validate and send the values before it. */
function useSingleSubmit(submitForm: () => Promise<unknown>) {
  const [attempt, setAttempt] = useState(0)
  const started = useRef(attempt)
  const underWay = useRef(false)

  useEffect(() => {
    if (started.current === attempt) return
    started.current = attempt
    submitForm()
      .catch(reportUnexpected)
      .finally(() => {
        underWay.current = false
      })
  }, [attempt, submitForm])

  return useSteadyCallback(() => {
    if (underWay.current) return
    underWay.current = true
    setAttempt(attempt + 1)
  })
}
