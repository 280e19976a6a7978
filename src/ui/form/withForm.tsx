import type { FormikErrors, FormikHelpers, FormikValues } from 'formik'
import { type ComponentType, memo } from 'react'
import { type IntlShape, useIntl } from 'react-intl'
import type { Schema } from 'yup'
import { type FormProps, FormRoot } from './FormRoot'

export type { FormProps }

/** The configuration stands outside any component, so it is handed `intl` beside the caller's props. */
type WithIntl<Props> = Props & { intl: IntlShape }

type FormConfig<Props, Values> = {
  displayName?: string
  /** Starts the form afresh whenever `mapPropsToValues` gives other values. */
  enableReinitialize?: boolean
  validateOnMount?: boolean
  mapPropsToValues: (props: WithIntl<Props>) => Values
  /** A function where the rules depend on the props. */
  validationSchema?: Schema | ((props: WithIntl<Props>) => Schema)
  validate?: (values: Values, props: WithIntl<Props>) => FormikErrors<Values>
  /** The form counts as submitting until what this returns has settled. */
  handleSubmit: (values: Values, bag: FormikHelpers<Values> & { props: WithIntl<Props> }) => unknown
}

/** `withForm<Props, Values>(config)(View)`, where `View` takes `Props & FormProps<Values>`. */
export function withForm<Props extends object, Values extends FormikValues>(config: FormConfig<Props, Values>) {
  const { displayName = 'Form', enableReinitialize, validateOnMount, validationSchema, validate } = config

  return (View: ComponentType<Props & FormProps<Values>>) => {
    // Formik also draws for the start and the end of each validation, of which the view shows nothing.
    const SteadyView = memo((props: Props & FormProps<Values>) => <View {...props} />)

    function Form(props: Props) {
      const given = { ...props, intl: useIntl() }
      return (
        <FormRoot
          {...{ enableReinitialize, validateOnMount }}
          initialValues={config.mapPropsToValues(given)}
          validationSchema={typeof validationSchema === 'function' ? () => validationSchema(given) : validationSchema}
          validate={validate && (values => validate(values, given))}
          onSubmit={(values, helpers) => config.handleSubmit(values, { ...helpers, props: given })}
        >
          {form => <SteadyView {...props} {...form} />}
        </FormRoot>
      )
    }

    return Object.assign(Form, { displayName })
  }
}
