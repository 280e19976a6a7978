import { type ComponentProps, use } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { legible } from '@/theme/legible'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Announcement from '@/ui/base/Announcement'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import { ShownErrors, Submission } from './formContexts'

type Props = {
  errorMessage?: string
  /** The message leads to its details. */
  hasLink?: boolean
  onErrorPress?: () => void
  textProps?: Partial<ComponentProps<typeof Text>>
  style?: StyleProp<ViewStyle>
}

export default function FormErrorMessage({ errorMessage, hasLink, onErrorPress, textProps, style }: Props) {
  const theme = useTheme()
  const enlist = use(ShownErrors)
  const { ended } = use(Submission)
  if (!errorMessage) return null

  const ink = legible(theme.color('warning'), theme.color('white'))
  const textStyle = [styles.text, !textProps?.color && { color: ink }]
  const text = (
    <Text type="footnote" align="center" numberOfLines={0} style={textStyle} {...textProps}>
      {errorMessage}
    </Text>
  )

  return (
    // Made anew by each attempt, and so said again: else the press that changes nothing would seem to do nothing.
    <Announcement key={ended} ref={enlist} role="alert" says={errorMessage} style={style}>
      {hasLink ? (
        <Button type="link" testID="errorLink" onPress={() => onErrorPress?.()} style={styles.link}>
          <View style={styles.row}>
            {text}
            <Icon name="informations" size="xxs" fill={ink} />
          </View>
        </Button>
      ) : (
        text
      )}
    </Announcement>
  )
}

const styles = StyleSheet.create({
  text: { flexShrink: 1 },
  link: { justifyContent: 'flex-start', marginRight: spacings.xs },
  row: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', columnGap: spacings.xs },
})
