import { useCallback } from 'react'
import { type ScrollViewProps, View } from 'react-native'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import { Reveal, useReveal } from '@/ui/base/reveal'
import Button from '@/ui/buttons/Button'
import { EnterKey } from './EnterKey'
import { ScrollToTop, ShownErrors } from './formContexts'
import { useErrorInSight } from './useErrorInSight'

type Props = ScrollViewProps & {
  /** Adds the submit button. The return key of a field with `submitOnDone` does what that button does. */
  onSubmit?: () => void
  buttonLabel?: string
  submitTestID?: string
  disableSubmit?: boolean
  /** The room kept between the focused field and the keyboard. */
  extraScrollHeight?: number
}

/** The page of a form. After a submission it brings the first error into sight. */
export default function ScrollView({
  children,
  onSubmit,
  buttonLabel = '',
  submitTestID = 'submit',
  disableSubmit,
  extraScrollHeight = spacings.md,
  style,
  contentContainerStyle,
  ...props
}: Props) {
  const { page, content, enlist } = useErrorInSight()
  const reveal = useReveal(page, content)
  const scrollToTop = useCallback(() => page.current?.scrollTo({ y: 0 }), [page])
  return (
    <KeyboardAwareScrollView
      ref={page}
      keyboardShouldPersistTaps="handled"
      bounces={false}
      bottomOffset={extraScrollHeight}
      style={[styles.page, style]}
      contentContainerStyle={[styles.grow, contentContainerStyle]}
      {...props}
    >
      <View ref={content} collapsable={false} style={styles.grow}>
        <ShownErrors value={enlist}>
          <ScrollToTop value={scrollToTop}>
            <Reveal value={reveal}>
              {onSubmit ? <EnterKey onSubmit={disableSubmit ? undefined : onSubmit}>{children}</EnterKey> : children}
            </Reveal>
          </ScrollToTop>
        </ShownErrors>
      </View>
      {onSubmit && (
        <View style={styles.footer}>
          <Button type="light" testID={submitTestID} disabled={disableSubmit} onPress={() => onSubmit()}>
            {buttonLabel}
          </Button>
        </View>
      )}
    </KeyboardAwareScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  grow: { flexGrow: 1 },
  footer: { padding: spacings.md, paddingTop: spacings.sm },
})
