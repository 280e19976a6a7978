import { useIntl } from 'react-intl'
import { ActivityIndicator, View } from 'react-native'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Avatar from '@/ui/base/Avatar'
import { minimumTarget } from '@/ui/base/Touchable'
import UploadImage, { type UploadResult } from '@/ui/form/UploadImage'
import Carousel from '@/ui/lists/Carousel'

type Props = {
  /** Data URIs. Where there is none, the letter stands. */
  images: (string | undefined)[]
  letter: string
  selected: number
  onImageChange: (index: number) => void
  onUploadPress: (result: UploadResult) => void
  /** A picture is being picked, or made smaller. */
  isPicking: boolean
  onPickingChange: (isPicking: boolean) => void
}

export function AvatarPicker({
  images,
  letter,
  selected,
  onImageChange,
  onUploadPress,
  isPicking,
  onPickingChange,
}: Props) {
  const intl = useIntl()
  const theme = useTheme()

  return (
    <View>
      <Carousel
        // Anew with every added picture: a row that grows while it scrolls can come to rest on the wrong one.
        key={images.length}
        loop
        showButtons
        testID="avatars"
        data={images}
        nextIndex={selected}
        onIndexChange={onImageChange}
        scrollEnabled={!isPicking}
        itemStyle={styles.page}
        renderItem={({ item }) => (
          <Avatar
            size="lg"
            image={item}
            letter={letter}
            textProps={{ type: 'xlargetitle', color: 'primary' }}
            style={{ backgroundColor: theme.color('primary', 'lighter') }}
          />
        )}
      />
      <View style={styles.upload}>
        {isPicking && (
          <ActivityIndicator color={theme.color('primary')} aria-label={intl.formatMessage({ id: 'app.loading' })} />
        )}
        <View style={isPicking && styles.hidden}>
          <UploadImage
            title={intl.formatMessage({ id: 'setup.image.picker' })}
            label={intl.formatMessage({ id: 'setup.image.load' })}
            isRefreshing={onPickingChange}
            onUpload={onUploadPress}
          />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingVertical: spacings.sm },
  upload: { alignItems: 'center', justifyContent: 'center', minHeight: minimumTarget },
  hidden: { display: 'none' },
})
