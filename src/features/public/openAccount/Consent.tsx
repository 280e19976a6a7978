/*
 * Draws one tick box beside its text and keeps no state: the caller holds isGiven and is told of a
 * press through onChange.
 */
import Text from '@/ui/base/Text'
import CheckBox from '@/ui/form/CheckBox'

type Props = { text: string; isGiven: boolean; onChange(isGiven: boolean): void; testID: string }

export function Consent({ text, isGiven, onChange, testID }: Props) {
  return (
    <CheckBox testID={testID} active={isGiven} onPress={onChange}>
      <Text type="footnote" color={isGiven ? 'dark' : 'dark-light-solid'} numberOfLines={0}>
        {text}
      </Text>
    </CheckBox>
  )
}
