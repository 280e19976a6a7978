import { type FormikValues, useFormikContext } from 'formik'
import { memo, type ReactNode, use, useLayoutEffect } from 'react'
import { useIntl } from 'react-intl'
import { FormRoot, type FormRootProps } from './FormRoot'
import { Submission } from './formContexts'
import ScrollView from './ScrollView'
import { useDraft } from './useDraft'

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
    /** The earlier answers that this step's values depend on. Opened under others, it forgets what it held. */
    basedOn?: unknown
    /** There is nothing to go on with, such as no account to choose. */
    disableSubmit?: boolean | ((values: Values) => boolean)
  }

/** A step without its progress header: the form, its scrolling page and the bottom button. */
export default function StepForm<Values extends FormikValues>({
  initialValues,
  header,
  basedOn,
  buttonLabel,
  submitTestID,
  extraScrollHeight,
  disableSubmit,
  children,
  ...config
}: StepFormProps<Values>) {
  const { start, keep } = useDraft(initialValues, basedOn)
  return (
    <FormRoot {...config} initialValues={start}>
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
  const { submit, isSubmitting } = use(Submission)
  return (
    <ScrollView
      onSubmit={submit}
      submitTestID={submitTestID}
      extraScrollHeight={extraScrollHeight}
      disableSubmit={disableSubmit || isSubmitting}
      buttonLabel={buttonLabel ?? intl.formatMessage({ id: 'app.continue' })}
    >
      {children}
    </ScrollView>
  )
})
