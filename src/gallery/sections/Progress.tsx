/*
 * Shows a step header that can be walked back and forth, two countdowns, and a timer bar drawn
 * from one set of dates in three variants.
 */
import { useState } from 'react'
import Button from '@/ui/buttons/Button'
import ProgressTimer from '@/ui/progress/ProgressTimer'
import Timer from '@/ui/progress/Timer'
import ProgressHeader from '@/ui/screen/ProgressHeader'
import Specimen from '../Specimen'

/**
 * Ten of the thirty minutes are gone. The last specimen gives its `systemDate` after the spread
 * and so overrides this one: 11:00 is half an hour past the end.
 */
const halfAnHour = {
  creationDate: '2026-03-02T10:00:00',
  systemDate: '2026-03-02T10:10:00',
  expirationDate: '2026-03-02T10:30:00',
}

export default function Progress() {
  // Stays within 1 and 4: back from 1 gives 1, next from 4 gives 4. That upper bound has to match
  // `maxSteps`.
  const [step, setStep] = useState(2)
  return (
    <>
      <Specimen label="Step header" flush>
        <ProgressHeader title="Amount" maxSteps={4} step={step} onPressBack={() => setStep(Math.max(1, step - 1))} />
        <Button type="link" testID="next" onPress={() => setStep(Math.min(4, step + 1))}>
          Next step
        </Button>
      </Specimen>
      <Specimen label="Countdown">
        <Timer interval={3725} textProps={{ type: 'title' }} />
        <Timer interval={59} />
      </Specimen>
      <Specimen label="With its bar">
        <ProgressTimer {...halfAnHour} />
      </Specimen>
      <Specimen label="With a label">
        <ProgressTimer {...halfAnHour} label="Valid for" />
      </Specimen>
      <Specimen label="Run out">
        <ProgressTimer {...halfAnHour} systemDate="2026-03-02T11:00:00" type="bottom" />
      </Specimen>
    </>
  )
}
