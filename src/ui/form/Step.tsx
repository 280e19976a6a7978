import type { FormikValues } from 'formik'
import { useNavigation } from '@/navigation/hooks'
import ProgressHeader from '@/ui/screen/ProgressHeader'
import StepForm, { type StepFormProps } from './StepForm'

type Props<Values> = Omit<StepFormProps<Values>, 'header'> & {
  title: string
  step: number
  /** A function where an answer on this step changes how many follow. */
  maxSteps: number | ((values: Values) => number)
  /** One screen back, unless given. */
  onPressBack?: () => void
}

/** The whole screen of a wizard's step. */
export default function Step<Values extends FormikValues>({
  title,
  step,
  maxSteps,
  onPressBack,
  ...form
}: Props<Values>) {
  const { goBack } = useNavigation()
  const headerOf = (count: number) => (
    <ProgressHeader {...{ title, step }} maxSteps={count} onPressBack={onPressBack ?? goBack} />
  )
  return (
    <StepForm
      {...form}
      header={typeof maxSteps === 'number' ? headerOf(maxSteps) : values => headerOf(maxSteps(values))}
    />
  )
}
