import { useNavigation } from '@/navigation/hooks'
import ProgressHeader from '@/ui/screen/ProgressHeader'
import Summary, { type SummaryProps } from './summary/Summary'
import { useConfirm } from './summary/useConfirm'

type Props = Partial<SummaryProps> & {
  title: string
  /** How many steps the flow has. The summary is the last. */
  steps: number
}

/** The last step of an order. Its button opens the order's confirmation, unless `onSubmit` sends a `plainOrder`. */
export default function SummaryScreen({ title, steps, onSubmit, ...summary }: Props) {
  const { goBack } = useNavigation()
  const onConfirm = useConfirm()

  return (
    <>
      <ProgressHeader title={title} step={steps} maxSteps={steps} onPressBack={goBack} />
      <Summary {...summary} onSubmit={onSubmit ?? onConfirm} />
    </>
  )
}
