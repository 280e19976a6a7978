import { View } from 'react-native'
import { useNavigation } from '@/navigation/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Divider from '@/ui/base/Divider'
import Text from '@/ui/base/Text'
import Touchable from '@/ui/base/Touchable'
import FormattedDate from '@/ui/dates/FormattedDate'
import type { IllustratedNews } from '../types'
import { NewsPicture } from './NewsPicture'

export function NewsRow({ news }: { news: IllustratedNews }) {
  const { navigate } = useNavigation()
  return (
    <>
      <Touchable.Opacity
        testID={`news-${news.id}`}
        onPress={() => navigate('NewsDetails', { news })}
        style={[styles.row, news.id % 2 === 0 && styles.mirrored]}
      >
        {news.image ? (
          <View style={styles.half}>
            <NewsPicture uri={news.image} />
          </View>
        ) : null}
        <View style={styles.half}>
          <Text type="bodybold" numberOfLines={3}>
            {news.title}
          </Text>
          <FormattedDate date={news.date} color="dark-light-solid" />
        </View>
      </Touchable.Opacity>
      <Divider />
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.sm, paddingVertical: spacings.sm },
  mirrored: { flexDirection: 'row-reverse' },
  half: { flex: 1, rowGap: spacings.xs },
})
