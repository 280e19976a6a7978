import { type ScrollViewProps, View } from 'react-native'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import { EnterKey } from './EnterKey'

type Props = ScrollViewProps & {
  /** Adds the submit button. Enter in the last text field does what that button does. */
  onSubmit?: () => void
  buttonLabel?: string
  disableSubmit?: boolean
  /** The room kept between the focused field and the keyboard. */
  extraScrollHeight?: number
}

/** The page of a form. */
export default function ScrollView({
  children,
  onSubmit,
  buttonLabel = '',
  disableSubmit,
  extraScrollHeight = spacings.md,
  style,
  contentContainerStyle,
  ...props
}: Props) {
  return (
    <KeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      bounces={false}
      bottomOffset={extraScrollHeight}
      style={[styles.page, style]}
      contentContainerStyle={[styles.grow, contentContainerStyle]}
      {...props}
    >
      <View style={styles.grow}>
        {onSubmit ? <EnterKey onSubmit={disableSubmit ? undefined : onSubmit}>{children}</EnterKey> : children}
      </View>
      {onSubmit && (
        <View style={styles.footer}>
          <Button type="light" testID="submit" disabled={disableSubmit} onPress={() => onSubmit()}>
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
  footer: { paddingHorizontal: spacings.md, paddingBottom: spacings.md },
})
