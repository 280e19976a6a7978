import { type FormikValues, useFormikContext } from 'formik'
import { memo, type ReactNode, use, useLayoutEffect } from 'react'
import { useIntl } from 'react-intl'
import { FormRoot, type FormRootProps } from './FormRoot'
import { Submission } from './formContexts'
import ScrollView from './ScrollView'
import { type Operation, useDraft } from './useDraft'

type PageProps = {
  /** "Continue", unless given. */
  buttonLabel?: string
  submitTestID?: string
  /** The room between the keyboard and the field that is typed in. */
  extraScrollHeight?: number
}

export type StepFormProps<Values> = PageProps &
  Omit<FormRootProps<Values>, 'enableReinitialize' | 'validateOnMount'> & {
    /** Stands above the page. A function follows the values. */
    header?: ReactNode | ((values: Values) => ReactNode)
    /**
     * For the step that chooses what the order is about: what makes it this order and no other. What is typed on the
     * later steps belongs to it, and is forgotten under another.
     */
    operation?: Operation
    /** Earlier answers that this step's values follow from. Opened under others, it forgets what it held. */
    basedOn?: unknown
    /** There is nothing to go on with, such as no account to choose. */
    disableSubmit?: boolean | ((values: Values) => boolean)
  }

/** A step without its progress header: the form, its scrolling page and the bottom button. */
export default function StepForm<Values extends FormikValues>({
  initialValues,
  header,
  operation,
  basedOn,
  buttonLabel,
  submitTestID,
  extraScrollHeight,
  disableSubmit,
  onSubmit,
  children,
  ...config
}: StepFormProps<Values>) {
  const { start, keep, begin } = useDraft(initialValues, basedOn)

  const submit: typeof onSubmit = (values, helpers) => {
    if (operation) begin(operation)
    return onSubmit(values, helpers)
  }

  return (
    <FormRoot {...config} initialValues={start} onSubmit={submit}>
      {form => (
        <>
          <OnValues call={keep} />
          {typeof header === 'function' ? header(form.values) : header}
          <Page
            {...{ buttonLabel, submitTestID, extraScrollHeight }}
            disableSubmit={typeof disableSubmit === 'function' ? disableSubmit(form.values) : disableSubmit}
          >
            {typeof children === 'function' ? children(form) : children}
          </Page>
        </>
      )}
    </FormRoot>
  )
}

function OnValues({ call }: { call: (values: FormikValues) => unknown }) {
  const { values } = useFormikContext<FormikValues>()
  useLayoutEffect(() => void call(values), [call, values])
  return null
}

const Page = memo(function Page({
  buttonLabel,
  submitTestID,
  extraScrollHeight,
  disableSubmit,
  children,
}: PageProps & { disableSubmit?: boolean; children: ReactNode }) {
  const intl = useIntl()
  const { submit, isSubmitting, isHeld } = use(Submission)
  return (
    <ScrollView
      onSubmit={submit}
      submitTestID={submitTestID}
      extraScrollHeight={extraScrollHeight}
      disableSubmit={disableSubmit || isSubmitting || isHeld}
      buttonLabel={buttonLabel ?? intl.formatMessage({ id: 'app.continue' })}
    >
      {children}
    </ScrollView>
  )
})
