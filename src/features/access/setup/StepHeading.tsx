import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import Title from '@/ui/base/Title'

export function StepHeading({ title, message }: { title: string; message: string }) {
  return (
    <View style={styles.heading}>
      <Title type="largetitle" align="center" numberOfLines={0}>
        {title}
      </Title>
      <Text type="callout" color="dark-light-solid" align="center" numberOfLines={0}>
        {message}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ heading: { rowGap: spacings.xs, padding: spacings.md } })
