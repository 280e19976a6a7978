import { useImperativeHandle, useRef } from 'react'
import { ScrollView, type ScrollViewInstance } from 'react-native'
import type { KeyboardAwareScrollViewProps } from './keyboard'

/** A browser brings the focused field into view by itself. */
export function KeyboardAwareScrollView({ bottomOffset: _, ref, ...props }: KeyboardAwareScrollViewProps) {
  const scrollView = useRef<ScrollViewInstance>(null)
  useImperativeHandle(ref, () => ({ scrollTo: place => scrollView.current?.scrollTo(place) }), [])
  return <ScrollView ref={scrollView} {...props} />
}
