import { useIntl } from 'react-intl'
import type { MessageId } from '@/i18n/messages'
import { inject, type Themed } from '@/theme/inject'
import FeatureToggle from '@/ui/base/FeatureToggle'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'

type Props = {
  title?: MessageId
  /** Of the plus button, which asks for a new card. Without it there is none. */
  onPress?: () => void
  contrast?: boolean
}

function CardsHeader({ title = 'cards.title', onPress, contrast, theme }: Themed<Props>) {
  const intl = useIntl()
  const plus = onPress && (
    <FeatureToggle>
      <IconButton
        testID="requestCard"
        name="cards-plus"
        color="white"
        noBackground
        noGutter
        aria-label={intl.formatMessage({ id: 'cards.empty.link' })}
        onPress={onPress}
      />
    </FeatureToggle>
  )
  return (
    <Header headerRight={plus}>
      <Header.Title color={contrast ? 'dark' : theme.inkOnGradient}>{intl.formatMessage({ id: title })}</Header.Title>
    </Header>
  )
}
CardsHeader.displayName = 'CardsHeader'

export default inject(CardsHeader)
