import { type ReactNode, useRef } from 'react'
import { ScrollView, type ScrollViewInstance, View, type ViewInstance } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import { Reveal, useReveal } from '@/ui/base/reveal'
import Button from '@/ui/buttons/Button'

/** The scrolling body of a panel in which days are chosen. */
export function DatePanel({ children }: { children: ReactNode }) {
  const page = useRef<ScrollViewInstance>(null)
  const content = useRef<ViewInstance>(null)
  return (
    <ScrollView ref={page} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View ref={content} collapsable={false} style={styles.body}>
        <Reveal value={useReveal(page, content)}>{children}</Reveal>
      </View>
    </ScrollView>
  )
}

type ButtonProps = { testID: string; onPress: () => void; children: string }

/** Stays in sight under the body. */
export const DatePanelButton = (props: ButtonProps) => <Button type="outline" style={styles.button} {...props} />

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  body: { flexGrow: 1, rowGap: spacings.xs, paddingHorizontal: spacings.sm },
  button: { margin: spacings.sm },
})
