import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import { getSplitUsername } from '@/utils/formatters'

/** A name on one line. Where that is too narrow, the first names are shortened and the last one stays. */
export function ProfileName({ name }: { name: string }) {
  const { username: firstNames, lastName } = getSplitUsername(name)
  return (
    <View style={styles.name}>
      <Text style={styles.firstNames}>{firstNames}</Text>
      {lastName ? <Text style={styles.lastName}>{lastName}</Text> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  name: { flexDirection: 'row', maxWidth: '100%', columnGap: spacings.xxs },
  firstNames: { flexShrink: 1 },
  lastName: { flexShrink: 0 },
})
