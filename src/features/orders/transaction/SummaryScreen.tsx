import { useNavigation } from '@/navigation/hooks'
import ProgressHeader from '@/ui/screen/ProgressHeader'
import Summary, { type SummaryProps } from './summary/Summary'

type Props = SummaryProps & {
  title: string
  /** How many steps the flow has. The summary is the last. */
  steps: number
}

/** The last step of an order. */
export default function SummaryScreen({ title, steps, ...summary }: Props) {
  const { goBack } = useNavigation()

  return (
    <>
      <ProgressHeader title={title} step={steps} maxSteps={steps} onPressBack={goBack} />
      <Summary {...summary} />
    </>
  )
}
