/*
 * Shows the button in its types, enabled and disabled, with icons, in contrast on a gradient, and
 * as a progress button fed by a running countdown. A one-second timer drives the counter, so the
 * section renders again each second while it is open.
 */
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import Button, { type ButtonProps } from '@/ui/buttons/Button'
import ProgressBar from '@/ui/progress/ProgressBar'
import Specimen from '../Specimen'

/**
 * `as const` keeps the names as literals, so that each is accepted as a button type.
 */
const types = ['fill', 'outline', 'light', 'lighter', 'transparent', 'link', 'rounded'] as const
const duration = 20

/**
 * The props are spread after the defaults, so a sample can replace the handler or the test id.
 */
const Sample = (props: Partial<ButtonProps>) => <Button onPress={() => {}} testID="sample" {...props} />

/**
 * A plain function, not a component: it returns keyed elements that become direct children of the
 * stage and so wrap in its row.
 */
const contrasting = (disabled: boolean) =>
  (['fill', 'outline', 'link'] as const).map(type => (
    <Sample key={type} type={type} contrast disabled={disabled}>
      {type}
    </Sample>
  ))

export default function Buttons() {
  const [counter, setCounter] = useState(duration)
  useEffect(() => {
    // Counts 20, 19, … 1, 0 and then starts over: at 0 the fallback is 21, less 1 gives 20. The
    // updater form is needed because the effect runs once and would otherwise keep seeing the
    // first value.
    const timer = setInterval(() => setCounter(left => (left || duration + 1) - 1), 1000)
    // Without this the timer would go on setting state after the section is left.
    return () => clearInterval(timer)
  }, [])

  // The last progress bar has a maximum of 0, the edge case in which value divided by maximum is
  // not a finite share.
  return (
    <>
      <Specimen label="Enabled and disabled">
        {types.map(type => (
          <View key={type} style={{ flexDirection: 'row', gap: 12 }}>
            {[false, true].map(disabled => (
              <View key={String(disabled)} style={{ flex: 1 }}>
                <Sample type={type} disabled={disabled}>
                  {type}
                </Sample>
              </View>
            ))}
          </View>
        ))}
      </Specimen>
      <Specimen label="With icons, and a long label">
        <Sample iconLeft="share">Share</Sample>
        <Sample type="outline" iconRight="chevron-right">
          Continue
        </Sample>
        <Sample type="lighter" iconTop="search" iconSize="md">
          Search
        </Sample>
        <Sample iconLeft="plus">Add this beneficiary to my list of frequent operations</Sample>
        <Button.SelectLink>Choose an account</Button.SelectLink>
      </Specimen>
      <Specimen label="Contrast" gradient row>
        {contrasting(false)}
      </Specimen>
      <Specimen label="Contrast, disabled" gradient row>
        {contrasting(true)}
      </Specimen>
      <Specimen label="Progress">
        <Button.Progress testID="resend" invert duration={duration} counter={counter}>
          {`New code in ${counter} s`}
        </Button.Progress>
        <ProgressBar max={3} value={2} />
        <ProgressBar max={3} value={1} height="xxs" />
        <ProgressBar max={0} value={1} height="xxs" />
      </Specimen>
    </>
  )
}
