import { type ComponentProps, type ReactNode, type RefCallback, use, useEffect, useRef, useState } from 'react'
import { type HostInstance, View } from 'react-native'
import { useIsFocused } from '@/navigation/hooks'
import { IsCovered } from '@/ui/screen/IsCovered'
import { arriveAt, InReadingLayer, sayTitle } from './readingLayers'
import Text from './Text'

/**
 * The `ref` of what names a screen or a window. A screen reader goes there whenever that comes to the front, and says a
 * `text` that changes there.
 */
export function useTitleRef(text?: ReactNode): RefCallback<HostInstance> {
  const [title, setTitle] = useState<HostInstance | null>(null)
  const layer = use(InReadingLayer)
  const isCovered = use(IsCovered)
  const isOnShow = useIsFocused() && !isCovered

  const known = useRef(text)
  // First, for a title that arrives with another text is not said beside that.
  useEffect(() => {
    if (isOnShow && typeof text === 'string' && text !== known.current) sayTitle(text, layer)
    known.current = text
  }, [isOnShow, text, layer])

  useEffect(() => {
    if (isOnShow && title) return arriveAt(title, layer)
  }, [isOnShow, title, layer])

  return setTitle
}

/** The heading that tells where the customer is. That of a mere section is a `Text`. */
export default function Title(props: Omit<ComponentProps<typeof Text>, 'role' | 'ref'>) {
  return <Text ref={useTitleRef(props.children)} role="heading" {...props} />
}

/** For a screen that shows the bank's mark in place of its title, which a screen reader still says. */
export function TitleMark({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View ref={useTitleRef()} accessible role="heading" aria-label={title}>
      {children}
    </View>
  )
}
