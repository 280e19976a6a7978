import { ScrollView, View } from 'react-native'
import { useNavigation, useParams } from '@/navigation/hooks'
import { sharing } from '@/platform/sharing'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import FeatureToggle from '@/ui/base/FeatureToggle'
import LinearGradient from '@/ui/base/LinearGradient'
import Text from '@/ui/base/Text'
import Title from '@/ui/base/Title'
import IconButton from '@/ui/buttons/IconButton'
import FormattedDate from '@/ui/dates/FormattedDate'
import Header from '@/ui/screen/Header'
import { StatusBarOnFocus } from '@/ui/screen/Scene'
import { useAttempt } from '@/ui/screen/useAttempt'
import type { IllustratedNews } from '../types'
import { NewsPicture } from './NewsPicture'

export default function DNewsDetails() {
  const { news } = useParams<'NewsDetails'>()
  return news ? <Details news={news} /> : null
}

function Details({ news: { title, date, body, image } }: { news: IllustratedNews }) {
  const theme = useTheme()
  const attempt = useAttempt()
  const { goBack } = useNavigation()
  const share = () => attempt(sharing.shareText(title ?? '', [title, body].filter(Boolean).join('\n\n')))
  const look = { color: image ? 'white' : 'dark', noGutter: true, noBackground: true } as const

  return (
    <>
      <Header
        headerLeft={<IconButton {...look} testID="back" name="chevron-left" onPress={goBack} />}
        headerRight={
          <FeatureToggle>
            <IconButton {...look} testID="share" name="share" size="md" onPress={share} />
          </FeatureToggle>
        }
        style={image ? styles.overPicture : undefined}
      />
      {image ? (
        <View>
          <StatusBarOnFocus barStyle="light-content" />
          <NewsPicture uri={image} />
          <LinearGradient colors={[theme.color('dark'), 'transparent']} direction="TO_BOTTOM" style={styles.shade} />
        </View>
      ) : null}
      <ScrollView contentContainerStyle={styles.text}>
        <FormattedDate date={date} color="dark-light-solid" />
        <Title type="title" numberOfLines={0}>
          {title}
        </Title>
        <Text type="callout" numberOfLines={0} style={styles.body}>
          {body}
        </Text>
      </ScrollView>
    </>
  )
}

const styles = StyleSheet.create({
  overPicture: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  shade: { ...StyleSheet.absoluteFillObject, bottom: '50%' },
  text: { rowGap: spacings.xs, padding: spacings.md },
  body: { marginTop: spacings.xs, lineHeight: 22 },
})
