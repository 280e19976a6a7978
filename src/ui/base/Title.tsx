import { type ComponentProps, type ReactNode, type RefObject, use, useEffect, useRef } from 'react'
import { type HostInstance, View, type ViewInstance } from 'react-native'
import { useIsFocused } from '@/navigation/hooks'
import { IsCovered } from '@/ui/screen/IsCovered'
import { arriveAt, InReadingLayer } from './readingLayers'
import Text from './Text'

/** For what names a screen or a window. A screen reader goes there whenever that comes to the front. */
export function useTitle<Instance extends HostInstance>(): RefObject<Instance | null> {
  const title = useRef<Instance>(null)
  const layer = use(InReadingLayer)
  const isCovered = use(IsCovered)
  const isOnShow = useIsFocused() && !isCovered

  useEffect(() => {
    if (isOnShow && title.current) return arriveAt(title.current, layer)
  }, [isOnShow, layer])

  return title
}

/** The heading that tells where the customer is. That of a mere section is a `Text`. */
export default function Title(props: Omit<ComponentProps<typeof Text>, 'role' | 'ref'>) {
  return <Text ref={useTitle()} role="heading" {...props} />
}

/** For a screen that shows the bank's mark in place of its title, which a screen reader still says. */
export function TitleMark({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View ref={useTitle<ViewInstance>()} accessible role="heading" aria-label={title}>
      {children}
    </View>
  )
}
