import { use } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import { InReadingLayer } from '@/ui/base/readingLayers'
import Text from '@/ui/base/Text'
import Title from '@/ui/base/Title'
import IconButton from '@/ui/buttons/IconButton'
import { parseDateTimes } from '@/utils/formatters'

type Props = { label?: string; date?: string; closeTestID?: string; onModalClose: () => void }

export function DModalHeader({ label, date, closeTestID = 'modalClose', onModalClose }: Props) {
  const intl = useIntl()
  const times = parseDateTimes(date, intl)
  // A phone's screen reader is led here, and hears nothing of the panel's own name.
  const { label: panel } = use(InReadingLayer)
  const isNamed = !panel || panel.toUpperCase() === label?.toUpperCase()

  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        {label ? (
          <Title
            type="caption"
            color="dark-light"
            numberOfLines={0}
            aria-label={isNamed ? undefined : `${panel}, ${label}`}
            style={styles.label}
          >
            {label}
          </Title>
        ) : null}
        {Object.entries(times).map(([part, text]) =>
          text ? (
            <Text key={part} type="caption" color="dark-light">
              {text}
            </Text>
          ) : null,
        )}
      </View>
      <IconButton
        testID={closeTestID}
        name="cross"
        size="xs"
        color="dark-light"
        noBackground
        noGutter
        aria-label={intl.formatMessage({ id: 'app.close' })}
        onPress={onModalClose}
      />
    </View>
  )
}
DModalHeader.displayName = 'Modal.Header'

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingHorizontal: spacings.sm,
    paddingTop: spacings.md,
    marginBottom: spacings.lg,
  },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: spacings.xs, marginHorizontal: spacings.xs },
  label: { flexShrink: 1 },
})

export default DModalHeader
