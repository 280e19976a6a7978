import { type ComponentProps, useEffect, useRef } from 'react'
import { View } from 'react-native'
import { useIsFocused } from '@/navigation/hooks'
import { announce } from '@/platform/announce'

type Props = ComponentProps<typeof View> & {
  /** An alert interrupts what is being read. */
  role: 'alert' | 'status'
  /** What is read out. The children show it. */
  says: string | readonly (string | false | undefined)[]
}

/** Holds what has come up by itself: a result, a refusal, a failure. A screen reader says it once, unasked. */
export default function Announcement({ says, ...view }: Props) {
  const text = typeof says === 'string' ? says : says.filter(Boolean).join('\n')
  const isOnShow = useIsFocused()
  const said = useRef<string>(undefined)

  useEffect(() => {
    if (!isOnShow || !text || text === said.current) return
    return announce(text, () => {
      said.current = text
    })
  }, [isOnShow, text])

  return <View {...view} />
}
