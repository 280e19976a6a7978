import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'

/** The scrolling body of a panel in which days are chosen. */
export const DatePanel = ({ children }: { children: ReactNode }) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
    {children}
  </ScrollView>
)

type ButtonProps = { testID: string; onPress: () => void; children: string }

/** Stays in sight under the body. */
export const DatePanelButton = (props: ButtonProps) => <Button type="outline" style={styles.button} {...props} />

const styles = StyleSheet.create({
  body: { flexGrow: 1, rowGap: spacings.xs, paddingHorizontal: spacings.sm },
  button: { margin: spacings.sm },
})
