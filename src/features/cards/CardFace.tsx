import { Image, View } from 'react-native'
import type { BankCard } from '@/api/records/cards'
import { useAppSelector } from '@/reducers/hooks'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Line from '@/ui/base/Line'
import Text from '@/ui/base/Text'
import FormattedDate from '@/ui/dates/FormattedDate'
import { formatCardNumber } from '@/utils/formatters'
import { getCardImage } from './selectors'

type Props = {
  card: BankCard
  /** White texts, for a dark ground. */
  light?: boolean
}

/** A card's picture, beside its name, expiry, holder and masked number. */
export default function CardFace({ card, light }: Props) {
  const theme = useTheme()
  const uri = useAppSelector(state => getCardImage(state, card))
  const [strong, soft] = light ? (['white', 'white'] as const) : (['dark', 'dark-light-solid'] as const)

  return (
    <View style={styles.face}>
      <View aria-hidden style={[styles.picture, { backgroundColor: theme.color('dark', 'lighter') }]}>
        {uri ? <Image source={{ uri }} style={styles.fill} /> : null}
      </View>
      <View style={styles.texts}>
        <Line beside={<FormattedDate date={card.expiryDate} type="captionsmall" color={soft} />}>
          <Text type="caption" color={soft}>
            {card.name}
          </Text>
        </Line>
        <Text type="captionsmall" color={strong}>
          {card.holderName}
        </Text>
        <Text type="callout" color={strong} numberOfLines={2}>
          {formatCardNumber(card.primaryAccountNumber || ' ')}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  face: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.sm },
  picture: { width: '26%', aspectRatio: 1.57, borderRadius: spacings.xxs, overflow: 'hidden' },
  texts: { flex: 1, rowGap: spacings.xxxs },
  fill: { flex: 1 },
})
