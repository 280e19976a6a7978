import { Image, View } from 'react-native'
import type { CardlessCard } from '@/api/records/cardless'
import { useAppSelector } from '@/reducers/hooks'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text, { type TextColor } from '@/ui/base/Text'
import { dateMonthYear, spacingMask } from '@/utils/formatters'
import { getCardImage } from './selectors'

type Props = { card: CardlessCard; headerTextColor: TextColor }

export default function DCardlessWithdrawalCard({ card, headerTextColor }: Props) {
  const theme = useTheme()
  const picture = useAppSelector(state => getCardImage(state, card))
  // Without any picture the card is a plain dark one.
  const ink = !picture?.image || picture.textColor === 'light' ? 'white' : 'dark'

  return (
    <View testID={`card-${card.number}`} style={styles.card}>
      <Text type="captionsmall" color={headerTextColor} align="right">
        {card.componentDescription?.toUpperCase()}
      </Text>
      <View style={[styles.face, !picture?.image && { backgroundColor: theme.color('dark') }]}>
        {picture?.image ? <Image aria-hidden source={{ uri: picture.image }} style={styles.picture} /> : null}
        <View style={styles.print}>
          <Text type="headline" color={ink} maxGrowth={1.1}>
            {spacingMask(card.permanentAccountNumber, 4)}
          </Text>
          <View style={styles.row}>
            <Text type="footnote" color={ink} style={styles.name}>
              {card.clientName?.toUpperCase()}
            </Text>
            <Text type="footnote" color={ink}>
              {dateMonthYear(card.expirationDate)}
            </Text>
          </View>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { rowGap: spacings.xs },
  face: { aspectRatio: 1.57, justifyContent: 'flex-end', borderRadius: 12, overflow: 'hidden' },
  picture: StyleSheet.absoluteFillObject,
  print: { rowGap: spacings.xs, padding: spacings.sm },
  row: { flexDirection: 'row', columnGap: spacings.xs },
  name: { flex: 1 },
})
