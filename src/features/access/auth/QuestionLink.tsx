import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'

type Props = {
  question: string
  link: string
  type: 'caption' | 'footnote'
  /** It stands on a dark background. */
  contrast?: boolean
  onPress: () => void
  testID: string
  style: StyleProp<ViewStyle>
}

/** A question under a login form, and beside it the link that answers it. */
export function QuestionLink({ question, link, type, contrast, onPress, testID, style }: Props) {
  return (
    <View style={[styles.line, style]}>
      <Text type={type} color={contrast ? 'white' : 'dark-light'} align="center" numberOfLines={2}>
        {question}
      </Text>
      <Button type="link" testID={testID} onPress={onPress}>
        <Text type={type} color="primary">
          {link}
        </Text>
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: spacings.xxs,
  },
})
