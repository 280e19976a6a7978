import { View } from 'react-native'
import type { InstitutionalItem } from '@/api/records/informations'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'

export function InstitutionalPage({ page }: { page: InstitutionalItem }) {
  return (
    <View style={styles.page}>
      <Text role="heading" type="bodybold" numberOfLines={0}>
        {page.title}
      </Text>
      <Text type="footnote" numberOfLines={0} style={styles.description}>
        {page.description}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { rowGap: spacings.xs, paddingHorizontal: spacings.md, paddingVertical: spacings.sm },
  description: { lineHeight: 20 },
})
