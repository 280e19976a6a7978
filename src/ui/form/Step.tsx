import type { FormikValues } from 'formik'
import { useNavigation } from '@/navigation/hooks'
import ProgressHeader from '@/ui/screen/ProgressHeader'
import StepForm, { type StepFormProps } from './StepForm'

type Props<Values> = StepFormProps<Values> & {
  title: string
  step: number
  maxSteps: number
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
  return (
    <>
      <ProgressHeader {...{ title, step, maxSteps }} onPressBack={onPressBack ?? goBack} />
      <StepForm {...form} />
    </>
  )
}
